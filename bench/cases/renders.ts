import { expect, type Page } from '@playwright/test';
import { toWire } from '../../core/src/api/keys';
import { openScene, presetPhone, tab } from '../../journeys/fixtures';
import { build, onSlowPhone, serve } from '../browser';
import { longResponse, showNextDay } from '../longResponse';
import type { Case } from '../measure';
import { countRenders, rendersOf } from '../renders';

const IN_TWO_WEEKS = new Date(Date.now() + 14 * 86_400_000).toISOString().slice(0, 10);
const PARIS_TO_MARSEILLE =
  'https://next.zenta.example/fr-FR/orientation/deep-link/' +
  `?target=home&origin=87990102&destination=87990300&outboundDate=${IN_TWO_WEEKS}`;
const TYPED = 'Marie-Antoinette';

const start = (page: Page, address: string) =>
  rendersOf(page, async () => {
    await page.goto(address);
    await page.getByTestId('splash').waitFor();
    await page.getByTestId('splash').waitFor({ state: 'detached' });
  });

async function openAllTabs(page: Page) {
  for (const name of ['My tickets', 'Live trains', 'My account', 'More', 'Home'])
    await rendersOf(page, () => tab(page, name).click());
}

async function openTabAgain(page: Page) {
  await openAllTabs(page);
  return rendersOf(page, () => tab(page, 'Live trains').click());
}

/** Above all tabs, of which none should be drawn again. */
async function search(page: Page) {
  await openAllTabs(page);
  await rendersOf(page, async () => {
    await page.evaluate(link => window.phone.fire('link', link), PARIS_TO_MARSEILLE);
    await page.getByRole('button', { name: /^Arrival , Marseille/ }).waitFor();
  });
  return rendersOf(page, async () => {
    await page.getByRole('button', { name: 'Search', exact: true }).click();
    await expect(page.getByTestId(/^JourneyItem-/)).toHaveCount(8);
  });
}

async function showTrains(page: Page, trains: number) {
  const body = JSON.stringify(toWire(await longResponse(trains)));
  return rendersOf(page, () => showNextDay(page, body, trains));
}

/** The costliest keystroke: all rows are filled in, and the first follows the buyer's name. */
async function typeInContactForm(page: Page, address: string, travellers: number) {
  const passengers = Array.from({ length: travellers }, () => ({ type: 'A' as const }));
  await openScene(page, { sale: { until: 'CartSummary', family: 'PLUS', passengers } }, address);
  await page.getByRole('button', { name: /^back to/i }).waitFor();
  await page.evaluate(() => app.sales.navigate('ContactForm'));
  await page.getByRole('checkbox', { name: /^I am this passenger/ }).check();

  const field = page.getByRole('textbox', { name: /^First name/ });
  await field.pressSequentially(TYPED);
  await field.clear();
  return Math.round((await rendersOf(page, () => field.pressSequentially(TYPED))) / TYPED.length);
}

export default (async () => {
  const address = await serve(build('app'));

  return onSlowPhone(async page => {
    await presetPhone(page, { consentGiven: [] });
    await countRenders(page);
    const started = await start(page, address);
    const tabAgain = await openTabAgain(page);

    // In a browser, each frame of an animation renders what it moves.
    await presetPhone(page, { reducedMotion: true });
    await page.reload();
    const searched = await search(page);
    const [hundred, twoHundred] = [await showTrains(page, 100), await showTrains(page, 200)];
    const keyOfOne = await typeInContactForm(page, address, 1);
    const keyOfNine = await typeInContactForm(page, address, 9);

    return [
      { name: 'renders: the start, until the home tab rests', count: started, aim: 1000 },
      { name: 'renders: a tab that is opened again', count: tabAgain, aim: 250 },
      { name: 'renders: a search and its eight trains', count: searched, aim: 2000 },
      {
        name: 'renders: each further train, from 100 to 200',
        count: (twoHundred - hundred) / 100,
        aim: 100,
      },
      {
        name: 'renders: a key in the contact form of nine travellers, against that of one',
        count: keyOfNine,
        aim: keyOfOne,
      },
    ];
  }, 1);
}) satisfies Case;
