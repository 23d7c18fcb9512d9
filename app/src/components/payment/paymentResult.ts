import { type APITypes, type CommonTypes, Constants, settings } from '@zenta/core';
import { causeOf, hasFailed } from '#app/components/failures/requestResult';
import type { Destination, useModalNavigation } from '#app/design-system/navigation';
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
  /** Asks the back end how a payment has ended whose page does not tell. */
  findOut(onResult: OnResult): void;
  /** The bank's page has closed without a payment. */
  onLeftUnpaid(): void;
}

/** Follows one card payment from its response to the end of the bank's page. */
export function onPaymentResultCallbackBuilder(payment: CardPayment): OnResult {
  const { navigation, title, isAfterSale, onCompleted, onPending, onError, onLeftUnpaid } = payment;
  const onEnd = { errorUrl: onError, pendingUrl: onPending, returnUrl: onCompleted };
  const showLoss = () => navigation.navigate('PaymentNetworkErrorModal', { isAfterSale });
  const conclude = ({ isPending }: APITypes.PaymentResult) =>
    (isPending ? onPending : onCompleted)();

  const findOut = (onUnpaid: () => void) =>
    payment.findOut(result => {
      if (result.data) conclude(result.data);
      else if (isResponseLost(result)) showLoss();
      else onUnpaid();
    });

  return result => {
    const { data } = result;
    if (isRefusedByBank(result)) return onError();
    if (isResponseLost(result)) return showLoss();
    if (!data || hasFailed(result))
      return navigation.navigate(...failureModalOf(result, isAfterSale));
    if (!data.challenge) return conclude(data);

    navigation.navigate('WebViewModal', {
      title,
      uri: settings.SALES_API_URL + (data.secureUrl ?? ''),
      ...watchChallenge(onEnd, findOut, onLeftUnpaid),
    });
  };
}

const ENDS = ['errorUrl', 'pendingUrl', 'returnUrl'] as const;

type End = (typeof ENDS)[number];

function watchChallenge(
  onEnd: Record<End, () => void>,
  findOut: (onUnpaid: () => void) => void,
  onLeftUnpaid: () => void,
) {
  let reached: End | 'broken' | undefined;

  return {
    onShouldStartLoadWithRequest({ url }) {
      // By prefix only: the bank's own pages carry these addresses in their query strings.
      const end = ENDS.find(name => url.startsWith(CALLBACK_URLS[name]));
      if (!end) return true;

      reached = end;
      onEnd[end]();
      return false;
    },

    // A web view may report a refused load as an error.
    onError() {
      if (reached) return;

      reached = 'broken';
      findOut(() => {
        onEnd.errorUrl();
        onLeftUnpaid();
      });
    },

    onClosed() {
      if (reached === 'errorUrl') onLeftUnpaid();
      // The bank may have taken the money before the page was closed.
      if (!reached) findOut(() => onLeftUnpaid());
    },
  } satisfies Partial<WebViewModalParams>;
}
