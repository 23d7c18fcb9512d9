import { expect, test } from './gallery';

test('a form is filled and sent by keyboard alone, and then resets', async ({ page }) => {
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await page.goto('/?page=form');
  await expect(page.getByRole('textbox', { name: /^Téléphone/ })).toBeVisible();

  await page.getByRole('radio', { name: 'Madame' }).press('ArrowRight');
  for (const text of [' Léon ', 'dupré', '14071989']) {
    await press('Tab');
    await page.keyboard.type(text);
  }
  await press('Tab', 'Tab', 'Tab', 'Enter');
  await page.getByRole('button', { name: 'En bas' }).press('Enter');
  await expect(page.getByRole('combobox')).toBeFocused();
  await press('Tab', 'Tab', 'Tab', 'Space', 'Shift+Tab', 'Shift+Tab', 'Enter');

  expect(JSON.parse(await page.getByRole('log').innerText())).toEqual({
    gender: 'M',
    name: { first: 'Léon', last: 'DUPRÉ' },
    birthdate: '14/07/1989',
    phone: '',
    floor: 0,
    accepts: true,
  });
  await expect(page.getByRole('textbox', { name: 'Prénom' })).toHaveValue('');
});

test('an invalid form shows its errors, and scrolls to the first', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 420 });
  await page.goto('/?page=form');
  const firstName = page.getByRole('textbox', { name: 'Prénom' });
  await page.getByRole('radio', { name: 'Madame' }).tap();
  await page.evaluate(() => window.phone.set({ screenReader: true }));

  await page.getByRole('button', { name: 'Valider' }).click();

  await expect(firstName).toBeInViewport();
  await expect(firstName).toBeFocused();
  await expect(firstName).toHaveAccessibleName(/Champ obligatoire/);
  await expect(firstName).toHaveAttribute('aria-invalid', 'true');
  await page.keyboard.type('Ana');
  await expect(firstName).not.toHaveAttribute('aria-invalid');
});

test('an invalid form moves the focus to its first error', async ({ page }) => {
  await page.goto('/?page=form');
  await page.getByRole('radio', { name: 'Madame' }).press('Space');

  await page.getByRole('button', { name: 'Valider' }).press('Enter');

  await expect(page.getByRole('textbox', { name: 'Prénom' })).toBeFocused();
});
