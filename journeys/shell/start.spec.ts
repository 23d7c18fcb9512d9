import type { Page } from '@playwright/test';
import { expect, home, openApp, tab, test } from '../fixtures';

const tabs = ['Accueil', 'Mes billets', 'Info trafic', 'Mon compte', 'Plus'];

test('a cold start shows the splash, then the tabs', async ({ page, standIn }) => {
  await page.goto('/');
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden({ timeout: 6000 });

  await expect(page.getByRole('tab')).toHaveText(tabs);
  await expect(tab(page, 'Accueil')).toHaveAttribute('aria-selected', 'true');
  expect(await standIn('log')).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ path: '/Token/login', status: 200 }),
      expect.objectContaining({ path: '/Data/GetStations', status: 200, bearer: 'P' }),
    ]),
  );
});

test('a reload restores the previous state, which is stored encrypted', async ({
  page,
  standIn,
}) => {
  const requestsTo = async (path: string) =>
    ((await standIn('log')) as { path: string }[]).filter(request => request.path === path).length;
  await openApp(page);
  const stored = await page.evaluate(() => localStorage.getItem('persist:root'));
  expect(stored).toContain('stations');
  expect(stored).not.toContain('Paris');

  await openApp(page);

  expect(await requestsTo('/Data/GetStations')).toBe(2);
  expect(await requestsTo('/Token/login')).toBe(1);
});

test('without a network the start says so, and goes on once there is one', async ({
  page,
  standIn,
}) => {
  await standIn('offline', { on: true });
  await openApp(page);
  await expect(page.getByRole('alert')).toContainText('Les gares');

  await standIn('offline', { on: false });
  await page.getByRole('alert').getByRole('button').click();

  await expect(home(page)).toBeVisible();
  await expect
    .poll(() => standIn('log'))
    .toContainEqual(expect.objectContaining({ path: '/Data/GetStations', status: 200 }));
});

test('a stored token that the back end no longer knows is replaced', async ({ page, standIn }) => {
  await openApp(page);
  await standIn('reset', {});

  await openApp(page);

  await expect
    .poll(() => standIn('log'))
    .toContainEqual(expect.objectContaining({ path: '/Data/GetStations', status: 200 }));
  await expect(home(page)).toBeVisible();
});

test('a screen whose code could not be fetched can be retried', async ({ page }) => {
  await page.route('**/laterScreens-*.js', route => route.abort());
  await openApp(page);
  await tab(page, 'Mon compte').click();
  await expect(page.getByRole('alert')).toBeVisible();

  await page.unrouteAll();
  await page.getByRole('alert').getByRole('button').click();

  await expect(page.getByRole('button', { name: 'Me connecter' })).toBeVisible();
});

test('the colours follow the contrast setting when the app comes back', async ({ page }) => {
  await openApp(page);
  const label = tab(page, 'Plus').getByText('Plus');
  await expect(label).toHaveCSS('color', 'rgb(91, 91, 91)');

  await page.evaluate(() => {
    window.phone.set({ highContrast: true });
    window.phone.fire('appState', 'active');
  });

  await expect(label).toHaveCSS('color', 'rgb(51, 51, 51)');
});

test.describe('an old build', () => {
  const pretendVersion = (page: Page, version: string) =>
    page.route('**/MobileVersion?*', route =>
      route.continue({
        url: route
          .request()
          .url()
          .replace(/version=[^&]*/, `version=${version}`),
      }),
    );

  test('is offered an update, and may go on without', async ({ page }) => {
    await pretendVersion(page, '0.9.0');
    await openApp(page);

    await page.getByTestId('continue').click();

    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(tab(page, 'Accueil')).toBeVisible();
  });

  test('that must be updated leads to the store and nowhere else', async ({ page }) => {
    await pretendVersion(page, '0.1.0');
    await openApp(page, '/fr-FR/login');
    await page.evaluate(() => {
      window.phone.fire('back');
      window.phone.fire('link', 'https://next.zenta.example/fr-FR/login');
    });

    const store = page.context().waitForEvent('page');
    await page.getByRole('button', { name: 'Mettre à jour' }).click();

    await expect(await store).toHaveURL(/\/sales\/site\//);
    await expect(page.getByRole('tab')).toHaveCount(0);
  });
});
