import type { Page } from '@playwright/test';
import { expect, specimen, test } from './gallery';

const field = (page: Page, label: string) => page.getByLabel(new RegExp(`^${label} ,`));
const stored = (page: Page) => specimen(page, 'InputText, masked').getByRole('log');

test.beforeEach(({ page }) => page.goto('/?page=inputs'));

test('masks show their separators, and store only those of a date', async ({ page }) => {
  for (const [label, typed, shown, value] of [
    ['Date de naissance', '14x0719891', '14/07/1989', '14/07/1989'],
    ['Numéro de carte', '4970100000000014', '4970 1000 0000 0014', '4970100000000014'],
    ['Expiration', '09/31', '09/31', '09/31'],
  ] as const) {
    await field(page, label).pressSequentially(typed);
    await expect(field(page, label)).toHaveValue(shown);
    await expect(stored(page)).toHaveText(value);
  }

  for (let presses = 0; presses < 4; presses++) await page.keyboard.press('Backspace');
  await expect(field(page, 'Expiration')).toHaveValue('0');
});

test('the caret stays where one types in the middle of a formatted text', async ({ page }) => {
  for (const [label, before, typed, after] of [
    ['Numéro de carte', '49701000', '5x67', '4975 6701 000'],
    ['Référence', 'ABCD', 'xy', 'ABCXYD'],
  ] as const) {
    await field(page, label).fill(before);
    for (const key of ['Home', 'ArrowRight', 'ArrowRight', 'ArrowRight'])
      await page.keyboard.press(key);
    await page.keyboard.type(typed);
    await expect(field(page, label)).toHaveValue(after);
  }
});

test('a phone number begins with the dial code of the chosen country', async ({ page }) => {
  const phone = field(page, 'Téléphone');
  await phone.click();
  await page.keyboard.type('0612345678');
  await expect(phone).toHaveValue('+33 6 12 34 56 78');
  await expect(stored(page)).toHaveText('+33612345678');

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await page.getByPlaceholder('Saisissez le nom du pays').fill('belg');
  await page.getByRole('button', { name: 'Belgique +32' }).tap();
  await expect(page.getByRole('button', { name: /pays.*Belgique/ })).toBeFocused();
  await expect(phone).toHaveValue('');

  await page.keyboard.press('Tab');
  await page.keyboard.press('End');
  await page.keyboard.type('470123456');
  await expect(stored(page)).toHaveText('+32470123456');
});

test('a clickable field is one button, for finger and keyboard', async ({ page }) => {
  const fields = specimen(page, 'InputText, clickable');
  await expect(fields.getByRole('textbox')).toHaveCount(0);
  await expect(fields.getByRole('button', { name: /^Retour/ })).toBeDisabled();

  await fields.getByRole('button', { name: 'Départ , Paris Sud' }).tap();
  await expect(fields.getByRole('log')).toHaveText('Départ');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(fields.getByRole('log')).toHaveText('Arrivée');
});

test('a password lists its rules while it is typed, and shows on demand', async ({ page }) => {
  const password = field(page, 'Nouveau mot de passe');
  const rule = page.getByText('Une majuscule');
  await password.fill('Secret');
  await expect(password).toHaveAttribute('type', 'password');
  await expect(rule).toBeVisible();
  await expect(password).toHaveAccessibleName(/majuscule , valide , Un chiffre , (non |in)valide/);

  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(password).toHaveAttribute('type', 'text');
  await expect(rule).toBeHidden();
});

test('a click below the rules of a password arrives, although they fold away', async ({ page }) => {
  const passwords = specimen(page, 'InputPassword');
  const rule = passwords.getByText('Un chiffre');
  await passwords.locator('input').first().click();
  await expect(rule).toBeVisible();

  await passwords.getByRole('button', { name: 'Afficher' }).last().click({ delay: 100 });

  await expect(passwords.getByRole('button', { name: 'Masquer' })).toBeVisible();
  await expect(rule).toBeHidden();
});
