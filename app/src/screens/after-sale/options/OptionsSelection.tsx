import type { AfterSalesScreenProps } from '#app/routes';
import { AddOptionsSelection } from './AddOptionsSelection';
import { ExchangeOptionsSelection } from './ExchangeOptionsSelection';

export function OptionsSelection({ route: { params } }: AfterSalesScreenProps<'OptionsSelection'>) {
  const Selection = params.isExchangeTunnel ? ExchangeOptionsSelection : AddOptionsSelection;
  return <Selection direction={params.direction} />;
}
