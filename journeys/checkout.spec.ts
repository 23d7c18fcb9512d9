import type { Page } from '@playwright/test';
import type { Scene } from '../app/src/steering/scene';
import { customer, exactButton, expect, openScene, presetPhone, test } from './fixtures';
import { expectOnePurchase } from './steps/checkout';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const confirmed = (page: Page) => page.getByRole('heading', { name: 'Your booking is confirmed!' });
const bank = (page: Page) => page.frameLocator('iframe');

/** The package "PLUS" includes luggage, so none is suggested. */
const openCart = (page: Page, { sale, ...scene }: Partial<Omit<Scene, 'sale'> & Sale> = {}) =>
  openScene(page, {
    locale: 'en-GB',
    sale: { until: 'CartSummary', family: 'PLUS', ...sale },
    ...scene,
  });
type Sale = { sale: Partial<Scene['sale']> };

const acceptTerms = (page: Page) =>
  page.getByRole('checkbox', { name: /^I have read/ }).click({ position: { x: 12, y: 12 } });

async function goToCardForm(page: Page) {
  await acceptTerms(page);
  await exactButton(page, 'Pay by card').click();
  await expect(page.getByRole('heading', { name: 'Secure payment' })).toBeVisible();
}

/** By the keyboard alone, and faster than the card's brands are looked up. */
async function payWith(page: Page, cardNumber: string) {
  await field(page, 'Card number').fill(cardNumber);
  await page.keyboard.press('Enter');
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type('1239');
  await page.keyboard.press('Enter');
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type('737');
  await page.keyboard.press('Enter');
}

const eurosIn = (text: string | null) =>
  Number(/[\d,.]+(?=\D*$)/.exec(text ?? '')?.[0].replace(',', '.'));

async function cartTotal(page: Page) {
  return eurosIn(await page.getByText('Total', { exact: true }).locator('..').textContent());
}

const amountPaid = async (page: Page) =>
  eurosIn(await page.getByRole('heading', { name: /^Total paid/ }).textContent());

test('a family pays a return with a voucher, through 3-D Secure', async ({ page, standIn }) => {
  await openCart(page, {
    sale: { inboundInDays: 20, passengers: [{ type: 'A' }, { type: 'A' }, { type: 'C' }] },
  });
  const price = await cartTotal(page);
  await field(page, 'Voucher or promo code').fill('AVOIR10');
  await exactButton(page, 'Apply').click();
  await expect.poll(() => cartTotal(page)).toBe(price - 10);
  await goToCardForm(page);

  // The page is closed once, and this card's bank asks twice.
  await payWith(page, '4999990000006665');
  await expect(bank(page).getByRole('button').first()).toBeVisible();
  await page.getByTestId('close-button').click();
  await exactButton(page, 'Pay').click();
  expect(eurosIn(await bank(page).getByText('·').textContent())).toBe(price - 10);
  await bank(page)
    .getByRole('button', { name: /^Accept/ })
    .click();
  await expect(bank(page).getByRole('heading', { name: /last check|dernière/ })).toBeVisible();
  await bank(page)
    .getByRole('button', { name: /^Accept/ })
    .click();

  await expect(confirmed(page)).toBeVisible();
  await expectOnePurchase(page, standIn, { paid: price, voucher: 10 });
  expect(await amountPaid(page)).toBe(price - 10);

  await exactButton(page, 'Add to my calendar').click();
  await exactButton(page, 'Save').click();
  await expect(page.getByRole('dialog', { name: 'New event' })).toContainText(
    /Marseille.* - Paris/,
  );
});

test('a customer pays with a saved card', async ({ page, standIn }) => {
  await openCart(page, { customer: customer() });
  const price = await cartTotal(page);
  await goToCardForm(page);
  await expect(field(page, 'Card number')).toHaveValue('•••• •••• •••• 1112');

  await page.getByRole('combobox', { name: 'Your card' }).click();
  await page.getByRole('dialog').getByText('Carte pro').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await exactButton(page, 'Pay').click();
  await expect(field(page, 'Security code')).toBeFocused();
  await page.keyboard.type('737');
  await exactButton(page, 'Pay').click();
  await bank(page)
    .getByRole('button', { name: /^Accept/ })
    .click();

  await expect(confirmed(page)).toBeVisible();
  await expectOnePurchase(page, standIn, { paid: price });
});

test('a start that hangs, one that fails and a refused card are followed by a good one', async ({
  page,
  standIn,
}) => {
  await openCart(page);
  const price = await cartTotal(page);
  await goToCardForm(page);

  await exactButton(page, 'Legal notice').click();
  await expect(page.getByRole('dialog')).toContainText('your payment details');
  await exactButton(page, 'OK').click();

  await standIn('faults', { match: { path: '*/app/init' }, play: 'silence' });
  await Promise.all([page.waitForRequest(/app\/init/), payWith(page, '4999990000003332')]);
  await page.goBack();
  await goToCardForm(page);

  await standIn('faults', { match: { path: '*/app/init' }, play: 'status', status: 500 });
  await payWith(page, '4999990000003332');
  await expect(page.getByRole('dialog')).toContainText('a problem while paying');
  await exactButton(page, 'Close').click();
  await exactButton(page, 'Pay').click();
  await expect(page.getByRole('alert')).toContainText('Your payment could not be processed');
  await expect(page.getByRole('alert')).toBeInViewport();
  expect(await standIn('mails')).toEqual([]);
  await payWith(page, '5555990000001115');

  await expect(confirmed(page)).toBeVisible();
  await expectOnePurchase(page, standIn, { paid: price });
  expect(await amountPaid(page)).toBe(price);
});

test('a payment whose response is lost is made once, and leads to its ticket', async ({
  page,
  standIn,
}) => {
  await openCart(page);
  const price = await cartTotal(page);
  await goToCardForm(page);
  await payWith(page, '4999990000005550');

  await expect(confirmed(page)).toBeVisible();
  await expectOnePurchase(page, standIn, { paid: price });
  await exactButton(page, 'Access your tickets').click();
  await expect(
    page.getByText('Ada Morel', { exact: true }).filter({ visible: true }),
  ).toBeVisible();
});

test('Apple Pay is dismissed, then refused, then pays', async ({ page, standIn }) => {
  await presetPhone(page, { platform: 'ios' });
  await openCart(page);
  const price = await cartTotal(page);
  const sheet = page.getByRole('dialog', { name: 'Apple Pay' });
  const payBy = async (network: string) => {
    await exactButton(page, 'Apple Pay').click();
    await sheet.getByLabel('Card').selectOption(network);
    await sheet.getByRole('button', { name: 'Pay' }).click();
  };

  await exactButton(page, 'Apple Pay').click();
  await expect(page.getByText('You must accept the conditions of sale')).toBeVisible();
  await acceptTerms(page);
  await exactButton(page, 'Apple Pay').dblclick();
  await expect(sheet).toContainText(`${price.toFixed(2)} EUR`);
  await sheet.getByRole('button', { name: 'Close' }).click();

  await payBy('MASTERCARD');
  await expect(page.getByRole('dialog', { name: 'Your payment failed' })).toBeVisible();
  await exactButton(page, 'OK').click();
  await payBy('VISA');

  await expect(confirmed(page)).toBeVisible();
  await expectOnePurchase(page, standIn, { paid: price });
  expect(await amountPaid(page)).toBe(price);
  expect(JSON.stringify(await standIn('log'))).toMatch(/optin.*makeApplePayment/i);
});
