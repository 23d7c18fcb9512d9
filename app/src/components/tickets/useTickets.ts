import { type APITypes, type CartDetailsTypes, type CommonTypes, Store } from '@zenta/core';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useMissingTickets } from './useMissingTickets';

const { AfterSale, SavedBookings } = Store;
const { actions, selectors } = SavedBookings;

type Recaps = Partial<Record<APITypes.Direction, CartDetailsTypes.CartInfos>>;

/**
 * The props of a direction's tickets page, from the copy on the device: it opens without a network,
 * and an open page follows each refresh. `opened` is shown until there is a copy.
 */
export function useTickets(
  direction: APITypes.Direction,
  opened: Recaps,
  { bookingNumber = '', email }: { bookingNumber?: string; email?: string },
) {
  const dispatch = useDispatch();
  const [isLoading, setLoading] = useState(true);
  const [failure, setFailure] = useState<APITypes.Cause>();

  const load = useCallback(() => {
    if (!bookingNumber) return;
    dispatch(
      actions.fetchTrip({ bookingNumber, email }, result => {
        setLoading(false);
        setFailure(hasFailed(result) ? causeOf(result) : undefined);
      }),
    );
  }, [dispatch, bookingNumber, email]);
  useEffect(load, [load]);

  const trip = useSelector(selectors.savedTripSelector(bookingNumber));
  const { outbound, inbound } = trip ?? opened;
  const cartRecap = direction === 'inbound' ? (inbound ?? outbound) : outbound;
  const tickets = trip?.tickets?.[direction]?.segments;
  const { areMissing, areSomeMissing } = useMissingTickets(!!failure, tickets, load);

  return {
    areMissing,
    cause: failure ?? ('connection' as const),
    load,
    shown: {
      bookingNumber,
      cartRecap,
      inboundRecap: inbound,
      tickets,
      isLoadingTickets: isLoading || areSomeMissing,
      bookingBabyCount: cartRecap?.nbBabies,
      segmentsDelayEvents: useDelayEvents(bookingNumber, direction),
    },
  };
}

/** The home tab keeps asking how the next trip runs. Of any other, only the page of its booking knows. */
function useDelayEvents(bookingNumber: string, direction: APITypes.Direction) {
  return useSelector((state: CommonTypes.RootState) => {
    const next = selectors.nextDepartureTripSelector(state);
    const isNext = next?.bookingReference === bookingNumber && next.direction === direction;
    const isOpen = AfterSale.selectors.bookingNumberSelector(state) === bookingNumber;
    const news =
      (isNext && next.infoService) ||
      (isOpen && AfterSale.selectors.getServiceInfoSummaryByDirectionSelector(direction)(state));
    return news ? news.segmentsDelayEvents : undefined;
  });
}
