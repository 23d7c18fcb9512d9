import { recorded } from '#app/phone/browser/phone';
import type { Consent } from './consent.types';
import { consent as browser } from './consent.web';

/** A test answers the banner with `phone.set({ consentGiven })`. */
export const consent: Consent = { ...browser, showBanner: recorded('consent', 'showBanner') };
