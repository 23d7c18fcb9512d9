import { createStackNavigator } from '@react-navigation/stack';
import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useIntl } from '#app/intl';
import { lazyScreen } from '#app/navigation/lazyScreen';
import type { MyBookingsRoutes } from '#app/routes';
import { useStackOptions } from './header';

const { Navigator, Screen } = createStackNavigator<MyBookingsRoutes>();

const BookingsTabs = lazyScreen('BookingsTabs');
const SavedBookingsTabs = lazyScreen('SavedBookingsTabs');

/** The account's bookings, which its first tab asks for; without an account, those on the device. */
export function MyBookingsNavigator() {
  const { t } = useIntl();
  const isLoggedIn = useSelector(Store.User.selectors.isLoggedInSelector);

  return (
    <Navigator screenOptions={useStackOptions()}>
      <Screen
        name="LoginByEmail"
        navigationKey={isLoggedIn ? 'account' : 'device'}
        component={isLoggedIn ? BookingsTabs : SavedBookingsTabs}
        options={{ title: t('afterSale.loginByEmail.title'), headerLeft: () => null }}
      />
    </Navigator>
  );
}
