import { settings } from '@zenta/core';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { push } from '#app/phone/notifications/push';

const SECRET_TAPS = 10;
const DEBUG_VIEW_LABEL = 'Batch Push : Show debug view';

/** For testers. A production build shows it after eleven taps on the empty space above it. */
export function DebugBlock() {
  const { t } = useIntl();
  const look = { centered: true, size: 's', color: useTheme().colors.grey.darker } as const;
  const [taps, setTaps] = useState(0);

  return (
    <>
      <EmptyArea
        aria-hidden
        tabIndex={-1}
        testID="hidden-area"
        onPress={() => setTaps(count => count + 1)}
      />
      {settings.ENV !== 'production' || taps > SECRET_TAPS ? (
        <>
          <Text {...look}>{`${t('moreTab.version')} : ${settings.APP_INFOS}`}</Text>
          <Text {...look}>{`api : ${settings.DATA_API_URL}`}</Text>
          <Touchable role="button" onPress={() => push.showDebugView()}>
            <Text {...look}>{DEBUG_VIEW_LABEL}</Text>
          </Touchable>
        </>
      ) : null}
    </>
  );
}

const EmptyArea = styled(Pressable)`
  flex-grow: 1;
  min-height: ${activeTheme.spaces.s}px;
`;
