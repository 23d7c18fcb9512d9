import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { Box } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { screenReader } from '#app/phone/accessibility/screenReader';
import { useIsLate } from './useIsLate';

/** Shown in place of content that is loading. */
export function LargeLoader() {
  const loading = useIntl().t('misc.loading');
  const { grey } = useTheme().colors;
  const isLate = useIsLate();

  useEffect(() => {
    if (isLate) screenReader.announce(loading);
  }, [isLate, loading]);

  return (
    <Box accessible role="progressbar" accessibilityLabel={loading} padding="l">
      <ActivityIndicator aria-hidden size="large" color={grey.darker} />
    </Box>
  );
}
