import { settings } from '@zenta/core';
import { pianoAnalytics as sdk } from '#app/phone/analytics/pianoAnalytics';
import type { PianoEvent } from '#app/phone/analytics/pianoAnalytics.types';
import { fireAndForget } from '#app/phone/fireAndForget';
import { isANDROID } from '#app/phone/platform';
import { type ConsentMap, hasGivenAny } from './consent';
import type { ScreenTrackingRow } from './screenTable';

type Flag = 'sdk' | 'userAgent' | 'visitorId' | 'userProperties';

/** Events are queued until all of these are set. */
const missing = new Set<Flag>(['sdk', 'userAgent', 'visitorId', 'userProperties']);
const waiting: (() => void)[] = [];

function whenReady(send: () => void) {
  if (missing.size > 0) waiting.push(send);
  else send();
}

export function setInitializationFlag(flag: Flag) {
  missing.delete(flag);
  if (missing.size === 0) for (const send of waiting.splice(0)) send();
}

export function initPianoAnalytics(consent: ConsentMap) {
  const site = isANDROID
    ? settings.PIANO_ANALYTICS_SITE_ANDROID
    : settings.PIANO_ANALYTICS_SITE_IOS;

  fireAndForget(() => {
    sdk.configure(site, settings.PIANO_COLLECTION_DOMAIN);
    sdk.setPrivacyMode(hasGivenAny(consent) ? 'optin' : 'exempt');
    setInitializationFlag('sdk');
  }, 'Piano Analytics initialization failed');
}

/** These are sent with every later event. */
export const setPianoProperties = (properties: Record<string, string | number>) =>
  fireAndForget(() => {
    for (const [name, value] of Object.entries(properties)) sdk.setPersistentProperty(name, value);
  }, 'Piano Analytics properties failed');

async function send(events: PianoEvent[]) {
  try {
    await sdk.sendEvents(events);
  } catch (error) {
    console.error('Piano Analytics event failed', error);
  }
}

const pianoTracker = {
  trackEvent: (name: string, data?: PianoEvent['data']) => whenReady(() => send([{ name, data }])),

  /** Sent at once, without waiting for the queue. */
  trackEvents: (events: PianoEvent[]) => void send(events),

  trackPageDisplay(row: ScreenTrackingRow, funnelType?: string, previousUrl = '') {
    const page = {
      previous_url: previousUrl,
      event_url_full: row.screen_class,
      event_url: row.screen_class,
      page_template: row.template ?? '',
      funnel_type: funnelType || row.funnel_type || '',
      page: row.screen_name,
      page_url: row.screen_class,
    };
    setPianoProperties(page);

    whenReady(() => {
      // Later pages may have set theirs while this one waited.
      setPianoProperties(page);
      send([{ name: 'page.display' }]);
    });
  },
};

export default pianoTracker;
