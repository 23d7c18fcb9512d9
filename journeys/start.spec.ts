import { expect, tab, test } from './fixtures';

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
