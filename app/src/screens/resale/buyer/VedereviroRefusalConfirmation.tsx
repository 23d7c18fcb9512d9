import { VedereviroRefusalConfirmation as Body } from '../../../components/resale/VedereviroRefusalConfirmation';
import type { SalesScreenProps } from '../../../routes';
import { useOfferExit } from './useOfferExit';

export function VedereviroRefusalConfirmation({
  route: { params },
}: SalesScreenProps<'VedereviroRefusalConfirmation'>) {
  return <Body funnelType={params.funnelType} onConfirm={useOfferExit(params.funnelType)} />;
}
