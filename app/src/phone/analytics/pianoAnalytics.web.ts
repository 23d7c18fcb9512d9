import { phone, recorded } from '#app/phone/browser/phone';
import type { PianoAnalytics } from './pianoAnalytics.types';

const properties: Record<string, string | number> = {};

/** Events are recorded with the properties that hold at that moment. */
export const pianoAnalytics: PianoAnalytics = {
  configure: recorded('pianoAnalytics', 'configure'),
  setPrivacyMode: recorded('pianoAnalytics', 'setPrivacyMode'),
  setPersistentProperty: (name, value) => void (properties[name] = value),
  setVisitorId: recorded('pianoAnalytics', 'setVisitorId'),
  sendEvents: async events =>
    phone.record('pianoAnalytics', 'sendEvents', events, { ...properties }),
};
