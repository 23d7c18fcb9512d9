import { settings } from '@zenta/core';
import { attribution as sdk } from '#app/phone/analytics/attribution';
import { fireAndForget } from '#app/phone/fireAndForget';
import { type ConsentMap, GIVEN } from './consent';

const eventTokens = new Map([
  ['search_od', settings.ADJUST_TOKEN_SEARCH_OD],
  ['add_to_cart', settings.ADJUST_TOKEN_ADD_TO_CART],
  ['validate_luggage_option', settings.ADJUST_TOKEN_VALIDATE_LUGGAGE_OPTION],
  ['purchase', settings.ADJUST_TOKEN_PURCHASE],
  ['consult_my_bookings', settings.ADJUST_TOKEN_CONSULT_MY_BOOKINGS],
  ['consult_faq', settings.ADJUST_TOKEN_CONSULT_FAQ],
]);
const viewEvents = new Map([['afterSaleMyBookings', 'consult_my_bookings']]);
const webViewEvents = new Map([['faq_hub', 'consult_faq']]);

/** The service takes no revenue below this. */
const SMALLEST_REVENUE = 0.001;
const EVENT_WARNING = 'Adjust TrackEvent Error';

export function initAdjust(consent?: ConsentMap) {
  // The modes meant for children are those in which the service reads no advertising id.
  const isRestricted = consent?.C0002 !== GIVEN;

  fireAndForget(
    () =>
      sdk.create({
        appToken: settings.ADJUST_APP_TOKEN,
        environment: settings.ENV === 'production' ? 'production' : 'sandbox',
        coppaCompliant: isRestricted,
        playStoreKidsApp: isRestricted,
      }),
    'Adjust initialization failed, check your connection',
  );
}

function send(
  eventName: string,
  values: Record<string, string | undefined>,
  revenue?: { amount: number; currency: string },
) {
  const token = eventTokens.get(eventName);
  if (!token) return;

  const parameters: Record<string, string> = {};
  for (const [name, value] of Object.entries(values)) if (value) parameters[name] = value;
  sdk.trackEvent({ token, parameters, ...(revenue && { revenue }) });
}

export function trackAdjustEvent(
  eventName: string,
  encryptedBookingNumber?: string,
  trainType?: string,
) {
  const values = { encryptedBookingNumber, train_type: trainType };
  fireAndForget(() => send(eventName, values), EVENT_WARNING);
}

export function trackAdjustRevenue(
  eventName: string,
  amount: number,
  currency = 'EUR',
  encryptedBookingNumber?: string,
  trainType?: string,
) {
  const values = { encryptedBookingNumber, train_type: trainType };
  const revenue = amount > SMALLEST_REVENUE ? { amount, currency } : undefined;
  fireAndForget(() => send(eventName, values, revenue), 'Adjust TrackEvent Revenue Error');
}

type Search = { origin?: string; destination?: string; date?: string };

export function trackAdjustSearchOD({ origin, destination, date }: Search) {
  fireAndForget(() => send('search_od', { origin, destination, origin_date: date }), EVENT_WARNING);
}

const trackerOf =
  (events: Map<string, string>) =>
  (name = '') => {
    const eventName = events.get(name);
    if (eventName) trackAdjustEvent(eventName);
  };

export const trackAdjustView = trackerOf(viewEvents);
export const trackAdjustWebView = trackerOf(webViewEvents);
