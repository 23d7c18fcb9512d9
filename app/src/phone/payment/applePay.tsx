import { isIOS } from '#app/phone/platform';
import { applePayModule as native } from './applePayModule';
import type {
  ApplePayButtonProps,
  ApplePayModule,
  ApplePayRequest,
  ApplePayResponse,
} from './applePayModule.types';

type Acceptance = { paymentResponse: ApplePayResponse; complete: ApplePayModule['complete'] };

let subscriptions: (() => void)[] = [];

function stopListening() {
  for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
}

/** Safe to call on every platform. */
export const ApplePay = {
  canMakePayments: isIOS && native.canMakePayments,
  complete: native.complete,

  /** Never settles when the sheet is dismissed, so no busy state may wait for it. */
  show: (request: ApplePayRequest) =>
    new Promise<Acceptance>(resolve => {
      // After a double tap, one acceptance must not pay for both calls.
      stopListening();
      subscriptions = [
        native.onAccept(paymentResponse => resolve({ paymentResponse, complete: native.complete })),
        native.onDismiss(stopListening),
      ];
      native.show(request);
    }),

  /** After a payment, and when the sheet is dismissed. */
  onceClosed(listener: () => void) {
    const stop = native.onDismiss(() => {
      stop();
      listener();
    });
  },

  async suppressNFCAutomaticPassPresentation() {
    if (isIOS) await native.suppressNFCAutomaticPassPresentation();
  },

  async enableNFCAutomaticPassPresentation() {
    if (isIOS) await native.enableNFCAutomaticPassPresentation();
  },
};

export function ApplePayButton(props: ApplePayButtonProps) {
  return native.Button ? <native.Button {...props} /> : null;
}
