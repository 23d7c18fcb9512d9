import { type APITypes, Store } from '@zenta/core';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useMissingTickets } from '#app/components/tickets/useMissingTickets';
import { usePkPassesGetter } from '#app/components/tickets/usePkPassesGetter';
import { useTickets } from '#app/components/tickets/useTickets';
import * as ScreenContents from '#app/ScreenContents';

const { actions, selectors } = Store.Sale;

type Props = { route: { params: { direction: APITypes.Direction } } };

export function Tickets({ route: { params } }: Props) {
  const dispatch = useDispatch();
  const { bookingNumber, contactEmail } = useSelector(selectors.bookingConfirmationInfos);

  const shown = useTickets(Store.Sale, params.direction);
  const healthPassNotice = useSelector(selectors.covidHealthPassSelector);
  const pkPassesGetter = usePkPassesGetter(bookingNumber, contactEmail);

  const load = useCallback(() => {
    if (bookingNumber && contactEmail)
      dispatch(actions.fetchTickets({ bookingNumber, email: contactEmail }));
  }, [dispatch, bookingNumber, contactEmail]);
  useEffect(load, [load]);

  const { areMissing } = useMissingTickets(Store.Sale, shown.tickets, load);
  if (areMissing) return <NetworkProblem onRefresh={load} />;

  return (
    <ScreenContents.Tickets
      {...shown}
      bookingNumber={bookingNumber}
      contactEmail={contactEmail}
      covidHealthPassCms={healthPassNotice}
      pkPassesGetter={pkPassesGetter}
    />
  );
}
