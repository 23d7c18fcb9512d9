import { pianoAnalytics as piano } from 'piano-analytics-js';
import type { PianoAnalytics } from './pianoAnalytics.types';

export const pianoAnalytics: PianoAnalytics = {
  configure: (site, collectDomain) =>
    piano.setConfigurations({ site: Number(site), collectDomain }),
  setPrivacyMode: mode => piano.privacy.setMode(mode),
  setPersistentProperty: (name, value) => piano.setProperty(name, value, { persistent: true }),
  setVisitorId: id => piano.setVisitorId(id),
  sendEvents: async events =>
    piano.sendEvents(events.map(({ name, data }) => ({ name, data: data ?? {} }))),
};
