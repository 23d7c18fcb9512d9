import { VedereviroRefusalConfirmation as Body } from '#app/ScreenContents';
import type { SalesScreenProps } from '#app/routes';
import { useOfferExit } from './useOfferExit';

export function VedereviroRefusalConfirmation({
  route: { params },
}: SalesScreenProps<'VedereviroRefusalConfirmation'>) {
  return <Body funnelType={params.funnelType} onConfirm={useOfferExit(params.funnelType)} />;
}
