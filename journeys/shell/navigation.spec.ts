import type { Page } from '@playwright/test';
import { home, openScene, presetPhone, tab } from '../fixtures';
import { expect, test } from '../gallery/gallery';
import { BACK } from './back';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('a modal takes the focus from the screen below, and gives it back', async ({ page }) => {
  await presetPhone(page, { screenReader: true });
  await openScene(page, { sale: { until: 'Payment' } });
  await expect(title(page, 'Paiement')).toBeFocused();

  await page.evaluate(() => app.modals.navigate('ErrorModal', { cause: 'server' }));
  await expect(page.getByRole('dialog').getByRole('heading')).toBeFocused();
  await expect(title(page, 'Paiement sécurisé')).toBeHidden();
  await expect(page.getByText('Paiement sécurisé')).toBeInViewport();

  await page.getByTestId('refresh-button').click();
  await expect(title(page, 'Paiement')).toBeFocused();
});

for (const [way, back] of Object.entries(BACK)) {
  test.describe(`by ${way}`, () => {
    test('back passes each open screen once, one for each direction', async ({ page }) => {
      await openScene(page, {});
      await tab(page, 'Plus').click();
      for (const step of [
        () => app.sales.navigate('SearchResults', { direction: 'outbound' }),
        () => app.sales.navigate('SearchResults', { direction: 'inbound' }),
        () => app.sales.navigate('Notifications'),
        () => app.modals.navigate('ErrorModal', { cause: 'server' }),
        () => app.sales.navigate('SearchResults', { direction: 'inbound' }),
        () => app.modals.navigate('ErrorModal', { cause: 'server' }),
        () => app.modals.navigate('ErrorModal', { cause: 'server' }),
      ])
        await page.evaluate(step);

      for (const shown of ['Une erreur est survenue...', 'Trajet retour', 'Trajet aller']) {
        await expect(title(page, shown)).toBeVisible();
        await back(page);
      }
      await expect(tab(page, 'Plus')).toHaveAttribute('aria-selected', 'true');
      await back(page);
      await expect(home(page)).toBeVisible();
      await expect(page).toHaveURL('/');
    });

    test('back leaves neither a confirmation nor a modal without a cross', async ({ page }) => {
      await openScene(page, { sale: { until: 'BookingConfirmation' } });
      await expect(title(page, 'Confirmation')).toBeVisible();
      await back(page);

      await page.evaluate(() =>
        app.modals.navigate('ErrorModal', {
          cause: 'server',
          onClose: () => Object.assign(window, { hasClosed: true }),
        }),
      );
      await expect(page.getByRole('dialog')).toBeVisible();
      await back(page);
      await page.getByTestId('close-button').click();

      await expect(title(page, 'Confirmation')).toBeVisible();
      expect(await page.evaluate('window.hasClosed')).toBe(true);
    });

    for (const [params, next] of [
      [{ fromInviteToConnect: true }, 'Coordonnées'],
      [{}, 'Confirmation'],
    ] as const)
      test(`back from the login goes on to ${next}`, async ({ page }) => {
        await openScene(page, { sale: { until: 'ContactForm' } });
        await page.evaluate(given => app.sales.navigate('Login', given), params);
        await expect(page.getByRole('textbox', { name: /^Mot de passe/ })).toBeVisible();

        await back(page);

        await expect(title(page, next)).toBeVisible();
      });
  });
}

test('neither back nor forward leads into a funnel that was left', async ({ page }) => {
  await page.goto('/standin/');
  await openScene(page, {});
  await page.evaluate(() => app.sales.navigate('SearchResults', { direction: 'outbound' }));
  await page.evaluate(() => app.sales.navigate('Payment'));
  await page.evaluate(() => app.modals.navigate('CancelSaleModal'));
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
  await openScene(page, {});
  await page.evaluate(() => app.sales.navigate('InternalError', { isAfterSale: false }));
  await page.getByRole('button', { name: "Retour à l'accueil" }).click();

  await expect(home(page)).toBeVisible();
  // Loads the lists again.
  await page.evaluate(() => app.dispatch(app.Store.Locale.actions.setLocale('en-GB')));
  await expect
    .poll(() => page.evaluate(() => app.select(app.Store.Stations.selectors.statusSelector)))
    .toBe('success');
  const paths = ((await standIn('log')) as { path: string }[]).map(({ path }) => path);
  expect(paths.filter(path => path === '/Token/login')).toHaveLength(2);
  expect(paths.filter(path => path === '/Data/MobileVersion')).toHaveLength(1);
});
