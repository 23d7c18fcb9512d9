import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type ComponentType, useEffect } from 'react';
import { useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { useIntl } from '#app/intl';
import type { BookingsTabScreenProps, BookingsTabsRoutes } from '#app/routes';
import { Bookings } from '#app/screens/after-sale/bookings/SavedBookings';
import {
  AccountPastBookings,
  AccountUpcomingBookings,
} from '#app/screens/user/bookings/AccountBookings';
import { useAccountReload } from '#app/screens/user/useAccountReload';
import { trackAdjustView } from '#app/tracking/adjust';
import { TOP_TAB_OPTIONS, TOP_TABS } from './topTabs';

const { Navigator, Screen } = createMaterialTopTabNavigator<BookingsTabsRoutes>();

/** The bookings of the customer's account. */
export function BookingsTabs() {
  useEffect(() => trackAdjustView('afterSaleMyBookings'), []);
  useAccountReload();

  return <Tabs Upcoming={AccountUpcomingBookings} Past={AccountPastBookings} />;
}

/** The bookings stored on the device. */
export function SavedBookingsTabs() {
  return <Tabs Upcoming={Bookings.UpcomingBookings} Past={Bookings.PastBookings} />;
}

type Lists = { [Name in keyof BookingsTabsRoutes]: ComponentType<BookingsTabScreenProps<Name>> };

function Tabs({ Upcoming, Past }: Lists) {
  const labels = useIntl().t('user.bookings.tabs');
  const { size } = useTheme().font;

  return (
    <Navigator
      {...TOP_TABS}
      screenOptions={{
        ...TOP_TAB_OPTIONS,
        tabBarStyle: { minHeight: 40 },
        tabBarLabelStyle: { fontFamily: fontFamiliesByWeight.medium, fontSize: size.m },
      }}
    >
      <Screen name="Upcoming" component={Upcoming} options={{ tabBarLabel: labels.upcoming }} />
      <Screen name="Past" component={Past} options={{ tabBarLabel: labels.past }} />
    </Navigator>
  );
}
