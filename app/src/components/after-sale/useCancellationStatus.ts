import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';

/** Which journeys of the open booking are cancelled, and which of those were resold. */
export function useCancellationStatus() {
  const rules = useSelector(Store.AfterSale.selectors.bookingRulesSelector);

  return {
    isOutboundCancel: rules.cancelledOutbound,
    isInboundCancel: rules.cancelledInbound,
    isOutboundSoldOnResale: rules.outboundSoldOnResale,
    isInboundSoldOnResale: rules.inboundSoldOnResale,
  };
}
