import { expect, specimen, test } from './gallery';

test.beforeEach(({ page }) => page.goto('/?page=choices'));

test('a check box toggles by touch and space bar, but not by its link or its information button', async ({
  page,
}) => {
  const bike = page.getByRole('checkbox', { name: 'Un vélo' });
  const terms = page.getByRole('checkbox', { name: 'conditions' });
  const boxes = specimen(page, 'InputCheckbox');

  await bike.tap();
  await expect(bike).not.toBeChecked();
  await bike.press('Space');
  await boxes.getByRole('button', { name: 'Information' }).click();
  await expect(bike).toBeChecked();

  await boxes.getByText('conditions générales').click();
  await expect(boxes.getByRole('log')).toHaveText('conditions');
  await expect(terms).not.toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Compris' })).toBeDisabled();
});

test('a radio group is one tab stop, and the arrow keys choose', async ({ page }) => {
  const radio = (name: string) => page.getByRole('radio', { name });
  await radio('Civilité , Madame').press('Space');
  await expect(radio('Civilité , Madame')).toBeChecked();

  await page.keyboard.press('Tab');
  await expect(radio('Haut')).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowDown');
  await expect(radio('Bas')).toBeChecked();
  await expect(radio('Bas')).toBeFocused();

  await radio('Peu importe').tap();
  await expect(radio('Peu importe')).toBeChecked();
});

test('a select is searched and chosen by keyboard, and gives the focus back', async ({ page }) => {
  const select = page.getByRole('combobox', { name: 'Heure' });
  const sheet = page.getByRole('dialog', { name: 'Heure' });
  await select.press('Space');
  await expect(sheet).toBeVisible();

  await page.keyboard.press('Tab');
  await page.keyboard.type('5');
  await expect(sheet.getByRole('button')).toHaveText(['5h', '15h', 'Annuler']);
  await sheet.getByRole('button', { name: '15h' }).press('Enter');

  await expect(select).toHaveAccessibleName(/^Heure , 15h/);
  await expect(select).toBeFocused();
});

test('a select closes without a choice in four ways', async ({ page }) => {
  const select = page.getByRole('combobox', { name: 'Heure' });
  const sheet = page.getByRole('dialog', { name: 'Heure' });

  for (const close of [
    () => page.keyboard.press('Escape'),
    () => sheet.getByRole('button', { name: 'Annuler' }).click(),
    () => page.touchscreen.tap(100, 20),
    () => page.evaluate(() => window.phone.fire('back')),
  ]) {
    await select.tap();
    await expect(sheet).toBeVisible();
    await close();
    await expect(page.getByPlaceholder('Rechercher')).toBeHidden();
  }
  await expect(select).toHaveAccessibleName(/^Heure , Choisir/);
});

test('the warning of a select opens and closes', async ({ page }) => {
  const selects = specimen(page, 'InputSelect');
  await selects.getByRole('button', { name: 'Information' }).press('Enter');
  await expect(selects.getByRole('alert')).toContainText('trains de nuit');

  await selects.getByRole('button', { name: 'Fermer' }).click();
  await expect(selects.getByRole('alert')).toBeHidden();
});

test('a stepper counts by its buttons and by the arrow keys, and announces its limit', async ({
  page,
}) => {
  const adults = page.getByRole('spinbutton', { name: 'adultes' });
  await adults.getByRole('button', { name: 'Ajouter' }).tap();
  await adults.press('ArrowUp');
  await expect(adults).toHaveAttribute('aria-valuenow', '3');
  await expect(page.locator('[aria-live=polite]', { hasText: 'Trois adultes' })).toBeAttached();

  for (let presses = 0; presses < 4; presses++) await page.keyboard.press('ArrowDown');
  await expect(adults).toHaveAttribute('aria-valuenow', '0');
});

test('a switch toggles by touch and space bar', async ({ page }) => {
  const card = page.getByRole('switch', { name: 'Carte militaire' });
  await card.tap();
  await expect(card).toBeChecked();
  await card.press('Space');
  await expect(card).not.toBeChecked();
});
