import { callsOf, resetPhone } from '#app/phone/testing';

const ACCEPTED = { C0002: 1, C0003: 1, C0004: 1, C0005: 1 } as const;

/** Flags and queue last for a run. */
function newRun() {
  resetPhone();
  jest.resetModules();
  const piano: typeof import('./piano') = require('./piano');
  const {
    pianoAnalytics: sdk,
  }: typeof import('#app/phone/analytics/pianoAnalytics') = require('#app/phone/analytics/pianoAnalytics');

  const knowTheDevice = () =>
    (['userAgent', 'visitorId', 'userProperties'] as const).forEach(piano.setInitializationFlag);
  return { ...piano, tracker: piano.default, sdk, knowTheDevice };
}

const page = (name: string) => ({
  funnel_type: 'sales',
  screen_class: `/${name}`,
  screen_name: name,
});
const sent = () => callsOf('pianoAnalytics', 'sendEvents');

afterEach(() => jest.restoreAllMocks());

it('holds page displays until the last flag, and sends each once with its own page', () => {
  const { tracker, initPianoAnalytics, setInitializationFlag, knowTheDevice } = newRun();
  tracker.trackPageDisplay(page('results'), 'resaleDirect', '/home');
  tracker.trackPageDisplay(page('basket'));
  initPianoAnalytics(ACCEPTED);
  setInitializationFlag('sdk');
  expect(sent()).toEqual([]);

  knowTheDevice();
  knowTheDevice();
  tracker.trackEvent('login');

  const display = [{ name: 'page.display' }];
  expect(sent()).toMatchObject([
    [display, { page_url: '/results', funnel_type: 'resaleDirect', previous_url: '/home' }],
    [display, { page_url: '/basket', funnel_type: 'sales', previous_url: '' }],
    [[{ name: 'login' }], { page: 'basket' }],
  ]);
});

it('lets a list of events bypass the queue', () => {
  const { tracker } = newRun();
  tracker.trackEvent('login');
  tracker.trackEvents([{ name: 'cart.display' }]);
  expect(sent()).toMatchObject([[[{ name: 'cart.display' }], {}]]);
});

it('goes on after an event that fails', () => {
  const { tracker, sdk, initPianoAnalytics, knowTheDevice } = newRun();
  const error = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(sdk, 'sendEvents').mockImplementationOnce(() => {
    throw new Error('down');
  });
  tracker.trackEvent('login');
  tracker.trackEvent('logout');

  knowTheDevice();
  initPianoAnalytics(ACCEPTED);

  expect(error).toHaveBeenCalledTimes(1);
  expect(sent()).toMatchObject([[[{ name: 'logout' }], {}]]);
});

it('sends nothing when the privacy mode could not be set', () => {
  const { tracker, sdk, initPianoAnalytics, knowTheDevice } = newRun();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(sdk, 'setPrivacyMode').mockImplementation(() => {
    throw new Error('down');
  });

  knowTheDevice();
  initPianoAnalytics(ACCEPTED);
  tracker.trackEvent('login');

  expect(sent()).toEqual([]);
});
