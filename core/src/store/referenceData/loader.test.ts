import type { Fault } from '@zenta/stand-in';
import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';

const { Errors, FamilyCardInfo, Locale, ReferenceData, Sale, Stations } = Store;
const { loadMissing } = ReferenceData.actions;

function startLoading(...faults: Fault[]) {
  const core = startCore();
  faults.forEach(core.standIn.play);
  core.dispatch(loadMissing());

  const { select, standIn } = core;
  return {
    ...core,
    paris: () => select(Stations.selectors.stationByUICCodeSelector('87990100'))?.name,
    adult: () => select(Sale.selectors.passengersDescriptionCmsSelector).adults.title,
    news: () => select(Sale.selectors.actuHomePageBlockSelector)?.title,
    requests: () => standIn.log().filter(({ path }) => path.startsWith('/Data/')).length,
  };
}

it('loads all again in the language that was chosen last, also lists that few need', async () => {
  const { dispatch, pass, select, paris, adult, news } = startLoading({
    match: { path: '/Data/*' },
    play: 'delay',
    ms: 5000,
    times: 5,
  });
  const regions = () => select(FamilyCardInfo.selectors.communityCodesSelector);
  dispatch(loadMissing('familyCardInfo'));
  await pass(1000);
  expect(regions()).not.toHaveLength(0);
  const french = regions();

  dispatch(Locale.actions.setLocale('en-GB'));
  await pass(5000);

  expect([paris(), adult(), news()]).toEqual([
    'Paris (all stations)',
    'Adult',
    'Off to the Mediterranean',
  ]);
  expect(regions()).not.toEqual(french);
});

it('asks again for what has failed, and for nothing else, when it is next needed', async () => {
  const { dispatch, pass, settle, standIn, paris, adult, requests } = startLoading();
  await settle();
  expect(requests()).toBe(5);
  dispatch(loadMissing());
  await settle();
  expect(requests()).toBe(5);

  standIn.play({ match: { path: '*stations' }, play: 'status', status: 500, times: 0 });
  dispatch(Locale.actions.setLocale('en-GB'));
  await settle();
  expect([paris(), adult()]).toEqual(['Paris (toutes gares)', 'Adult']);

  standIn.clearFaults();
  await pass(10_000);
  dispatch(loadMissing());
  await pass(0);
  expect(paris()).toBe('Paris (all stations)');
  expect(requests()).toBe(11);

  dispatch(Errors.actions.reset());
  expect(paris()).toBe('Paris (all stations)');
  await settle();
  expect(requests()).toBe(11);
});

it('asks less and less often during an outage, but at once for what a page lacks', async () => {
  const outage: Fault = { match: { path: '/Data/*' }, play: 'status', status: 503, times: 0 };
  const { dispatch, pass, standIn, paris, requests } = startLoading(outage);
  await pass(10_000);
  const atStart = requests();

  for (let second = 0; second < 60; second++) {
    dispatch(loadMissing());
    await pass(1000);
  }
  expect(requests()).toBe(3 * atStart);

  standIn.clearFaults();
  dispatch(loadMissing('stations'));
  await pass(0);
  expect(paris()).toBe('Paris (toutes gares)');
});

it('recovers from a start without a network, and shows no news in another language', async () => {
  const { dispatch, pass, standIn, adult, news, ...core } = startLoading();
  standIn.setOffline(true);
  await core.settle();
  standIn.setOffline(false);
  await pass(2000);
  expect(adult()).toBe('Adulte');
  expect(news()).toBeUndefined();

  await pass(10_000);
  dispatch(loadMissing());
  await core.settle();
  expect(news()).toBe('Cap sur la Méditerranée');

  standIn.setOffline(true);
  dispatch(Locale.actions.setLocale('en-GB'));
  await core.settle();
  expect(news()).toBeUndefined();
});
