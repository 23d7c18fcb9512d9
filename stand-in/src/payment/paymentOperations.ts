import type { APITypes } from '@zenta/core';
import { bookingInSale, provisionalBooking, soldBooking } from '../bookings/access';
import type { Booking } from '../bookings/booking';
import { checkPayable, makeFirm, noteBuyer } from '../bookings/life';
import { billOf } from '../bookings/money';
import { accountOfCaller } from '../customers/accounts';
import { filledText, flag, matching, oneOf, optional, text, withDefault } from '../frame/input';
import type { Call, Operation, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import type { Route } from '../frame/routing';
import { invent } from '../frame/world';
import { address, pageAddress } from '../pages/layout';
import { brandsOf, cardToken, obfuscated, outcomeOf } from './cards';
import { keepCard, type CardToKeep } from './securePages';

const METHODS = ['NONE_INV', 'NONE_INV_AP_MOBILE', 'NONE_INV_AP_WEB'].map(code => ({ code }));
const MERCHANT_ID = 'stand-in-merchant';

const endFields = { returnUrl: address, pendingUrl: address, errorUrl: address };

function payAtOnce(call: Call, booking: Booking) {
  checkPayable(call, booking);
  noteBuyer(call, booking);
  makeFirm(call, booking);
}

function payByCard(
  call: Call,
  booking: Booking,
  lastDigits: string,
  cardToKeep?: CardToKeep,
): APITypes.PaymentResult {
  const ends = call.body(endFields);
  const outcome = outcomeOf(lastDigits);
  checkPayable(call, booking);
  if (outcome === 'refused') refuse(402, 'PAYMENT_REFUSED');
  if (outcome === 'failure') refuse(402, 'TECHNICAL_ERROR');

  if (outcome === 'challenge' || outcome === 'longChallenge') {
    const id = invent(call, 20);
    // The page has no bearer token that identifies the payer.
    noteBuyer(call, booking);
    call.state.challenges.set(id, {
      ...ends,
      bookingNumber: booking.number,
      amount: billOf(call, booking).toPay,
      hasSecondStep: outcome === 'longChallenge',
      cardToKeep,
    });
    return {
      challenge: true,
      secureUrl: `/secure/${id}${call.language === 'en' ? '?lang=en' : ''}`,
    };
  }

  payAtOnce(call, booking);
  if (cardToKeep) keepCard(call, cardToKeep);
  if (outcome === 'paidThenCut') call.cutConnection();
  return { challenge: false };
}

/** The hub takes a payment from whoever offers one, during the sale or after it. */
const payment = (
  route: Route,
  pay: (call: Call, booking: Booking) => APITypes.PaymentResult,
): Operation<APITypes.PaymentResult> => ({
  route,
  bearer: ['S', 'A'],
  refusals: 'payment',
  handle: call => pay(call, bookingInSale(call)),
});

/** The response is the same for every booking, but there must be one. */
const aboutBooking = <Data>(
  route: Route,
  bearer: Operation['bearer'],
  handle: (call: Call) => Data,
  find: (call: Call) => Booking = bookingInSale,
): Operation<Data> => ({
  route,
  bearer,
  handle(call) {
    find(call);
    return handle(call);
  },
});

function payByInvoice(call: Call, booking: Booking) {
  call.body({ paymentMethodCode: oneOf('NONE_INV') });
  payAtOnce(call, booking);
  return { paid: true };
}

const tokeniserSettings = (call: Call) => ({
  merchantId: MERCHANT_ID,
  publicKeyValue: 'stand-in-public-key',
  serviceUrl: pageAddress(call, '/site/tokeniser'),
  serviceVersion: '1.0',
});

export const paymentOperations = {
  saleGetPaymentMethods: aboutBooking(
    'GET /Sale/{bookingNumber}/getpaymentmethods',
    'S',
    () => METHODS,
  ),
  afterSaleGetPaymentMethods: aboutBooking(
    'GET /AfterSale/{bookingNumber}/getpaymentmethods',
    'B',
    () => METHODS,
    soldBooking,
  ),

  initAppPayment: aboutBooking('GET /Hub/{bookingNumber}/app/init', 'P', tokeniserSettings),
  initWebPayment: aboutBooking('GET /Hub/{bookingNumber}/web/init', 'P', tokeniserSettings),
  initApplePayment: aboutBooking('GET /Hub/{bookingNumber}/initApplePayment', ['S', 'A'], call => ({
    merchantIdentifier: MERCHANT_ID,
    merchantSessionIdentifier: invent(call, 20),
  })),

  getAppCardBrands: aboutBooking('POST /Hub/{bookingNumber}/app/HupCardBrands', 'P', call => {
    const { cardNumber } = call.body({ cardNumber: matching(/^[\d ]{1,8}$/, 'up to 8 digits') });
    return { cardBrands: brandsOf(cardNumber.replaceAll(' ', '')) };
  }),

  makePayment: payment('POST /Hub/{bookingNumber}/makePayment', (call, booking) => {
    const {
      paymentToken: lastDigits,
      storePayment,
      cardName,
      cardBrand,
    } = call.body({
      paymentToken: cardToken,
      storePayment: optional(flag),
      cardName: withDefault(text, ''),
      cardBrand: optional(text),
      paymentMethod: oneOf('NONE_INV_MOBILE'),
    });
    const email = storePayment ? accountOfCaller(call)?.document.email : undefined;
    const obfuscatedCardNumber = obfuscated(lastDigits);
    const card: APITypes.FavouritePaymentCard = {
      name: cardName,
      obfuscatedCardNumber,
      cardBrand,
      optin: true,
    };
    return payByCard(call, booking, lastDigits, email ? { email, card } : undefined);
  }),

  makeTokenPayment: payment('POST /Hub/{bookingNumber}/makeTokenPayment', (call, booking) => {
    const { obfuscatedCardNumber } = call.body({
      obfuscatedCardNumber: text,
      paymentTokenCvc: filledText,
      paymentMethod: oneOf('NONE_INV_MOBILE_TOKEN'),
    });
    const cards = accountOfCaller(call)?.document.externalReferences.favouritePaymentCards;
    if (!cards?.some(card => card.obfuscatedCardNumber === obfuscatedCardNumber))
      refuse(400, 'The account has no such card');
    return payByCard(call, booking, obfuscatedCardNumber.slice(-4));
  }),

  makeApplePayment: payment('POST /Hub/{bookingNumber}/makeApplePayment', (call, booking) => {
    const { cardBrand } = call.body({
      applePayKey: filledText,
      cardBrand: text,
      tokenReferenceId: text,
    });
    if (cardBrand.toUpperCase() === 'MASTERCARD') refuse(402, 'PAYMENT_REFUSED');
    payAtOnce(call, booking);
    return { challenge: false };
  }),

  salePaymentInvoice: {
    route: 'POST /Sale/{bookingNumber}/payment/invoiceTest',
    bearer: 'S',
    refusals: 'invoice',
    handle: call => payByInvoice(call, provisionalBooking(call)),
  },

  afterSalePaymentInvoice: {
    route: 'POST /AfterSale/{bookingNumber}/payment/invoiceTest',
    bearer: 'A',
    refusals: 'invoice',
    handle: call => payByInvoice(call, soldBooking(call)),
  },
} satisfies Operations;
