import { type APITypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { usePkPassesGetter } from '#app/components/tickets/usePkPassesGetter';
import { useTickets } from '#app/components/tickets/useTickets';
import * as ScreenContents from '#app/ScreenContents';

const { selectors } = Store.Sale;

type Props = { route: { params: { direction: APITypes.Direction } } };

export function Tickets({ route: { params } }: Props) {
  const { bookingNumber, contactEmail } = useSelector(selectors.bookingConfirmationInfos);
  const recaps = useSelector(selectors.cartRecapSelector);
  const tickets = useTickets(params.direction, recaps, { bookingNumber, email: contactEmail });
  const healthPassNotice = useSelector(selectors.covidHealthPassSelector);
  const pkPassesGetter = usePkPassesGetter(bookingNumber, contactEmail);

  if (tickets.areMissing) return <NetworkProblem cause={tickets.cause} onRefresh={tickets.load} />;

  return (
    <ScreenContents.Tickets
      {...tickets.shown}
      contactEmail={contactEmail}
      covidHealthPassCms={healthPassNotice}
      pkPassesGetter={pkPassesGetter}
    />
  );
}
