import type { ApplePayModule } from './applePayModule.types';
import { applePayModule as browser } from './applePayModule.web';
import { recorded } from '../browser/phone';

/** A test answers the sheet by firing "applePayAccept" or "applePayDismiss". */
export const applePayModule: ApplePayModule = { ...browser, show: recorded('applePay', 'show') };
