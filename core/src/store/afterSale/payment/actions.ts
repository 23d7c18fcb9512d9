/*
 * Creates the 'afterSale' payment actions and also exports paymentReset by itself.
 */
import { createPaymentActions } from '../../common/payment/actions';

export const paymentActions = createPaymentActions('afterSale');
export const { paymentReset } = paymentActions.requests;
