import type { RootState } from '../../state';
import { paymentMethodsSlice } from './slices';

export const paymentMethodStatusSelector = (state: RootState) => paymentMethodsSlice(state).status;
export const paymentMethodErrorSelector = (state: RootState) => paymentMethodsSlice(state).error;
export const paymentMethodsSelector = (state: RootState) => paymentMethodsSlice(state).data;

const offers = (code: string) => (state: RootState) =>
  paymentMethodsSelector(state).some(method => method.code === code);

export const isInvoicePaymentAvailableSelector = offers('NONE_INV');
export const isAppApplePayPaymentAcceptedSelector = offers('NONE_INV_AP_MOBILE');
export const isWebApplePayPaymentAcceptedSelector = offers('NONE_INV_AP_WEB');
