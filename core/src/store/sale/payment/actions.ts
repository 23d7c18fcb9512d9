import { createPaymentActions } from '../../common/payment/actions';

export const paymentActions = createPaymentActions('sale');
export const { paymentReset } = paymentActions.requests;
