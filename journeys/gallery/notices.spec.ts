import { expect, specimen, test } from './gallery';

test('a toast slides in, and out again by its cross', async ({ page }) => {
  await page.goto('/?page=notices');
  const title = page.getByText('Vos places ont changé', { exact: true });
  await expect(title).not.toBeInViewport();

  await page.getByRole('button', { name: 'Show the toast' }).click();
  await expect(title).toBeInViewport();
  await page.getByRole('button', { name: 'Fermer' }).press('Enter');
  await expect(title).not.toBeInViewport();
});

test('a tooltip closes by its tab, by its bubble, and when typing begins', async ({ page }) => {
  await page.goto('/?page=notices');
  const form = specimen(page, 'Tooltip');
  const message = form.getByText('Il sera vérifié à bord.');

  for (const way of [
    form.getByRole('button', { name: 'Fermer' }),
    message,
    form.getByRole('textbox'),
  ]) {
    await form.getByRole('button', { name: 'Show the tooltip' }).click();
    await expect(message).toBeVisible();
    await way.click();
    await expect(message).toBeHidden();
  }
});

test('a row is a button only when it does something, and announces which choice is selected', async ({
  page,
}) => {
  await page.goto('/?page=lists');
  const rows = specimen(page, 'ItemList');
  await expect(rows.getByRole('button')).toHaveCount(3);

  await rows.getByRole('button', { name: "Plus d'informations" }).tap();
  await expect(rows.getByRole('log')).toHaveText('information pressed');

  await page.getByRole('button', { name: 'Carte militaire' }).press('Space');
  await expect(page.getByRole('button', { pressed: true })).toHaveText('Carte militaire');
});
