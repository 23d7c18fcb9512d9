import { type APITypes, type CartDetailsTypes, Store } from '@zenta/core';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/failures/requestResult';
import { useMissingTickets } from './useMissingTickets';

const { actions, selectors } = Store.SavedBookings;

type Recaps = Partial<Record<APITypes.Direction, CartDetailsTypes.CartInfos>>;

/**
 * The props of a direction's tickets page, from the copy on the device: it opens without a network,
 * and an open page follows each refresh. `opened` is shown until there is a copy.
 */
export function useTickets(
  direction: APITypes.Direction,
  opened: Recaps,
  { bookingNumber = '', email = '' }: { bookingNumber?: string; email?: string },
) {
  const dispatch = useDispatch();
  const [isLoading, setLoading] = useState(true);
  const [failure, setFailure] = useState<APITypes.Cause>();

  const load = useCallback(() => {
    if (!bookingNumber || !email) return;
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
    },
  };
}
