import { startCore } from '#core/testing/startCore';
import { Locale } from './locale';
import { Sale } from './sale';
import { fetchedBlocCms } from './blockCms';
import { stateAfter } from './sale/testing/states';

const { actions, selectors } = Sale;

describe('the blocks of the app', () => {
  async function loadFailing(times: number) {
    const core = startCore();
    // The news card is requested right after the first attempt, and only then.
    core.standIn.play({
      match: { path: '/Data/cms' },
      play: 'status',
      status: 500,
      times: times + 1,
    });
    core.dispatch(actions.fetchAppCmsData('fr-FR'));
    await core.settle();
    const tries = () => core.standIn.log().filter(({ path }) => path === '/Data/cms').length - 1;
    return { ...core, tries };
  }

  it('come with the news card', async () => {
    const { dispatch, select, settle } = startCore();
    dispatch(actions.fetchAppCmsData('fr-FR'));
    await settle();

    expect(Object.keys(select(selectors.blocCmsSelector))).toHaveLength(26);
    expect(select(selectors.actuHomePageBlockSelector)?.title).toBeTruthy();
    expect(select(selectors.isPVXDisabledSelector)).toBe(false);
  });

  it('come in the language that was chosen while they were loading', async () => {
    const { dispatch, pass, select, standIn } = startCore();
    standIn.play({ match: { path: '/Data/cms' }, play: 'delay', ms: 5000, times: 2 });
    dispatch(actions.fetchAppCmsData('fr-FR'));
    await pass(1000);

    dispatch(Locale.actions.setLocale('en-GB'));
    dispatch(actions.fetchAppCmsData('en-GB'));
    await pass(5000);

    expect(select(selectors.actuHomePageBlockSelector)?.title).toBe('Off to the Mediterranean');
    expect(select(selectors.passengersDescriptionCmsSelector).adults.title).toBe('Adult');
  });

  it('are retried every two seconds, without an error in between', async () => {
    const { pass, select, tries } = await loadFailing(3);
    await pass(2000);
    await pass(2000);
    await pass(1999);
    expect([tries(), select(selectors.blocCmsStatusSelector)]).toEqual([3, undefined]);

    await pass(1);
    expect(select(selectors.blocCmsBlockSelector('MAJ_FACULTATIF'))).toBeDefined();
  });

  it('fail after five attempts', async () => {
    const { pass, select, tries } = await loadFailing(9);
    for (let wait = 0; wait < 6; wait++) await pass(2000);

    expect(tries()).toBe(5);
    expect(select(selectors.hasServerErrorSelector)).toBe(true);
  });
});

describe('the banner', () => {
  const bannersWith = (content: string) =>
    selectors.bannersDataSelector(
      stateAfter(
        fetchedBlocCms({
          INFO_BANNER: { name: 'INFO_BANNER', title: '', content: 'Grève' },
          COUNTDOWN_Banner: { name: 'COUNTDOWN_Banner', title: '', content },
        }),
      ),
    );

  it.each([
    ['02/07/2026 10:00:00', '2026-07-02T08:00:00.000Z'],
    ['02/12/2026 10:00:00', '2026-12-02T09:00:00.000Z'],
  ])('counts down to %s in Paris, in place of the information', (endDate, instant) => {
    const { infoBanner, countdownBanner } = bannersWith(JSON.stringify({ enabled: true, endDate }));
    expect([infoBanner, countdownBanner?.endDate.toISOString()]).toEqual([undefined, instant]);
  });

  it.each(['{"enabled":false}', '{"enabled":tr', 'null', ''])(
    'is the information when the countdown reads %j',
    content => {
      jest.spyOn(console, 'error').mockImplementation();
      expect(bannersWith(content)).toEqual({ infoBanner: 'Grève' });
    },
  );
});
