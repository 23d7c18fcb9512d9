import { fireAndForget } from '../../phone/fireAndForget';
import { ApplePay } from '../../phone/payment/applePay';

/**
 * At a gate's reader the wallet would open by itself, and cover the code. Returns the undo
 * function.
 */
export function keepWalletAway() {
  const warning = "The wallet's pass presentation could not be switched";
  fireAndForget(ApplePay.suppressNFCAutomaticPassPresentation, warning);
  return () => fireAndForget(ApplePay.enableNFCAutomaticPassPresentation, warning);
}
