import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { PageLoader } from '#app/design-system/loaders/PageLoader';
import { useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { width } from '#app/design-system/windowMetrics';
import { useIntl } from '#app/intl';
import type { FavouriteTabsRoutes } from '#app/routes';
import { FavouritePassengers } from '#app/screens/user/favourites/FavouritePassengers';
import { FavouriteStation } from '#app/screens/user/favourites/FavouriteStation';
import { Trips } from '#app/screens/user/favourites/Trips';
import { useAccountReload } from '#app/screens/user/useAccountReload';
import { RAISED_BAR, TOP_TAB_OPTIONS, TOP_TABS } from './topTabs';

const { Navigator, Screen } = createMaterialTopTabNavigator<FavouriteTabsRoutes>();
const { selectors } = Store.User;

export function FavouriteTabs() {
  const { station, trips, travelers } = useIntl().t('favourites.tabs');
  const { size } = useTheme().font;
  const isLargeType = useIsLargeType();
  const isLoading = useSelector(selectors.userStatusSelector) === 'loading';
  const isMissing = useSelector(selectors.userAccountIsNotLoadedSelector);
  const cause = useCause(selectors.userErrorSelector);
  const reload = useAccountReload();

  // Empty tabs would say that the favourites are gone.
  if (isMissing)
    return isLoading ? <PageLoader /> : <NetworkProblem cause={cause} onRefresh={reload} />;

  return (
    <Navigator
      backBehavior="none"
      {...TOP_TABS}
      screenOptions={{
        ...TOP_TAB_OPTIONS,
        // Three large labels are wider than the window.
        ...(isLargeType && { tabBarScrollEnabled: true, tabBarItemStyle: { width: 'auto' } }),
        tabBarStyle: { minHeight: 40, ...RAISED_BAR },
        tabBarLabelStyle: {
          fontFamily: fontFamiliesByWeight.medium,
          fontSize: width <= 360 ? size.s : size.m,
        },
      }}
    >
      <Screen
        name="Station"
        component={FavouriteStation}
        options={{ tabBarLabel: station.title }}
      />
      <Screen name="Trips" component={Trips} options={{ tabBarLabel: trips.title }} />
      <Screen
        name="Travelers"
        component={FavouritePassengers}
        options={{ tabBarLabel: travelers.title }}
      />
    </Navigator>
  );
}
