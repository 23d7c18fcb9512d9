import { fireAndForget } from '#app/phone/fireAndForget';
import { ApplePay } from '#app/phone/payment/applePay';

/** Stops the wallet from opening over the code at a gate's reader. Returns the undo function. */
export function keepWalletAway() {
  const warning = "The wallet's pass presentation could not be switched";
  fireAndForget(ApplePay.suppressNFCAutomaticPassPresentation, warning);
  return () => fireAndForget(ApplePay.enableNFCAutomaticPassPresentation, warning);
}
