import type { Page } from '@playwright/test';
import {
  button,
  customer,
  expect,
  home,
  openApp,
  openScene,
  presetPhone,
  tab,
  test,
} from './fixtures';
import { START } from './moment';

const goBack = (page: Page) => page.evaluate(() => window.phone.fire('back'));

test('every row of the More tab leads somewhere', async ({ page }) => {
  const site = page.frameLocator('iframe');
  await openApp(page);
  await tab(page, 'Plus').click();

  await button(page, 'Aide et questions fréquentes').click();
  await expect(site.getByText('/faq?IN_MOBILE_APP=1')).toBeVisible();
  await site.getByRole('link', { name: /Accueil du site|Home page/ }).click();
  await expect(page.locator('iframe')).toHaveCount(0);

  await button(page, 'Informations légales').click();
  for (const row of ['Conditions générales de vente', 'Charte de confidentialité']) {
    await button(page, row).click();
    await expect(site.getByText('IN_MOBILE_APP=1')).toBeVisible();
    await goBack(page);
    await expect(page.locator('iframe')).toHaveCount(0);
  }
  await goBack(page);

  await button(page, 'Newsletter').click();
  await expect(site.getByText('/newsletter?IN_MOBILE_APP=1')).toBeVisible();
  await goBack(page);

  const outside = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Accessibilité' }).click();
  await expect(await outside).toHaveURL(/aide-accessibilite/);
  await (await outside).close();

  await button(page, 'Info trafic').click();
  await expect(button(page, /^Par gare/)).toBeVisible();
  await tab(page, 'Plus').click();
  await button(page, 'Mes réservations').click();
  await expect(tab(page, 'Mes billets')).toHaveAttribute('aria-selected', 'true');
});

test('the language and the notification wishes last over a restart', async ({ page }) => {
  const wish = (position: number) => page.getByRole('checkbox').nth(position);
  await presetPhone(page, { notifications: true });
  await openApp(page);
  await tab(page, 'Plus').click();
  await button(page, 'Paramètres').click();

  await button(page, 'Notifications').click();
  await expect(wish(0)).toBeChecked();
  await wish(0).click();
  await button(page, 'Enregistrer').click();

  await button(page, 'Langue').click();
  const storedLocale = () => page.evaluate(() => localStorage.getItem('persist:locale'));
  const before = await storedLocale();
  await button(page, 'English').click();
  await expect(page.getByRole('heading', { name: 'Language' })).toBeVisible();
  await expect.poll(storedLocale).not.toBe(before);

  await openApp(page);
  await expect(home(page)).toHaveText('Where are you off to?');
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'Notifications').click();
  await expect(wish(0)).not.toBeChecked();
  await expect(wish(1)).toBeChecked();
});

test('a message of the inbox leads to its booking', async ({ page }) => {
  const link =
    'https://next.zenta.example/fr-FR/after-sale/deep-link/booking?encryptedData=enc+ONEWAY';
  const message = {
    identifier: '1',
    body: 'Votre train part de la voie 3',
    date: START,
    isUnread: true,
    payload: { 'com.batch': { l: link } },
  };
  await presetPhone(page, { inbox: [message] });
  await openScene(page, { customer: customer() });

  await button(page, /1 .*notification/i).click();
  await page.getByRole('link', { name: message.body }).click();
  await expect(page.getByRole('heading', { name: 'Réservation n° ONEWAY' })).toBeVisible();
});
