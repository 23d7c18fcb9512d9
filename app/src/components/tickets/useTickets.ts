import type { APITypes, CartDetailsTypes, CommonTypes } from '@zenta/core';
import { useSelector } from 'react-redux';

type Selector<Value> = (state: CommonTypes.RootState) => Value;

type TicketSelectors = {
  cartRecapSelector: Selector<Partial<Record<APITypes.Direction, CartDetailsTypes.CartInfos>>>;
  outboundTicketsSelector: Selector<APITypes.TicketSegment[] | undefined>;
  inboundTicketsSelector: Selector<APITypes.TicketSegment[] | undefined>;
  ticketsStatusSelector: Selector<CommonTypes.RequestStatus | undefined>;
  bookingBabyCountSelector: Selector<number | undefined>;
};

/** The props of a direction's tickets page, from the sale or from the after-sale. */
export function useTickets(
  { selectors }: { selectors: TicketSelectors },
  direction: APITypes.Direction,
) {
  const { outbound, inbound } = useSelector(selectors.cartRecapSelector);

  return {
    cartRecap: direction === 'inbound' ? (inbound ?? outbound) : outbound,
    inboundRecap: inbound,
    tickets: useSelector(selectors[`${direction}TicketsSelector`]),
    isLoadingTickets: useSelector(selectors.ticketsStatusSelector) === 'loading',
    bookingBabyCount: useSelector(selectors.bookingBabyCountSelector),
  };
}
