import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { computeUserCMP, type ConsentMap } from './consent';

type Settings = Parameters<typeof phone.set>[0];

/** The platform is read at load. */
async function collect(settings: Settings) {
  phone.set(settings);
  jest.resetModules();
  const { initOneTrust }: typeof import('./consent') = require('./consent');
  const collected = jest.fn();
  void (await initOneTrust('fr'))().then(collected);
  await jest.advanceTimersByTimeAsync(0);
  return collected;
}

const map = (...[C0002, C0003, C0004, C0005]: number[]) => ({ C0002, C0003, C0004, C0005 });

beforeEach(() => {
  resetPhone();
  jest.useFakeTimers();
});
afterEach(() => jest.restoreAllMocks());

it.each<[Partial<ConsentMap>, string]>([
  [{}, 'no_choice'],
  [{ C0002: 1, C0003: 1, C0004: 1, C0005: 1 }, 'accept_all'],
  [{ C0002: 0, C0003: 0, C0004: 0, C0005: 0 }, 'deny_all'],
  [{ C0002: 0, C0003: -1, C0004: 0, C0005: -1 }, 'no_choice'],
  [{ C0004: 1, C0003: 0, C0002: 1 }, ',C0002,C0004,'],
])('sums %j up as %s', (consent, summary) => {
  expect(computeUserCMP(consent)).toBe(summary);
});

it('waits for the banner, and then one second for all categories to be reported', async () => {
  const collected = await collect({});
  await jest.advanceTimersByTimeAsync(60_000);
  expect(callsOf('consent', 'showBanner')).toHaveLength(1);

  phone.set({ consentGiven: ['C0002', 'C0004'] });
  await jest.advanceTimersByTimeAsync(999);
  expect(collected).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1);
  expect(collected).toHaveBeenCalledWith(map(1, 0, 1, 0));
});

it.each<[string, Settings, object, number]>([
  ['a stored choice', { consentGiven: ['C0003'] }, map(0, 1, 0, 0), 0],
  ['a stored choice on iOS', { platform: 'ios', consentGiven: ['C0003'] }, map(0, 1, 0, 0), 0],
  ['tracking refused on iOS', { platform: 'ios', trackingStatus: 'denied' }, map(0, 0, 0, 0), 1],
  [
    'tracking withdrawn on iOS',
    { platform: 'ios', trackingStatus: 'denied', consentGiven: ['C0002'] },
    map(0, 0, 0, 0),
    0,
  ],
])('shows no banner after %s', async (_, settings, consent, questions) => {
  expect(await collect(settings)).toHaveBeenCalledWith(consent);
  expect(callsOf('consent', 'showTrackingPermission')).toHaveLength(questions);
  expect(callsOf('consent', 'showBanner')).toEqual([]);
});

it.each([
  ['offline', 'check your connection', []],
  ['failing', 'serious problem detected', ['One Trust initialization failed']],
] as const)('takes a start that is %s for a refusal', async (consentStart, warning, reports) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();

  const collected = await collect({ consentStart, consentGiven: ['C0002'] });

  expect(collected).toHaveBeenCalledWith(map(0, 0, 0, 0));
  expect(warn).toHaveBeenCalledWith(`One Trust initialization failed, ${warning}`);
  expect(callsOf('crashReports', 'captureException').map(([error]) => error)).toMatchObject(
    reports.map(name => ({ name })),
  );
});
