import { type APITypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { usePkPassesGetter } from '../../../components/tickets/usePkPassesGetter';
import { useTickets } from '../../../components/tickets/useTickets';
import * as ScreenContents from '../../../ScreenContents';

const { actions, selectors } = Store.AfterSale;

type Props = { route: { params: { direction: APITypes.Direction } } };

export function Tickets({ route: { params } }: Props) {
  const dispatch = useDispatch();
  const { bookingNumber, customer } = useSelector(selectors.bookingSelector) ?? {};

  useEffect(() => {
    dispatch(actions.resetTickets());
    dispatch(Store.SavedBookings.actions.loadSavedTicketsInAfterSale(bookingNumber));
    dispatch(actions.fetchTickets());
  }, [dispatch, bookingNumber]);

  return (
    <ScreenContents.Tickets
      {...useTickets(Store.AfterSale, params.direction)}
      isAfterSale
      isAccesPlanRoute
      bookingNumber={bookingNumber}
      covidHealthPassCms={useSelector(Store.Sale.selectors.covidHealthPassSelector)}
      pkPassesGetter={usePkPassesGetter(bookingNumber, customer?.email)}
    />
  );
}
