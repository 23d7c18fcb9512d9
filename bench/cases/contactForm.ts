import type { Page } from '@playwright/test';
import { build, busyMs, onSlowPhone, serve } from '../browser';
import { type Case, median } from '../measure';

const ROUNDS = 3;
const TYPED = 'Marie-Antoinette de Saint-Exupery';

/** The costliest keystroke: all rows are filled in, and the first follows the buyer's name. */
async function keystrokeMs(page: Page, address: string, travellers: number) {
  await page.goto(address);
  await page.waitForFunction(() => 'app' in globalThis);
  await page.evaluate(async length => {
    const passengers = Array.from({ length }, () => ({ type: 'A' as const }));
    await app.setScene({ sale: { until: 'CartSummary', family: 'PLUS', passengers } });
  }, travellers);
  await page.getByRole('button', { name: /^back to/i }).waitFor();
  await page.evaluate(() => app.sales.navigate('ContactForm'));
  await page.getByRole('checkbox', { name: /^I am this passenger/ }).check();

  const field = page.getByRole('textbox', { name: /^First name/ });
  await field.pressSequentially(TYPED);
  await field.clear();
  return (await busyMs(page, () => page.keyboard.type(TYPED, { delay: 30 }))) / TYPED.length;
}

export default (async () => {
  const address = await serve(build('app'));

  const times = await onSlowPhone(async page => {
    await page.addInitScript(() =>
      localStorage.setItem(
        'phone.settings',
        JSON.stringify({ reducedMotion: true, consentGiven: [] }),
      ),
    );
    const [ours, plain] = [Array<number>(), Array<number>()];
    for (let round = 0; round < ROUNDS; round++) {
      ours.push(await keystrokeMs(page, address, 9));
      plain.push(await keystrokeMs(page, address, 1));
    }
    return { ours: median(ours), plain: median(plain) };
  });

  return [
    {
      name: 'a keystroke in the contact form of nine travellers',
      against: 'that of one',
      ...times,
      aim: 1.5,
    },
  ];
}) satisfies Case;
