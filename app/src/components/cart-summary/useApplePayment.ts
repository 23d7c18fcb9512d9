import type { UnknownAction } from '@reduxjs/toolkit';
import type { CommonTypes, PaymentTypes } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { isChangeExpired, isRefusal, isResponseLost } from '#app/components/payment/paymentResult';
import { useModalNavigation } from '#app/design-system/navigation';
import type { HandleApplePayment } from './ApplePayPaymentButton';
import { type OptinsProps, useSaveOptins } from './useTermsForm';

type Props = OptinsProps & {
  isAfterSale: boolean;
  makeApplePayment(
    payment: PaymentTypes.ApplePayPayment,
    onResult: CommonTypes.OnComplete,
  ): UnknownAction;
};

/** The `handleApplePayment` of a cart summary. */
export function useApplePayment(props: Props, onPaid: () => void): HandleApplePayment {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const saveOptins = useSaveOptins(props);

  return async (payment, complete, terms) => {
    // The traveller has authorised the payment: opt-ins that cannot be saved do not stop it.
    await saveOptins(terms);

    dispatch(
      props.makeApplePayment(payment, result => {
        complete(hasFailed(result) ? 'failure' : 'success');
        if (!hasFailed(result)) onPaid();
        else if (isResponseLost(result))
          modals.navigate('PaymentNetworkErrorModal', { isAfterSale: props.isAfterSale });
        else if (isChangeExpired(result)) modals.navigate('ChangeExpiredModal');
        else
          modals.navigate(
            isRefusal(result.error?.content.message) ? 'PaymentFailed' : 'ErrorModal',
          );
      }),
    );
  };
}
