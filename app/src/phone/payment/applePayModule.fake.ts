import { recorded } from '#app/phone/browser/phone';
import type { ApplePayModule } from './applePayModule.types';
import { applePayModule as browser } from './applePayModule.web';

/** A test answers the sheet by firing "applePayAccept" or "applePayDismiss". */
export const applePayModule: ApplePayModule = { ...browser, show: recorded('applePay', 'show') };
