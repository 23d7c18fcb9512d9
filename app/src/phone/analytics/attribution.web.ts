import type { Attribution } from './attribution.types';
import { recorded } from '../browser/phone';

export const attribution: Attribution = {
  create: recorded('attribution', 'create'),
  trackEvent: recorded('attribution', 'trackEvent'),
};
