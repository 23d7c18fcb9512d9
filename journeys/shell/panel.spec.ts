import type { Page } from '@playwright/test';
import { expect, tab, test } from '../fixtures';

async function openPanel(page: Page, part: string) {
  await page.getByRole('button', { name: 'Developer panel' }).click();
  const panel = page.getByRole('complementary', { name: 'Developer panel' });
  await panel.getByRole('button', { name: part }).click();
  return panel;
}

test.beforeEach(async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await expect(tab(page, 'Accueil')).toBeVisible();
});

test('the panel lists the calls as they come, newest first', async ({ page }) => {
  const panel = await openPanel(page, 'Calls');
  await panel.getByLabel('Filter').fill('crashReports');
  await expect(panel.getByRole('listitem').last()).toContainText('crashReports.start');

  await page.evaluate(() => window.phone.record('crashReports', 'setTag', '<b>last</b>'));
  await expect(panel.getByRole('listitem').first()).toContainText('"<b>last</b>"');

  await page.keyboard.press('Escape');
  await expect(panel).toBeHidden();
  await expect(page.getByRole('button', { name: 'Developer panel' })).toBeFocused();
});

test('a setting survives a reload, until all data is cleared', async ({ page }) => {
  const panel = await openPanel(page, 'Settings');
  await panel.getByLabel('Locale').fill('en-GB');
  await panel.getByRole('button', { name: 'Reload' }).click();
  await expect(tab(page, 'Home')).toBeVisible();

  await openPanel(page, 'Settings');
  await expect(panel.getByLabel('Locale')).toHaveValue('en-GB');
  await panel.getByRole('button', { name: 'Forget everything' }).click();
  await expect(tab(page, 'Accueil')).toBeVisible();
});

test('a link opens a screen above the tabs, and the back key leaves it', async ({ page }) => {
  const panel = await openPanel(page, 'Events');

  await panel.getByRole('button', { name: 'Open in the app' }).click();
  await expect(tab(page, 'Accueil')).toBeHidden();
  await panel.getByRole('button', { name: 'Back key' }).click();
  await expect(tab(page, 'Accueil')).toBeVisible();
});
