import type { Page } from '@playwright/test';
import { booking, customer, expect, firstButton, openScene, presetPhone, test } from './fixtures';
import { leftToPay, onBackEnd, step } from './steps/change';
import { acceptTermsAndGoOn, payByCard } from './steps/checkout';
import { addOption, confirmOptions } from './steps/funnel';

test.slow();

const confirmed = (page: Page) => step(page, 'Votre réservation est confirmée !');

async function cartWithBag(page: Page, bookingNumber: string, scene = {}) {
  await openScene(page, {
    ...scene,
    booking: booking(bookingNumber),
    open: ['AfterSales', { screen: 'Booking' }],
  });
  const before = await onBackEnd(page);
  await firstButton(page, 'Ajouter des options').click();
  await addOption(page, 'Bagage supplémentaire');
  await confirmOptions(page);
  expect(await leftToPay(page)).toBe(5);
  return before;
}

async function expectBagPaid(page: Page, priceBefore: number) {
  await expect(confirmed(page)).toBeVisible();
  const { price, expiryTimestamp, totalPriceToBePaid } = await onBackEnd(page);
  expect([price, expiryTimestamp, totalPriceToBePaid]).toEqual([priceBefore + 5, undefined, 0]);
}

test('a change is paid by Apple Pay', async ({ page }) => {
  await presetPhone(page, { platform: 'ios' });
  const { price } = await cartWithBag(page, 'ONEWAY');
  const sheet = page.getByRole('dialog', { name: 'Apple Pay' });

  await page.getByRole('checkbox', { name: /^J'ai lu/ }).click({ position: { x: 12, y: 12 } });
  await firstButton(page, 'Apple Pay').click();
  await expect(sheet).toContainText('5.00 EUR');
  await sheet.getByRole('button', { name: 'Pay' }).click();

  await expectBagPaid(page, price);
});

test('a change is paid by a saved card', async ({ page }) => {
  const { price } = await cartWithBag(page, 'RETURN', { customer: customer() });

  await acceptTermsAndGoOn(page);
  await page.getByRole('textbox', { name: 'Cryptogramme' }).fill('737');
  await page.getByRole('button', { name: 'Payer', exact: true }).click();

  await expectBagPaid(page, price);
});

test('a change is paid by a voucher that is worth more', async ({ page }) => {
  const { price } = await cartWithBag(page, 'ONEWAY');

  await page.getByRole('textbox', { name: /^Bon d'achat/ }).fill('AVOIR10');
  await firstButton(page, 'Utiliser').click();
  await expect.poll(() => leftToPay(page)).toBe(0);
  await page.getByRole('checkbox', { name: /^J'ai lu/ }).click({ position: { x: 12, y: 12 } });
  await page.getByRole('button', { name: 'Continuer', exact: true }).click();

  await expectBagPaid(page, price);
});

test('a payment that the bank leaves pending is not shown as confirmed', async ({ page }) => {
  await cartWithBag(page, 'ONEWAY');

  await acceptTermsAndGoOn(page);
  await payByCard(page, '4999990000002227');
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /attente/ })
    .click();

  await expect(page.getByTestId('myBookings')).toBeVisible();
  await expect(confirmed(page)).toBeHidden();
  expect(await onBackEnd(page)).toMatchObject({ paymentPending: true });
});
