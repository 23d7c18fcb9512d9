import { createStackNavigator } from '@react-navigation/stack';
import { useIntl } from '../../intl';
import { lazyScreen } from '../lazyScreen';
import type { AfterSalesRoutes } from '../../routes';
import { useStackOptions } from './header';
import { InternalError, TicketsTabs } from './sharedScreens';

const { Navigator, Screen } = createStackNavigator<AfterSalesRoutes>();

const Booking = lazyScreen('Booking');
const PreRefundDetails = lazyScreen('PreRefundDetails');

export const MyBookingsNavigator = lazyScreen('MyBookings');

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
