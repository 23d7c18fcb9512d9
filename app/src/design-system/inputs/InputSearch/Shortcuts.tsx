import { View } from 'react-native';
import { ItemList } from '#app/design-system/lists/ItemList';
import { Badge } from '#app/design-system/notices/Badge';
import { Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { SearchItem } from './searchLines';
import { ROW_HEIGHT, ROW_MARGIN } from './SearchRow';
import { type AnywhereStation, useAnywhereStation } from './useAnywhereStation';

export type ShortcutProps<Item> = {
  favouriteStation?: Item | null;
  hideGeolocation?: boolean;
  getCurrentPosition?(): void;
  shouldShowSearchAnywhere?: boolean;
  /** Why there are no stations nearby. */
  errorMessage?: string;
  /** Gets the anywhere station only where that is offered. */
  onChange(item: Item | AnywhereStation): void;
};

/** The rows above the sections, before anything is typed. */
export function Shortcuts<Item extends SearchItem>(props: ShortcutProps<Item>) {
  const { favouriteStation, shouldShowSearchAnywhere, errorMessage, onChange } = props;
  const { t } = useIntl();
  const { colors, spaces } = useTheme();
  const { common, primary, secondary } = colors;
  const anywhere = useAnywhereStation();
  const look = {
    selected: true,
    noPadding: true,
    iconColor: primary.main,
    style: { minHeight: ROW_HEIGHT, paddingVertical: spaces.xxs },
  };

  return (
    <View style={{ marginHorizontal: ROW_MARGIN }}>
      {favouriteStation ? (
        <ItemList
          {...look}
          iconName="station16"
          value={favouriteStation.name}
          valueStyle={{ color: primary.main }}
          onPress={() => onChange(favouriteStation)}
        />
      ) : null}
      {props.hideGeolocation ? null : (
        <ItemList
          {...look}
          iconName="geolocalisation16"
          value={t('journeySearch.stationLists.geolocation.aroundMe')}
          border={shouldShowSearchAnywhere ? 'bottom' : 'none'}
          onPress={() => props.getCurrentPosition?.()}
        />
      )}
      {shouldShowSearchAnywhere ? (
        <ItemList
          {...look}
          noVerticalDivider
          iconName="mapFrance16"
          value={anywhere.name}
          subtitle={t('journeySearch.stationLists.discoverZentalandPriceMap')}
          border="none"
          rightElement={
            <Badge
              large
              uppercase
              label={t('common.new')}
              color={common.white}
              backgroundColor={secondary.main}
              style={CENTRED}
            />
          }
          onPress={() => onChange(anywhere)}
        />
      ) : null}
      {errorMessage ? (
        <Problem role="alert">
          <Text color={secondary.main}>{errorMessage}</Text>
        </Problem>
      ) : null}
    </View>
  );
}

const CENTRED = { alignSelf: 'center' } as const;

const Problem = styled.View`
  min-height: 58px;
  justify-content: center;
`;
