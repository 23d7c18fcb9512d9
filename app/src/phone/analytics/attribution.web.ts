import { recorded } from '#app/phone/browser/phone';
import type { Attribution } from './attribution.types';

export const attribution: Attribution = {
  create: recorded('attribution', 'create'),
  trackEvent: recorded('attribution', 'trackEvent'),
};
