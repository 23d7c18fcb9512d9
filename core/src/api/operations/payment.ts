import { path } from '#core/api/address';
import type { AppPaymentInit, PaymentMethod, PaymentResult, Token } from '#core/api/records';
import * as shapes from '#core/api/shapes';
import type { Requests } from './requests';

/** Where the bank's challenge page goes when it ends. */
interface ChallengeEnds {
  returnUrl: string;
  pendingUrl: string;
  errorUrl: string;
}

export interface CardPayment extends ChallengeEnds {
  paymentToken: string;
  storePayment?: boolean;
  cardName?: string;
  cardBrand?: string;
  paymentMethod: string;
}

export interface SavedCardPayment extends ChallengeEnds {
  cardName: string;
  obfuscatedCardNumber: string;
  paymentTokenCvc: string;
  paymentMethod: string;
}

export interface ApplePayPayment {
  applePayKey: string;
  cardBrand: string;
  tokenReferenceId: string;
}

type Invoice = { paymentMethodCode: string };

export const paymentOperations = ({ post, readBooking, sendBooking }: Requests) => ({
  saleGetPaymentMethods: readBooking<PaymentMethod[]>(
    '/Sale/{bookingNumber}/getpaymentmethods',
    shapes.paymentMethods,
  ),
  afterSaleGetPaymentMethods: readBooking<PaymentMethod[]>(
    '/AfterSale/{bookingNumber}/getpaymentmethods',
    shapes.paymentMethods,
  ),
  salePaymentInvoice: sendBooking<Invoice, object>(
    '/Sale/{bookingNumber}/payment/invoiceTest',
    shapes.asSent,
  ),
  afterSalePaymentInvoice: sendBooking<Invoice, object>(
    '/AfterSale/{bookingNumber}/payment/invoiceTest',
    shapes.asSent,
  ),

  initAppPayment: readBooking<AppPaymentInit>('/Hub/{bookingNumber}/app/init', shapes.asSent),
  initWebPayment: readBooking<object>('/Hub/{bookingNumber}/web/init', shapes.asSent),
  initApplePayment: readBooking<object>('/Hub/{bookingNumber}/initApplePayment', shapes.asSent),
  makePayment: sendBooking<CardPayment, PaymentResult>(
    '/Hub/{bookingNumber}/makePayment',
    shapes.asSent,
  ),
  makeTokenPayment: sendBooking<SavedCardPayment, PaymentResult>(
    '/Hub/{bookingNumber}/makeTokenPayment',
    shapes.asSent,
  ),
  makeApplePayment: sendBooking<ApplePayPayment, PaymentResult>(
    '/Hub/{bookingNumber}/makeApplePayment',
    shapes.asSent,
  ),

  // The first digits identify the card brands. The rest of the number is never sent to the back
  // end.
  getAppCardBrands: (token: Token, bookingNumber: string, cardNumber: string, language?: string) =>
    post<{ cardBrands: string[] }>(path`/Hub/${bookingNumber}/app/HupCardBrands`, {
      token,
      language,
      body: { cardNumber: cardNumber.slice(0, 8) },
      shape: shapes.cardBrands,
    }),
});
