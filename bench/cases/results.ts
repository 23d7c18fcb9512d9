import type { Page } from '@playwright/test';
import { toWire } from '../../core/src/api/keys';
import { openScene, presetPhone } from '../../journeys/fixtures';
import { build, onSlowPhone, serve } from '../browser';
import { longResponse, showNextDay } from '../longResponse';
import { type Case, median } from '../measure';

const ROUNDS = 7;
const MANY = 200;
const FEW = 20;
const CARD = '[data-testid^=JourneyItem-]';

/**
 * From the last byte of the next response: until the first card is drawn, and until it has slid in.
 */
const WATCH = `window.firstCard = (async () => {
  const frame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
  const card = () => document.querySelector('${CARD}');
  const until = async isMet => {
    while (!isMet()) await frame();
    await frame();
    return performance.now();
  };

  performance.clearResourceTimings();
  await until(() => !card());
  const drawn = await until(card);
  const inView = await until(() => card().getBoundingClientRect().left >= 0);
  const { responseEnd } = performance.getEntriesByType('resource').find(({ name }) => name.endsWith('/journeysearch'));
  return { drawn: drawn - responseEnd, inView: inView - responseEnd };
})(), undefined`;

type Moments = { drawn: number; inView: number };

async function momentsOfNextDay(page: Page, body: string, trains: number) {
  await page.evaluate(WATCH);
  await showNextDay(page, body, trains);
  return page.evaluate<Moments>('window.firstCard');
}

export default (async () => {
  const address = await serve(build('app'));
  const bodyOf = async (trains: number) => JSON.stringify(toWire(await longResponse(trains)));
  const [many, few] = [await bodyOf(MANY), await bodyOf(FEW)];
  const ours: Moments[] = [];
  const plain: Moments[] = [];

  await onSlowPhone(async page => {
    await presetPhone(page, { consentGiven: [] });
    await openScene(page, { sale: { until: 'SearchResults' } }, address);
    await page.locator(CARD).first().waitFor();
    for (let round = 0; round < ROUNDS; round++) {
      ours.push(await momentsOfNextDay(page, many, MANY));
      plain.push(await momentsOfNextDay(page, few, FEW));
    }
  });

  const compare = (name: string, moment: keyof Moments) => ({
    name: `${name}, ${MANY} trains`,
    against: `${FEW} trains`,
    aim: 2,
    ours: median(ours.map(moments => moments[moment])),
    plain: median(plain.map(moments => moments[moment])),
  });

  return [
    compare('from the response to the first card on screen', 'inView'),
    // The wait before the slide is the same for both, and would hide a slow list.
    compare('the same without the slide-in', 'drawn'),
  ];
}) satisfies Case;
