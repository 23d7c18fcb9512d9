import type { Locator, Page } from '@playwright/test';
import { expect, home, openApp, tab, test } from '../fixtures';

const ORIGIN = 'https://next.zenta.example';

const LINKS = {
  SearchEngine: '/fr-FR/orientation/deep-link/?target=routes&origin=87990100&passengers[0][type]=A',
  ResetPassword: '/fr-FR/user-account/deep-link/change-password?e=a@example.test&securityCode=1',
  CheckMailVarnConnect: '/fr-FR/login?email=alice@example.test',
  VedereviroProposal: '/fr-FR/sale/vedereviro/match?matching_id=match-ok&token=t',
  Booking: '/fr-FR/after-sale/deep-link/booking?encryptedData=enc+ONEWAY',
  PreRefundDetails: '/fr-FR/after-sale/deep-link/refund/details?token=fees',
  Notification: '/fr-FR/more/deep-link/notification',
};

const MARKS: Record<string, (page: Page) => Locator> = {
  SearchEngine: home,
  ResetPassword: page => page.getByRole('textbox', { name: /^Mot de passe provisoire/ }),
  CheckMailVarnConnect: page => page.getByRole('textbox', { name: /^Adresse e-mail/ }),
  VedereviroProposal: page => page.getByRole('button', { name: 'Je la prends' }),
  Booking: page => page.getByRole('heading', { name: 'Réservation n° ONEWAY' }),
  PreRefundDetails: page => page.getByText('12,50€'),
  Notification: page => page.getByRole('checkbox', { name: /^Bons plans/ }),
};

const markOf = (page: Page, route: string) => MARKS[route]!(page);

const receive = (page: Page, link: string) =>
  page.evaluate(url => window.phone.fire('link', url), link);

for (const [route, path] of Object.entries(LINKS)) {
  test(`a link starts the app on ${route}, above the tabs`, async ({ page }) => {
    await openApp(page, path);
    await expect(markOf(page, route)).toBeVisible();
    await expect(page).toHaveURL('/');

    await page.evaluate(() => window.phone.fire('back'));
    // That page refuses to go back, and has its own way out.
    if (route === 'ResetPassword') await page.getByRole('button', { name: 'Annuler' }).click();
    await expect(tab(page, 'Accueil')).toBeVisible();
  });
}

test('links lead from one screen to the next while the app runs, and open none twice', async ({
  page,
}) => {
  await openApp(page);

  for (const [route, path] of [
    ...Object.entries(LINKS).reverse(),
    ['Booking', LINKS.Booking],
    ['Booking', LINKS.Booking],
  ] as const) {
    await receive(page, ORIGIN + path);
    await expect(markOf(page, route)).toBeVisible();
    await expect(page).toHaveURL('/');
  }

  await page.goBack();
  await expect(home(page)).toBeVisible();
});

test('a foreign or broken link opens nothing and breaks nothing', async ({ page }) => {
  await openApp(page, '/fr-FR/nowhere?token=secret');
  await expect(page).toHaveURL('/');

  for (const link of [
    `https://elsewhere.example${LINKS.Booking}`,
    `${ORIGIN}/%E0%A4%A/login/%`,
    `${ORIGIN}/`,
    '',
  ])
    await receive(page, link);

  await tab(page, 'Plus').click();
  await expect(page.getByRole('button', { name: 'Paramètres' })).toBeVisible();
});
