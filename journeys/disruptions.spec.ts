import type { Page } from '@playwright/test';
import { booking, expect, firstButton, openApp, openScene, tab, test } from './fixtures';
import { scan } from './scan';
import { onBackEnd, settleChange, step } from './steps/change';

const ticketCode = (page: Page) => page.getByRole('img', { name: /Code du billet/ });

const openPageOf = (page: Page, number: string) =>
  openScene(page, { booking: booking(number), open: ['AfterSales', { screen: 'Booking' }] });

async function chooseToulouse(page: Page) {
  await firstButton(page, /^Confirmer le voyage/).click();
  await firstButton(page, /Nouvelle gare d'arrivée/).click();
  await firstButton(page, /^Toulouse/).click();
  await firstButton(page, 'Confirmer cette gare').click();
  await expect(step(page, 'Modification - Panier')).toBeVisible();
}

/** Restarts the app and opens the one booking stored on the device. */
async function reopenFromList(page: Page, destination: string) {
  await openApp(page);
  await tab(page, 'Mes billets').click();
  await firstButton(page, new RegExp(destination)).click();
}

test('a change of station shows everywhere, also without a network', async ({ page }) => {
  await openPageOf(page, 'NOSTOP');
  await firstButton(page, 'Accéder à vos billets').click();
  const oldTicket = await scan(ticketCode(page));
  await firstButton(page, 'Revenir à ma réservation').click();

  await chooseToulouse(page);
  expect(await settleChange(page)).toBe(0);
  const { outbound, expiryTimestamp } = await onBackEnd(page);
  expect([outbound.arrivalStation.name, expiryTimestamp]).toEqual(['Toulouse', undefined]);

  await page.route(/\/(AfterSale|Token|Data)\//i, request => request.abort());
  await firstButton(page, /^Votre numéro de réservation/).click();
  await expect(step(page, 'Réservation n° NOSTOP')).toBeVisible();
  await expect(firstButton(page, /^Confirmer le voyage/)).toBeHidden();

  await reopenFromList(page, 'Toulouse');
  await firstButton(page, 'Accéder à vos billets').click();
  const newTicket = await scan(ticketCode(page));
  expect(newTicket).toContain(outbound.arrivalStation.UICStationCode);
  expect(newTicket).not.toBe(oldTicket);
});

async function startStationChange(page: Page) {
  await openPageOf(page, 'NOSTOP');
  const before = await onBackEnd(page);
  await chooseToulouse(page);
  return before;
}

test('a change given up by the back key leaves the booking as it was', async ({ page }) => {
  const before = await startStationChange(page);
  const pressBack = () => page.evaluate(() => window.phone.fire('back'));

  await pressBack();
  await firstButton(page, 'Non, rester').click();
  await expect(step(page, 'Modification - Panier')).toBeVisible();
  await pressBack();
  await firstButton(page, 'Oui, quitter').click();

  await expect(firstButton(page, 'Confirmer le voyage Paris - Bordeaux')).toBeVisible();
  expect(await onBackEnd(page)).toEqual(before);
});

test('a change cut short by a restart leaves the booking as it was', async ({ page }) => {
  const before = await startStationChange(page);

  await reopenFromList(page, 'Bordeaux');

  await expect(firstButton(page, 'Confirmer le voyage Paris - Bordeaux')).toBeVisible();
  // The back end holds the unconfirmed change apart until it runs out.
  const firm = await page.evaluate(() =>
    app.request(app.Store.AfterSale.actions.fetchBooking, 'NOSTOP'),
  );
  expect(firm).toEqual(before);
});

test('one direction is cancelled, and only the other keeps its ticket', async ({ page }) => {
  await openPageOf(page, 'REFOUT');

  await firstButton(page, /^Annuler et me faire rembourser/).click();
  await page.getByRole('checkbox', { name: /Paris Sud - Marseille/ }).check();
  await firstButton(page, 'Continuer').click();
  await firstButton(page, 'Revenir à ma réservation').click();

  await expect(page.getByText('Ce trajet est annulé')).toBeVisible();
  await expect(firstButton(page, /^Annuler et me faire rembourser/)).toBeHidden();
  const { outbound, inbound } = await onBackEnd(page);
  expect([outbound.state, inbound?.state]).toEqual(['Cancelled', null]);

  await firstButton(page, 'Accéder à vos billets').click();
  await expect(page.getByRole('tab')).toHaveCount(2);
  await expect(ticketCode(page)).toBeHidden();
  await tab(page, 'retour').click();
  await expect(ticketCode(page)).toBeInViewport();
});
