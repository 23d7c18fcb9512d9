import type { Page } from '@playwright/test';
import { home, openScene, test as testWithRefusals } from '../fixtures';
import { expect, test } from '../gallery/gallery';
import { openSteeredApp } from './steeredApp';

const CHECK_INTERVAL_MS = 10_000;

/** No timer runs meanwhile, as on a phone. */
async function leaveTheAppFor(page: Page, minutes: number) {
  await page.evaluate(() => window.phone.fire('appState', 'background'));
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + minutes * 60_000);
  await page.evaluate(() => window.phone.fire('appState', 'active'));
  await page.clock.runFor(CHECK_INTERVAL_MS);
}

test('a hold that runs out warns first, then leads home', async ({ page }) => {
  await page.clock.install();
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
  const steer = await openSteeredApp(page);
  await steer(`await app.setScene({ sale: { until: 'ContactForm' } })`);

  await steer(`modals.navigate('CancelSaleModal')`);
  await page.getByRole('button', { name: /rester/ }).click();
  await expect(page.getByRole('heading', { name: 'Qui voyage ?' })).toBeVisible();

  await steer(`modals.navigate('CancelSaleModal')`);
  await page.getByRole('button', { name: /quitter/ }).click();
  await expect(home(page)).toBeVisible();
  expect(await standIn('log')).toContainEqual(
    expect.objectContaining({ path: '/Sale/{bookingNumber}/provisional' }),
  );
});

const logIn = (rememberMe: boolean) =>
  `await request(Store.User.actions.login, { email: 'alice@example.test', password: 'Voyage-2026', rememberMe: ${rememberMe} })`;

test('a short session warns before it ends', async ({ page }) => {
  await page.clock.install();
  const steer = await openSteeredApp(page);
  await steer(logIn(false));

  await leaveTheAppFor(page, 16);
  await expect(page.getByRole('dialog', { name: 'Vous êtes toujours là ?' })).toBeVisible();

  await leaveTheAppFor(page, 5);
  await expect(page.getByRole('dialog', { name: 'Votre session a expiré' })).toBeVisible();
});

// The home tab asks for the bookings of a session that has ended, and the browser logs the 401.
for (const rememberMe of [true, false])
  testWithRefusals(
    `a restart ${rememberMe ? 'keeps a remembered' : 'ends any other'} customer`,
    async ({ page }) => {
      await (
        await openSteeredApp(page)
      )(logIn(rememberMe));

      const steer = await openSteeredApp(page);

      await expect
        .poll(() => steer(`return !!select(Store.User.selectors.isAuthenticatedSelector)`))
        .toBe(rememberMe);
    },
  );
