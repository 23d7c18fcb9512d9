import type { AppPaymentInit } from '../../api/records';
import { createActionWithCallback } from '../actions';

const ofBooking = (bookingNumber: string) => ({ payload: { bookingNumber } });

export const initAppPayment = createActionWithCallback<AppPaymentInit>()(
  'payment/app/init',
  ofBooking,
);

export const initWebPayment = createActionWithCallback<object>()('payment/web/init', ofBooking);

/** The first brand is the card's default. */
export const getAppCardBrands = createActionWithCallback<string[]>()(
  'payment/app/getCardBrands',
  (bookingNumber: string, cardNumber: string) => ({ payload: { bookingNumber, cardNumber } }),
);
