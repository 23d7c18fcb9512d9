import { type APITypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { usePkPassesGetter } from '#app/components/tickets/usePkPassesGetter';
import { useTickets } from '#app/components/tickets/useTickets';
import * as ScreenContents from '#app/ScreenContents';

const { actions, selectors } = Store.Sale;

type Props = { route: { params: { direction: APITypes.Direction } } };

export function Tickets({ route: { params } }: Props) {
  const dispatch = useDispatch();
  const { bookingNumber, contactEmail } = useSelector(selectors.bookingConfirmationInfos);

  useEffect(() => {
    if (bookingNumber && contactEmail)
      dispatch(actions.fetchTickets({ bookingNumber, email: contactEmail }));
  }, [dispatch, bookingNumber, contactEmail]);

  return (
    <ScreenContents.Tickets
      {...useTickets(Store.Sale, params.direction)}
      bookingNumber={bookingNumber}
      contactEmail={contactEmail}
      covidHealthPassCms={useSelector(selectors.covidHealthPassSelector)}
      pkPassesGetter={usePkPassesGetter(bookingNumber, contactEmail)}
    />
  );
}
