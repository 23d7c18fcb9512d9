import type { Page } from '@playwright/test';
import { customer, home, openScene, test as testWithRefusals } from '../fixtures';
import { expect, test } from '../gallery/gallery';

const CHECK_INTERVAL_MS = 10_000;

/** No timer runs meanwhile, as on a phone. */
async function leaveTheAppFor(page: Page, minutes: number) {
  await page.evaluate(() => window.phone.fire('appState', 'background'));
  await passMinutes(page, minutes);
  await page.evaluate(() => window.phone.fire('appState', 'active'));
  await page.clock.runFor(CHECK_INTERVAL_MS);
}

/** Requests wait meanwhile: the app would take the clock that has not moved yet for a wrong one. */
async function passMinutes(page: Page, minutes: number) {
  let bothClocksMoved: Promise<unknown> | undefined;
  await page.route('**/api/**', async route => {
    await bothClocksMoved;
    await route.fallback();
  });

  const time = (await page.evaluate(() => Date.now())) + minutes * 60_000;
  bothClocksMoved = page.clock
    .setSystemTime(time)
    .then(() => page.request.post('/standin/pass-minutes', { data: { minutes } }));
  await bothClocksMoved;
}

test('a hold that runs out warns first, then leads home', async ({ page }) => {
  await openScene(page, { sale: { until: 'ContactForm' } });
  await leaveTheAppFor(page, 5);
  await expect(page.getByRole('heading', { name: 'Qui voyage ?' })).toBeVisible();

  await leaveTheAppFor(page, 6);
  await expect(page.getByRole('dialog', { name: /expire/ })).toBeVisible();

  await leaveTheAppFor(page, 5);
  await expect(home(page)).toBeVisible();
  expect(
    await page.evaluate(() => app.select(app.Store.Sale.selectors.bookingIsResetSelector)),
  ).toBe(true);
});

test('a sale that is cancelled leads home, and one that is not stays', async ({
  page,
  standIn,
}) => {
  await openScene(page, { sale: { until: 'ContactForm' } });

  await page.evaluate(() => app.modals.navigate('CancelSaleModal'));
  await page.getByRole('button', { name: /rester/ }).click();
  await expect(page.getByRole('heading', { name: 'Qui voyage ?' })).toBeVisible();

  await page.evaluate(() => app.modals.navigate('CancelSaleModal'));
  await page.getByRole('button', { name: /quitter/ }).click();
  await expect(home(page)).toBeVisible();
  expect(await standIn('log')).toContainEqual(
    expect.objectContaining({ path: '/Sale/{bookingNumber}/provisional' }),
  );
});

test('a short session warns before it ends', async ({ page }) => {
  await openScene(page, { customer: customer('bruno') });

  // A request of the home tab that is still running extends the session once more.
  await expect(async () => {
    await leaveTheAppFor(page, 16);
    const warning = page.getByRole('dialog', { name: 'Vous êtes toujours là ?' });
    await expect(warning).toBeVisible({ timeout: 8000 });
  }).toPass();

  await leaveTheAppFor(page, 5);
  await expect(page.getByRole('dialog', { name: 'Votre session a expiré' })).toBeVisible();
});

// The home tab asks for the bookings of a session that has ended, and the browser logs the 401.
for (const rememberMe of [true, false])
  testWithRefusals(
    `a restart ${rememberMe ? 'keeps a remembered' : 'ends any other'} customer`,
    async ({ page }) => {
      await openScene(page, { customer: { ...customer(), rememberMe } });

      await openScene(page, {});

      await expect
        .poll(() =>
          page.evaluate(() => !!app.select(app.Store.User.selectors.isAuthenticatedSelector)),
        )
        .toBe(rememberMe);
    },
  );
