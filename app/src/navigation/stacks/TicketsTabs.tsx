import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { type APITypes, Constants, Store } from '@zenta/core';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { keepWalletAway } from '#app/components/tickets/keepWalletAway';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { useIntl, useToday } from '#app/intl';
import { isANDROID } from '#app/phone/platform';
import type { TicketsRoutes } from '#app/routes';
import { Tickets as AfterSaleTickets } from '#app/screens/after-sale/booking/Tickets';
import { Tickets as SaleTickets } from '#app/screens/sale/checkout/Tickets';
import { RAISED_BAR, TOP_TAB_OPTIONS, TOP_TABS } from './topTabs';

const { Navigator, Screen } = createMaterialTopTabNavigator<TicketsRoutes>();

type Tickets = (props: { route: { params: { direction: APITypes.Direction } } }) => ReactNode;
type Props = { route: { params: { isAfterSale: boolean } } };

export function TicketsTabs({ route }: Props) {
  const { isAfterSale } = route.params;
  const { t } = useIntl();
  const look = useTabsLook();
  const today = useToday();
  const opened = useSelector(
    isAfterSale ? Store.AfterSale.selectors.bookingSelector : Store.Sale.selectors.bookingSelector,
  );
  const { savedTripSelector } = Store.SavedBookings.selectors;
  // The pages show this copy too, which may be newer.
  const booking = useSelector(savedTripSelector(opened?.bookingNumber ?? ''))?.booking ?? opened;
  useFocusEffect(keepWalletAway);

  const Tickets: Tickets = isAfterSale ? AfterSaleTickets : SaleTickets;
  const { outbound, inbound, passengers = [] } = booking ?? {};
  if (!outbound || !inbound)
    return (
      <Tickets
        route={{
          ...route,
          params: { ...route.params, direction: outbound ? 'outbound' : 'inbound' },
        }}
      />
    );

  const isOnWayBack = outbound.serviceDate < today && inbound.serviceDate >= today;
  // On Android the passengers' tickets have their own swipe.
  const isSwipeTaken = isANDROID && passengers.length > 1;
  const labelOf = (direction: APITypes.Direction, { serviceDate }: APITypes.Travel) =>
    `${t(`common.direction.${direction}`)} \n ${dayjs(serviceDate).format(Constants.DATE_DISPLAY_FORMAT)}`;

  return (
    <Navigator
      initialRouteName={isOnWayBack ? 'Inbound' : 'Outbound'}
      {...TOP_TABS}
      screenOptions={{ ...TOP_TAB_OPTIONS, ...look, ...(isSwipeTaken && { swipeEnabled: false }) }}
    >
      <Screen
        name="Outbound"
        component={Tickets}
        initialParams={{ direction: 'outbound' }}
        options={{ tabBarLabel: labelOf('outbound', outbound) }}
      />
      <Screen
        name="Inbound"
        component={Tickets}
        initialParams={{ direction: 'inbound' }}
        options={{ tabBarLabel: labelOf('inbound', inbound) }}
      />
    </Navigator>
  );
}

function useTabsLook() {
  // In large type a date would be wider than its tab.
  const { fontSize } = useCappedSize('m');
  return {
    tabBarStyle: { minHeight: 60, justifyContent: 'center', ...RAISED_BAR },
    tabBarLabelStyle: {
      fontFamily: fontFamiliesByWeight.medium,
      fontSize,
      lineHeight: fontSize,
    },
  } as const;
}
