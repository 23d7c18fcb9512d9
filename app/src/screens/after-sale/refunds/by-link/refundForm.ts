import { settings } from '@zenta/core';
import type { WebViewModalParams } from '#app/routes';

const CALLBACK_PATHS = {
  RefundFailure: '/after-sale/refund-error',
  RefundSuccess: '/after-sale/refund-success',
  AdditionalFeesRefundSuccess: '/after-sale/additional-fees-refund-success',
};

const RESULT_ROUTES = ['RefundFailure', 'RefundSuccess', 'AdditionalFeesRefundSuccess'] as const;

export type ResultRoute = (typeof RESULT_ROUTES)[number];

export const callbackBaseOf = (locale: string) =>
  `https://${settings.DEEP_LINKING_DOMAIN}/${locale}`;

/** Where the back end's form goes when it ends. They are never loaded. */
export const callbackUrls = (base: string, isAdditionalFeesRefund: boolean) => ({
  callbackUrlError: base + CALLBACK_PATHS.RefundFailure,
  callbackUrlSuccess:
    base + CALLBACK_PATHS[isAdditionalFeesRefund ? 'AdditionalFeesRefundSuccess' : 'RefundSuccess'],
});

/** Follows one visit of the form, and reports how it ends once. */
export function watchRefundForm(base: string, onEnd: (route: ResultRoute) => void) {
  let hasEnded = false;

  function end(route: ResultRoute) {
    if (hasEnded) return;
    hasEnded = true;
    onEnd(route);
  }

  return {
    onShouldStartLoadWithRequest({ url }) {
      // Only at the start: any page can put these addresses into its own path or query.
      const route = RESULT_ROUTES.find(name => url.startsWith(base + CALLBACK_PATHS[name]));
      if (route) end(route);
      return !route;
    },

    // A web view may report a refused load as an error.
    onError({ nativeEvent: { url } }) {
      if (!url.startsWith(base)) end('RefundFailure');
    },
  } satisfies Partial<WebViewModalParams>;
}
