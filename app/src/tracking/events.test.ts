import { renderHook } from '@testing-library/react-native';
import { settings } from '@zenta/core';
import { attribution } from '#app/phone/analytics/attribution';
import { firebaseAnalytics } from '#app/phone/analytics/firebaseAnalytics';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import * as adjust from './adjust';
import { initFirebase } from './firebase';
import { setInitializationFlag } from './piano';
import { getScreenClass, trackScreenViews, useTrackScreenViews } from './screenViews';
import { trackAuthEvent } from './trackAuthEvent';
import { useUxTracker } from './useUxTracker';

const context = { country: 'FR', language: 'fr', environment: settings.ENV };
const firebaseEvents = () => callsOf('firebaseAnalytics', 'logEvent');
const pianoEvents = () => callsOf('pianoAnalytics', 'sendEvents').flatMap(([events]) => events);

beforeEach(() => {
  resetPhone();
  (['sdk', 'userAgent', 'visitorId', 'userProperties'] as const).forEach(setInitializationFlag);
});
afterEach(() => jest.restoreAllMocks());

describe('a screen view', () => {
  it.each([
    ['Payment', undefined, '/payment_method'],
    ['SearchResults', 'inbound', '/inbound-results'],
    ['SalesOpeningRegistrationModal', '/outbound//classic', '/outbound-popin-odv-classic'],
  ])('of %s under the sub-key %s is %s', (rootKey, paramsKey, screenClass) => {
    expect(getScreenClass({ rootKey, paramsKey })).toBe(screenClass);
  });

  it.each([
    ['ErrorModal', undefined],
    ['SearchResults', undefined],
    ['SearchResults', 'constructor'],
    ['SalesOpeningRegistrationModal', 'outbound'],
    ['Payment', 'template'],
  ])('of %s under the sub-key %s is not sent', (rootKey, paramsKey) => {
    trackScreenViews({ ...context, rootKey, paramsKey });
    expect(phone.calls).toEqual([]);
  });

  it("sends both services the route's funnel rather than the table's", () => {
    trackScreenViews({ ...context, rootKey: 'UnavailableTicket', funnelType: 'resaleDirect' });

    const funnel = { funnel_type: 'resaleDirect' };
    expect(firebaseEvents()).toMatchObject([['screen_view', { ...context, ...funnel }]]);
    expect(callsOf('pianoAnalytics', 'sendEvents')).toMatchObject([[expect.anything(), funnel]]);
  });

  it('can be sent by a screen itself', () => {
    const row = { funnel_type: '', screen_class: '/seats', screen_name: 'seats' };
    renderHook(useTrackScreenViews).result.current.logScreenViewsEvent(row);

    expect(firebaseEvents()).toEqual([['screen_view', { ...context, ...row }]]);
    expect(pianoEvents()).toEqual([{ name: 'page.display' }]);
  });
});

it('names the method for a login only, and sends a click to both services', () => {
  trackAuthEvent({ event: 'login' });
  trackAuthEvent({ event: 'logout' });
  renderHook(useUxTracker).result.current('button_skip_seat_map');

  const click = { click_chapter1: 'button', click: 'passer l etape', click_chapter2: '' };
  expect(pianoEvents()).toEqual([
    { name: 'login', data: { user_login_method: 'email' } },
    { name: 'logout' },
    { name: 'click.navigation', data: click },
  ]);
  expect(firebaseEvents()).toEqual([
    ['login', { method: 'email' }],
    ['logout'],
    ['click_ux', { ux_element: 'button', ux_label: 'passer l etape', ux_location: '' }],
  ]);
});

it.each([() => trackScreenViews({}), () => getScreenClass({}), () => trackAuthEvent({})])(
  'refuses a call that names nothing (%#)',
  call => {
    expect(call).toThrow('missing params !');
  },
);

describe('attribution', () => {
  const purchase = settings.ADJUST_TOKEN_PURCHASE;

  it.each<[string, () => void, object[]]>([
    [
      'a purchase with its revenue',
      () => adjust.trackAdjustRevenue('purchase', 0.002, undefined, 'hash', 'GV'),
      [
        {
          token: purchase,
          parameters: { encryptedBookingNumber: 'hash', train_type: 'GV' },
          revenue: { amount: 0.002, currency: 'EUR' },
        },
      ],
    ],
    [
      'a purchase of next to nothing without',
      () => adjust.trackAdjustRevenue('purchase', 0.001, 'EUR', ''),
      [{ token: purchase, parameters: {} }],
    ],
    [
      'what is known of a search',
      () => adjust.trackAdjustSearchOD({ origin: 'lyon', destination: '', date: '2026-05-04' }),
      [
        {
          token: settings.ADJUST_TOKEN_SEARCH_OD,
          parameters: { origin: 'lyon', origin_date: '2026-05-04' },
        },
      ],
    ],
    [
      'a view by its event',
      () => adjust.trackAdjustView('afterSaleMyBookings'),
      [{ token: settings.ADJUST_TOKEN_CONSULT_MY_BOOKINGS, parameters: {} }],
    ],
    ['nothing for an event without a token', () => adjust.trackAdjustEvent('view_cart'), []],
    ['nothing for the legal pages', () => adjust.trackAdjustWebView('legal_information'), []],
  ])('sends %s', (_, track, events) => {
    track();
    expect(callsOf('attribution', 'trackEvent').flat()).toEqual(events);
  });
});

it('only warns when a service throws or rejects', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const fail = () => {
    throw new Error('down');
  };
  jest.spyOn(attribution, 'create').mockImplementation(fail);
  jest.spyOn(attribution, 'trackEvent').mockImplementation(fail);
  jest.spyOn(firebaseAnalytics, 'logEvent').mockImplementation(fail);
  jest.spyOn(firebaseAnalytics, 'setCollection').mockRejectedValue(new Error('down'));

  adjust.initAdjust();
  adjust.trackAdjustEvent('purchase');
  adjust.trackAdjustRevenue('purchase', 10);
  trackAuthEvent({ event: 'login' });
  await initFirebase({ C0002: 1, C0003: 0, C0004: 0, C0005: 0 });

  expect(warn.mock.calls.map(([text]) => text)).toEqual([
    'Adjust initialization failed, check your connection',
    'Adjust TrackEvent Error',
    'Adjust TrackEvent Revenue Error',
    'Firebase event failed',
    'Firebase SDK init failed',
  ]);
});
