import { type APITypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useMissingTickets } from '#app/components/tickets/useMissingTickets';
import { usePkPassesGetter } from '#app/components/tickets/usePkPassesGetter';
import { useTickets } from '#app/components/tickets/useTickets';
import * as ScreenContents from '#app/ScreenContents';
import { useIsCopyAwaited } from './useIsCopyAwaited';

const { actions, selectors } = Store.AfterSale;

type Props = { route: { params: { direction: APITypes.Direction } } };

export function Tickets({ route: { params } }: Props) {
  const dispatch = useDispatch();
  const { bookingNumber, customer } = useSelector(selectors.bookingSelector) ?? {};
  const shown = useTickets(Store.AfterSale, params.direction);
  const healthPassNotice = useSelector(Store.Sale.selectors.covidHealthPassSelector);
  const pkPassesGetter = usePkPassesGetter(bookingNumber, customer?.email);
  const isCopyAwaited = useIsCopyAwaited();

  useEffect(() => {
    dispatch(actions.resetTickets());
    dispatch(Store.SavedBookings.actions.loadSavedTicketsInAfterSale(bookingNumber));
    dispatch(actions.fetchTickets());
  }, [dispatch, bookingNumber]);

  const load = () => dispatch(actions.fetchTickets());
  const { areMissing, areSomeMissing } = useMissingTickets(Store.AfterSale, shown.tickets, load);
  if (areMissing && !isCopyAwaited) return <NetworkProblem onRefresh={load} />;

  return (
    <ScreenContents.Tickets
      {...shown}
      isAfterSale
      isAccesPlanRoute
      isLoadingTickets={shown.isLoadingTickets || areSomeMissing}
      bookingNumber={bookingNumber}
      covidHealthPassCms={healthPassNotice}
      pkPassesGetter={pkPassesGetter}
    />
  );
}
