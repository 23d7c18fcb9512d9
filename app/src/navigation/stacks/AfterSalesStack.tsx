import { createStackNavigator } from '@react-navigation/stack';
import { useIntl } from '../../intl';
import { lazyScreen } from '../lazyScreen';
import type { AfterSalesRoutes } from '../routes';
import { useStackOptions } from './header';
import { InternalError, TicketsTabs } from './sharedScreens';

const { Navigator, Screen } = createStackNavigator<AfterSalesRoutes>();

const Booking = lazyScreen('Booking', () => import('../../screens/after-sale/Booking/Booking'));
const PreRefundDetails = lazyScreen(
  'PreRefundDetails',
  () => import('../../screens/after-sale/PreRefundDetails/PreRefundDetails'),
);

export const MyBookingsNavigator = lazyScreen(
  'MyBookings',
  () => import('../../screens/after-sale/MyBookings/MyBookings'),
);

export function AfterSalesStack() {
  const { t } = useIntl();

  return (
    <Navigator initialRouteName="Booking" screenOptions={useStackOptions()}>
      <Screen name="Booking" component={Booking} />
      <Screen name="PreRefundDetails" component={PreRefundDetails} />
      <Screen
        name="Tickets"
        component={TicketsTabs}
        initialParams={{ isAfterSale: true }}
        options={{ title: t('tickets.title') }}
      />
      <Screen
        name="InternalError"
        component={InternalError}
        initialParams={{ isAfterSale: true }}
        options={{ headerShown: false }}
      />
    </Navigator>
  );
}
