import type { Page } from '@playwright/test';
import { expect, openApp, test } from './fixtures';

const pathOf = (action: string) =>
  `/fr-FR/after-sale/deep-link/booking?encryptedData=enc+RETURN&action=${action}`;

const OPTIONS = 'Modification - Options';

/** Each action, with the title that it leads to and the first steps of its path. */
const ACTIONS: [action: string, title: string | RegExp, steps: string[]][] = [
  ['voucher', "Mes bons d'achat", []],
  [
    'exchangeOutbound',
    'Échange - Trajet aller',
    ['rebook-outbound', 'options-outbound', 'contact'],
  ],
  ['exchangeInbound', 'Échange - Trajet retour', ['rebook-inbound', 'options-inbound', 'contact']],
  [
    'exchangeRoundTrip',
    'Échange - Trajet aller',
    ['rebook-outbound', 'options-outbound', 'rebook-inbound'],
  ],
  ['upgradeOutbound', OPTIONS, ['options-outbound', 'seat-map-outbound-0', 'recap']],
  ['upgradeInbound', OPTIONS, ['options-inbound', 'seat-map-inbound-0', 'recap']],
  ['upgradeRoundTrip', OPTIONS, ['options-outbound', 'options-inbound', 'seat-map-outbound-0']],
  ['addoptionsOutbound', OPTIONS, ['options-outbound', 'recap']],
  ['addoptionsInbound', OPTIONS, ['options-inbound', 'recap']],
  ['addoptionsRoundTrip', OPTIONS, ['options-outbound', 'options-inbound', 'recap']],
  ['seatmap', /aller/i, ['seat-map-outbound-0', 'seat-map-inbound-0', 'recap']],
];

async function expectStart(page: Page, title: string | RegExp, steps: string[]) {
  const stepsAhead = () =>
    page.evaluate(count => {
      const keys = app
        .select(app.Store.AfterSale.selectors.sanitizedPathSelector)
        .map(({ key }) => key);
      return keys.slice(keys.indexOf('details') + 1).slice(0, count);
    }, steps.length);

  await expect(page.getByRole('heading', { name: title, level: 1 })).toBeVisible();
  await expect.poll(stepsAhead).toEqual(steps);
}

for (const [action, title, steps] of ACTIONS)
  test(`a link starts the app on ${action}`, async ({ page }) => {
    await openApp(page, pathOf(action));
    await expectStart(page, title, steps);
  });

test('each link starts afresh while the app runs, also in the middle of another change', async ({
  page,
}) => {
  test.slow();
  await openApp(page);

  for (const [action, title, steps] of ACTIONS) {
    const link = `https://next.zenta.example${pathOf(action)}`;
    await page.evaluate(url => window.phone.fire('link', url), link);
    await expectStart(page, title, steps);
  }
});
