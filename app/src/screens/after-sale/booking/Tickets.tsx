import { type APITypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { usePkPassesGetter } from '#app/components/tickets/usePkPassesGetter';
import { useTickets } from '#app/components/tickets/useTickets';
import * as ScreenContents from '#app/ScreenContents';

const { selectors } = Store.AfterSale;

type Props = { route: { params: { direction: APITypes.Direction } } };

export function Tickets({ route: { params } }: Props) {
  const { bookingNumber, customer } = useSelector(selectors.bookingSelector) ?? {};
  const email = customer?.email;
  const recaps = useSelector(selectors.cartRecapSelector);
  const tickets = useTickets(params.direction, recaps, { bookingNumber, email });
  const healthPassNotice = useSelector(Store.Sale.selectors.covidHealthPassSelector);
  const pkPassesGetter = usePkPassesGetter(bookingNumber, email);

  if (tickets.areMissing) return <NetworkProblem cause={tickets.cause} onRefresh={tickets.load} />;

  return (
    <ScreenContents.Tickets
      {...tickets.shown}
      isAfterSale
      isAccesPlanRoute
      covidHealthPassCms={healthPassNotice}
      pkPassesGetter={pkPassesGetter}
    />
  );
}
