import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useStayWhile } from '#app/design-system/navigation/backGuards';

const { isPaymentSentSelector } = Store.Payment.selectors;

/**
 * Refuses every way back once the money has been asked for: the earlier steps would change or cancel
 * the booking. Returns whether it has.
 */
export function useStayWhilePaying() {
  const isPaymentSent = useSelector(isPaymentSentSelector);
  useStayWhile(isPaymentSent);
  return isPaymentSent;
}
