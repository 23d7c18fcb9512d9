import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { useTheme } from '../../design-system/styling';
import { fontFamiliesByWeight } from '../../design-system/theme/typeface';
import { useIntl } from '../../intl';
import { isBrowser } from '../../phone/platform';
import type { BookingsTabsRoutes } from '../../routes';
import {
  AccountPastBookings,
  AccountUpcomingBookings,
} from '../../screens/user/bookings/AccountBookings';
import { useAccountReload } from '../../screens/user/useAccountReload';
import { trackAdjustView } from '../../tracking/adjust';
import { TopTabBar } from './TopTabBar';

const { Navigator, Screen } = createMaterialTopTabNavigator<BookingsTabsRoutes>();

/** The bookings of the customer's account. */
export function BookingsTabs() {
  const labels = useIntl().t('user.bookings.tabs');
  const { size } = useTheme().font;
  useEffect(() => trackAdjustView('afterSaleMyBookings'), []);
  useAccountReload();

  return (
    <Navigator
      tabBar={bar => <TopTabBar {...bar} />}
      screenOptions={{
        // In a browser a swipe ends all scrolling.
        swipeEnabled: !isBrowser,
        tabBarStyle: { minHeight: 40 },
        tabBarLabelStyle: { fontFamily: fontFamiliesByWeight.medium, fontSize: size.m },
      }}
    >
      <Screen
        name="Upcoming"
        component={AccountUpcomingBookings}
        options={{ tabBarLabel: labels.upcoming }}
      />
      <Screen name="Past" component={AccountPastBookings} options={{ tabBarLabel: labels.past }} />
    </Navigator>
  );
}
