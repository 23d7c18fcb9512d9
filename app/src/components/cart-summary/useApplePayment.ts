import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { isChangeExpired, isRefusal, isResponseLost } from '#app/components/payment/paymentResult';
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
  const { authorisePayment, makeApplePayment, updateOptins } = area.actions;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const saveOptins = useSaveOptins({ isUserLoggedIn, updateOptins });

  return async (payment, complete, terms) => {
    dispatch(authorisePayment());
    // The traveller has authorised the payment: opt-ins that cannot be saved do not stop it.
    await saveOptins(terms);

    dispatch(
      makeApplePayment(payment, result => {
        complete(hasFailed(result) ? 'failure' : 'success');
        if (!hasFailed(result)) onPaid();
        else if (isResponseLost(result))
          modals.navigate('PaymentNetworkErrorModal', {
            isAfterSale: area === Store.AfterSale,
          });
        else if (isChangeExpired(result)) modals.navigate('ChangeExpiredModal');
        else
          modals.navigate(
            isRefusal(result.error?.content.message) ? 'PaymentFailed' : 'ErrorModal',
          );
      }),
    );
  };
}
