import type { RootState } from '../../state';
import type { PaymentMethodsState, PaymentState } from './reducer';

export function paymentSelectorsOf(
  area: (state: RootState) => { payment: PaymentState; paymentMethods: PaymentMethodsState },
) {
  const offers = (code: string) => (state: RootState) =>
    area(state).paymentMethods.data.some(method => method.code === code);

  return {
    paymentMethodStatusSelector: (state: RootState) => area(state).paymentMethods.status,
    paymentMethodErrorSelector: (state: RootState) => area(state).paymentMethods.error,
    paymentMethodsSelector: (state: RootState) => area(state).paymentMethods.data,
    isInvoicePaymentAvailableSelector: offers('NONE_INV'),
    isAppApplePayPaymentAcceptedSelector: offers('NONE_INV_AP_MOBILE'),
    isWebApplePayPaymentAcceptedSelector: offers('NONE_INV_AP_WEB'),

    paymentStatusSelector: (state: RootState) => area(state).payment.status,
    paymentErrorSelector: (state: RootState) => area(state).payment.error,
    paymentDataSelector: (state: RootState) => area(state).payment.data,
  };
}
