import { type APITypes, type CommonTypes, Constants, settings } from '@zenta/core';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import type { Destination, useModalNavigation } from '#app/design-system/navigation';
import { appWindow } from '#app/phone/window/appWindow';
import type { RootRoutes, WebViewModalParams } from '#app/routes';

type ModalNavigation = Pick<ReturnType<typeof useModalNavigation>, 'navigate'>;
type OnResult = CommonTypes.OnComplete<APITypes.PaymentResult>;

export const CARD_METHOD = 'NONE_INV_MOBILE';
export const SAVED_CARD_METHOD = 'NONE_INV_MOBILE_TOKEN';

const callbackUrl = (name: string) =>
  `https://${settings.DEEP_LINKING_DOMAIN}/loader.html?paymentCallback=${name}`;

/** The bank's page redirects to one of these when it ends. They are intercepted, never loaded. */
export const CALLBACK_URLS = {
  returnUrl: callbackUrl('paymentSuccess'),
  pendingUrl: callbackUrl('pendingPayment'),
  errorUrl: callbackUrl('paymentError'),
};

const { CART_CHANGED, CHANGE_EXPIRED, SEATS_GONE } = Constants.PAYMENT.FAILURES;

const failureOf = ({ error, cancelled }: CommonTypes.CompletionResult) =>
  cancelled ? undefined : error?.content.message;

/** Nobody can tell whether the payment was taken. */
export const isResponseLost = (result: CommonTypes.CompletionResult) =>
  !result.cancelled && !!result.error?.content.fate.mayBeDone;

/** Nobody can tell, since the back end may still be at work on it. */
export const hasTimedOut = (result: CommonTypes.CompletionResult) =>
  failureOf(result) === 'TIMEOUT_ERROR' && isResponseLost(result);

/** Only then can the traveller's bank help. */
export const isRefusedByBank = (result: CommonTypes.CompletionResult) =>
  !result.cancelled && causeOf(result) === 'bank';

/** The cart is no longer what it was, or has ended. */
export function isCartChanged(result: CommonTypes.CompletionResult) {
  const failure = failureOf(result);
  return failure === CART_CHANGED || failure === CHANGE_EXPIRED;
}

/**
 * The modal that says why a step was not taken. `isAfterSale` tells a page other than the cart where
 * the cart is.
 */
export function failureModalOf(
  result: CommonTypes.CompletionResult,
  isAfterSale?: boolean,
): Destination<RootRoutes> {
  switch (failureOf(result)) {
    case CHANGE_EXPIRED:
      return ['ChangeExpiredModal'];
    case CART_CHANGED:
      return ['CartChangedModal', { isAfterSale }];
    case SEATS_GONE:
      return ['SeatsGoneModal'];
    default:
      return ['ErrorModal', { cause: causeOf(result) }];
  }
}

interface CardPayment {
  navigation: ModalNavigation;
  /** Of the bank's page, should one be needed. */
  title: string;
  isAfterSale: boolean;
  onCompleted(): void;
  onPending(): void;
  onError(): void;
  /** False once the traveller has left the payment for good. */
  isHere(): boolean;
  closePage(): void;
  /** Asks the back end whether the payment has gone through, which the traveller can still bring about. */
  lookUp(onResult: OnResult): void;
  /** Asks the back end how the payment has ended, once the bank's page is closed or has refused it. */
  findOut(isRefused: boolean, onResult: OnResult): void;
  /** Nothing was paid, and nothing is being paid any more. */
  onLeftUnpaid(): void;
}

const conclude = (payment: CardPayment, { isPending }: APITypes.PaymentResult) =>
  isPending ? payment.onPending() : payment.onCompleted();

const showLoss = ({ navigation, isAfterSale }: CardPayment) =>
  navigation.navigate('PaymentNetworkErrorModal', { isAfterSale });

/** Follows one card payment from its response to the end of the bank's page. */
export const onPaymentResultCallbackBuilder =
  (payment: CardPayment): OnResult =>
  result => {
    const { navigation, title, isAfterSale } = payment;
    const { data } = result;
    if (!payment.isHere()) return;
    if (isRefusedByBank(result)) return payment.onError();
    if (isResponseLost(result)) return showLoss(payment);
    if (!data || hasFailed(result))
      return navigation.navigate(...failureModalOf(result, isAfterSale));
    if (!data.challenge) return conclude(payment, data);

    navigation.navigate('WebViewModal', {
      title,
      uri: settings.SALES_API_URL + (data.secureUrl ?? ''),
      ...followBankPage(payment),
    });
  };

const ENDS = ['errorUrl', 'pendingUrl', 'returnUrl'] as const;

/**
 * Decides how a payment ends that needs the bank's page. The first end counts, and what comes later
 * moves nobody. While the page is open the traveller can still answer the bank, so only good news ends
 * the payment. Once it is closed, the back end decides.
 */
function followBankPage(payment: CardPayment) {
  let hasEnded = false;
  let isRefused = false;

  function end(tell: () => void) {
    if (hasEnded) return;
    hasEnded = true;
    if (payment.isHere()) tell();
  }

  const endWell = (data: APITypes.PaymentResult) => end(() => conclude(payment, data));
  const lookUp = () => payment.lookUp(({ data }) => data && endWell(data));
  // The traveller may have answered in the bank's own app.
  const stopWatching = appWindow.onAppState(state => state === 'active' && lookUp());

  function endUnpaid(result: CommonTypes.CompletionResult) {
    if (isResponseLost(result) && !isRefused) return showLoss(payment);

    payment.onLeftUnpaid();
    const modal = failureModalOf(result, payment.isAfterSale);
    if (modal[0] !== 'ErrorModal') payment.navigation.navigate(...modal);
    else if (isRefused) payment.onError();
  }

  return {
    onShouldStartLoadWithRequest({ url }) {
      // By prefix only: the bank's own pages carry these addresses in their query strings.
      const reached = ENDS.find(name => url.startsWith(CALLBACK_URLS[name]));
      if (!reached) return true;

      isRefused = reached === 'errorUrl';
      if (isRefused) payment.closePage();
      else endWell({ challenge: false, isPending: reached === 'pendingUrl' });
      return false;
    },

    onError: lookUp,

    onClosed() {
      stopWatching();
      if (!hasEnded)
        payment.findOut(isRefused, result =>
          result.data ? endWell(result.data) : end(() => endUnpaid(result)),
        );
    },
  } satisfies Partial<WebViewModalParams>;
}
