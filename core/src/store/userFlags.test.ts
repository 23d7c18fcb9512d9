import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { fetchedJourneys, type JourneySearchParams } from './sale/journeySearch/state';

const { actions, selectors } = Store.UserFlags;

it('opens the comparison when a search offers it, and never again once it was seen', async () => {
  const { dispatch, select, restart } = startCore();
  const search = (popOffer: boolean) => {
    const found = { outbound: [], popOffer, popOfferLc: true };
    dispatch(fetchedJourneys({} as JourneySearchParams, found));
    return select(selectors.canShowComparisonOfferModalSelector);
  };
  expect([search(false), search(true)]).toEqual([false, true]);

  dispatch(actions.setHasShownComparisonOfferModal());
  await restart();

  expect(search(true)).toBe(false);
  expect(select(selectors.canOpenComparisonOfferLCSelector)).toBe(true);
});
