import type { Page } from '@playwright/test';
import { home, openScene, presetPhone, tab } from '../fixtures';
import { expect, test } from '../gallery/gallery';
import { BACK, openSteeredApp } from './steeredApp';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('a modal takes the focus from the screen below, and gives it back', async ({ page }) => {
  await presetPhone(page, { screenReader: true });
  await openScene(page, { sale: { until: 'Payment' } });
  await expect(title(page, 'Paiement')).toBeFocused();

  await page.evaluate(() => app.modals.navigate('ErrorModal'));
  await expect(page.getByRole('dialog').getByRole('heading')).toBeFocused();
  await expect(title(page, 'Paiement sécurisé')).toBeHidden();
  await expect(page.getByText('Paiement sécurisé')).toBeInViewport();

  await page.getByTestId('refresh-button').click();
  await expect(title(page, 'Paiement')).toBeFocused();
});

for (const [way, back] of Object.entries(BACK)) {
  test.describe(`by ${way}`, () => {
    test('back passes each open screen once, one for each direction', async ({ page }) => {
      const steer = await openSteeredApp(page);
      await tab(page, 'Plus').click();
      for (const step of [
        `sales.navigate('SearchResults', { direction: 'outbound' })`,
        `sales.navigate('SearchResults', { direction: 'inbound' })`,
        `sales.navigate('Notifications')`,
        `modals.navigate('ErrorModal')`,
        `sales.navigate('SearchResults', { direction: 'inbound' })`,
        `modals.navigate('ErrorModal')`,
        `modals.navigate('ErrorModal')`,
      ])
        await steer(step);

      for (const shown of [
        'Une erreur est survenue...',
        'Trajet retour',
        'Trajet aller',
        'MoreView',
      ]) {
        await expect(title(page, shown)).toBeVisible();
        await back(page);
      }
      await expect(home(page)).toBeVisible();
      await expect(page).toHaveURL('/');
    });

    test('back leaves neither a confirmation nor a modal without a cross', async ({ page }) => {
      const steer = await openSteeredApp(page);
      await steer(`await app.setScene({ sale: { until: 'BookingConfirmation' } })`);
      await expect(title(page, 'Confirmation')).toBeVisible();
      await back(page);

      await steer(`modals.navigate('ErrorModal', { onClose: () => (window.hasClosed = true) })`);
      await expect(page.getByRole('dialog')).toBeVisible();
      await back(page);
      await page.getByTestId('close-button').click();

      await expect(title(page, 'Confirmation')).toBeVisible();
      expect(await page.evaluate('window.hasClosed')).toBe(true);
    });

    for (const [params, next] of [
      ['{ fromInviteToConnect: true }', 'Coordonnées'],
      ['{}', 'Confirmation'],
    ] as const)
      test(`back from the log-in goes on to ${next}`, async ({ page }) => {
        const steer = await openSteeredApp(page);
        await steer(`await app.setScene({ sale: { until: 'ContactForm' } })`);
        await steer(`sales.navigate('Login', ${params})`);
        await expect(page.getByRole('textbox', { name: /^Mot de passe/ })).toBeVisible();

        await back(page);

        await expect(title(page, next)).toBeVisible();
      });
  });
}

test('neither back nor forward leads into a funnel that was left', async ({ page }) => {
  await page.goto('/standin/');
  const steer = await openSteeredApp(page);
  await steer(`sales.navigate('SearchResults', { direction: 'outbound' })`);
  await steer(`sales.navigate('Payment')`);
  await steer(`modals.navigate('CancelSaleModal')`);
  await expect(home(page)).toBeVisible();

  await page.evaluate(() => {
    window.phone.fire('back');
    history.forward();
  });
  await expect(home(page)).toBeVisible();

  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('/standin/');
});

test('the page of a server error leads home, with a new token', async ({ page, standIn }) => {
  const steer = await openSteeredApp(page);
  await steer(`sales.navigate('InternalError', { isAfterSale: false })`);
  await page.getByRole('button', { name: "Retour à l'accueil" }).click();

  await expect(home(page)).toBeVisible();
  await expect
    .poll(() => steer(`return select(Store.Stations.selectors.statusSelector)`))
    .toBe('success');
  const paths = ((await standIn('log')) as { path: string }[]).map(({ path }) => path);
  expect(paths.filter(path => path === '/Token/login')).toHaveLength(2);
  expect(paths.filter(path => path === '/Data/MobileVersion')).toHaveLength(1);
});
