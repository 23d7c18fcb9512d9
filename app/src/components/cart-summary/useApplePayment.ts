import { type CommonTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import {
  failureModalOf,
  isCartChanged,
  isResponseLost,
} from '#app/components/payment/paymentResult';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useModalNavigation } from '#app/design-system/navigation';
import type { HandleApplePayment } from './ApplePayPaymentButton';
import { useSaveOptins } from './useTermsForm';

/** The `handleApplePayment` of a cart summary. */
export function useApplePayment(
  area: SaleOrAfterSale,
  isUserLoggedIn: boolean,
  onPaid: () => void,
): HandleApplePayment {
  const { authorisePayment, makeApplePayment, paymentReset, updateOptins } = area.actions;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const saveOptins = useSaveOptins({ isUserLoggedIn, updateOptins });

  return async (payment, complete, terms) => {
    function conclude(result: CommonTypes.CompletionResult) {
      complete(hasFailed(result) ? 'failure' : 'success');
      if (!hasFailed(result)) return onPaid();
      if (isResponseLost(result))
        return modals.navigate('PaymentNetworkErrorModal', {
          isAfterSale: area === Store.AfterSale,
        });

      const modal = failureModalOf(result);
      // Whatever the payment service has called it.
      const hasPaymentFailed =
        modal[0] === 'ErrorModal' && !['connection', 'session'].includes(causeOf(result));
      modals.navigate(...(hasPaymentFailed ? (['PaymentFailed'] as const) : modal));
    }

    dispatch(authorisePayment());
    // The traveller has authorised the payment of this cart: opt-ins that cannot be saved do not stop
    // it, but another cart does.
    const saved = await saveOptins(terms);
    if (!isCartChanged(saved)) return dispatch(makeApplePayment(payment, conclude));

    dispatch(paymentReset());
    conclude(saved);
  };
}
