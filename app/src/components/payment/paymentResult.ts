import { type APITypes, type CommonTypes, settings } from '@zenta/core';
import { hasFailed } from '#app/components/failures/requestResult';
import type { useModalNavigation } from '#app/design-system/navigation';
import type { WebViewModalParams } from '#app/routes';

type ModalNavigation = Pick<ReturnType<typeof useModalNavigation>, 'navigate'>;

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

const failureOf = ({ error, cancelled }: CommonTypes.CompletionResult) =>
  cancelled ? undefined : error?.content.message;

/** No response came, so the payment may still have been taken. */
export const isConnectionFailure = (failure = '') => /NETWORK_ERROR|TIMEOUT_ERROR/.test(failure);

export const isResponseLost = (result: CommonTypes.CompletionResult) =>
  isConnectionFailure(failureOf(result));

/**
 * The callback of one card payment. `title` is that of the bank's page, should one be needed, and
 * `onLeftUnpaid` is called when that page has closed without a payment.
 */
export const onPaymentResultCallbackBuilder =
  (
    navigation: ModalNavigation,
    title: string,
    method: string,
    onCompleted: () => void,
    onPending: () => void,
    onError: () => void,
    onLeftUnpaid?: () => void,
  ): CommonTypes.OnComplete<APITypes.PaymentResult> =>
  result => {
    const { data } = result;
    if (failureOf(result)?.includes('REFUSED')) return onError();
    if (isResponseLost(result)) return navigation.navigate('PaymentNetworkErrorModal');
    if (!data || hasFailed(result)) return navigation.navigate('ErrorModal');
    if (!data.challenge) return onCompleted();

    const onEnd = { errorUrl: onError, pendingUrl: onPending, returnUrl: onCompleted };
    navigation.navigate('WebViewModal', {
      title,
      uri: (method === CARD_METHOD ? settings.SALES_API_URL : '') + (data.secureUrl ?? ''),
      ...watchChallenge(onEnd, onLeftUnpaid),
    });
  };

const ENDS = ['errorUrl', 'pendingUrl', 'returnUrl'] as const;

type End = (typeof ENDS)[number];

function watchChallenge(onEnd: Record<End, () => void>, onLeftUnpaid?: () => void) {
  let reached: End | undefined;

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
      if (!reached) onEnd.errorUrl();
    },

    onClosed() {
      if (!reached || reached === 'errorUrl') onLeftUnpaid?.();
    },
  } satisfies Partial<WebViewModalParams>;
}
