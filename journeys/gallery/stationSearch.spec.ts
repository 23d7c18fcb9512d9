import { expect, test } from './gallery';

test.beforeEach(({ page }) => page.goto('/?page=search'));

test('typing lists the matches under their agglomeration, and one is chosen by keyboard', async ({
  page,
}) => {
  const search = page.getByRole('textbox', { name: 'Gare d’arrivée' });
  await search.pressSequentially('saint etienne A');

  await expect(page.getByTestId('page').getByRole('button')).toHaveText([
    'Saint-Étienne (toutes gares)',
    'Saint-Étienne Aéroport',
  ]);
  await expect(search).toHaveAccessibleName(/ 2 /);
  for (const key of ['Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByRole('log')).toHaveText('Saint-Étienne Aéroport');

  await search.fill('Brést');
  await expect(page.getByRole('status')).toContainText('ZENTA');
  await search.fill('Oslo');
  await expect(page.getByRole('status')).toContainText('Aucune');
  await search.clear();
  await expect(page.getByRole('heading', { name: 'Recherches récentes' })).toBeVisible();
});

test('before anything is typed, each shortcut leads to its own choice', async ({ page }) => {
  for (const [name, chosen] of [
    [/^Lille Centre/, 'Lille Centre'],
    [/^N.importe où/, 'anywhere'],
    [/Paris – Nîmes/, 'Paris – Nîmes'],
  ] as const) {
    await page.getByRole('button', { name }).tap();
    await expect(page.getByRole('log')).toHaveText(chosen);
  }

  await page.getByRole('button', { name: 'Autour de moi' }).tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: 'Autour de moi' }).tap();
  await expect(page.getByRole('button', { name: /1 sur 2.*Évry Centre.*3 km/ })).toBeVisible();
});
