import type { Page } from '@playwright/test';
import { presetPhone } from '../fixtures';
import { expect, test } from './gallery';

async function open(page: Page, name: string) {
  await page.goto('/?page=modals');
  await page.getByRole('button', { name }).press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  return dialog;
}

test('the focus enters a modal, stays in it, and returns to what opened it', async ({ page }) => {
  const dialog = await open(page, 'With icons');

  for (const [key, name] of [
    ['Tab', 'Fermer'],
    ['Tab', "J'ai compris"],
    ['Tab', 'En savoir plus'],
    ['Tab', 'Fermer'],
    ['Shift+Tab', 'En savoir plus'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(dialog.locator(':focus')).toHaveAccessibleName(name);
  }

  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('button', { name: 'With icons' })).toBeFocused();
});

test('a screen reader begins at the title, and the cross closes', async ({ page }) => {
  await presetPhone(page, { screenReader: true });
  const dialog = await open(page, 'Full screen');

  await expect(dialog.getByRole('heading', { name: 'Gare de départ' })).toBeFocused();
  await dialog.getByRole('button', { name: 'Fermer' }).last().tap();
  await expect(dialog).toBeHidden();
});

test('a modal that may not be closed can only be left by its own button', async ({ page }) => {
  const dialog = await open(page, 'Not to be closed');
  await expect(dialog.getByRole('button')).toHaveCount(1);

  // The page that it opens can be closed, without closing the modal.
  await dialog.getByRole('link').click();
  await expect(dialog).toHaveAccessibleName('WebViewModal');
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveAccessibleName('Mettre à jour');

  await page.keyboard.press('Escape');
  await dialog.getByRole('button', { name: "J'ai compris" }).click();
  await expect(page.getByRole('button', { name: 'With icons' })).toBeVisible();
});

test('a long card says that more lies below, until it has been scrolled', async ({ page }) => {
  const dialog = await open(page, 'With a long text');
  const hint = dialog.getByTestId('more-below');
  await expect(hint).toBeAttached();

  await dialog.getByRole('link').scrollIntoViewIfNeeded();
  await expect(hint).not.toBeAttached();
  await expect(dialog.getByRole('link')).toBeInViewport();
});

test('a list of choices over a modal traps the focus', async ({ page }) => {
  await open(page, 'With a choice');
  const select = page.getByRole('combobox');
  const lastChoice = page.getByRole('button', { name: 'À l’étage' });

  await select.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Étage' })).toBeVisible();
  await page.getByRole('button', { name: 'En bas' }).press('Tab');
  await expect(lastChoice).toBeFocused();

  await page.keyboard.press('Escape');
  await expect(lastChoice).toBeHidden();
  await expect(select).toBeFocused();
});
