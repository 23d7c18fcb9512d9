// The steps from the seats to the confirmation, in French.
import { expect, type Page } from '@playwright/test';

export const freeSeats = (page: Page) =>
  page.getByRole('button', { name: /^\d+ - /, pressed: false, disabled: false });

export const skipSeats = (page: Page) =>
  page.getByRole('button', { name: 'Continuer sans choisir' }).click();

export const confirmSeats = (page: Page) => page.getByRole('button', { name: /^Valider/ }).click();

export const declineLuggage = (page: Page) =>
  page.getByRole('button', { name: 'Non merci' }).click();

/** The cart's total, in euros. */
export async function cartTotal(page: Page) {
  const line = await page.getByText('Total', { exact: true }).locator('..').innerText();
  return Number(/[\d,]+/.exec(line)?.[0].replace(',', '.'));
}

export async function acceptTermsAndGoOn(page: Page) {
  // The middle of the label is a link.
  await page.getByRole('checkbox', { name: /^J'ai lu/ }).click({ position: { x: 12, y: 12 } });
  await page.getByRole('button', { name: 'Payer par carte' }).click();
}

export async function payByCard(page: Page, cardNumber = '4999990000001112') {
  await page.getByRole('textbox', { name: 'Numéro de carte' }).fill(cardNumber);
  await page.getByRole('textbox', { name: "Date d'expiration" }).fill('12/39');
  await page.getByRole('textbox', { name: 'Cryptogramme' }).fill('737');
  await page.getByRole('button', { name: 'Payer', exact: true }).click();
}

export const confirmedNumber = async (page: Page) =>
  (await page.getByTestId('myBookings').innerText()).slice(-6);

/**
 * The back end has sent one mail, and has taken `paid` euros for the booking on the screen,
 * `voucher` of them by a voucher.
 */
export async function expectOnePurchase(
  page: Page,
  standIn: (control: string, body?: object) => Promise<unknown>,
  { paid, voucher }: { paid: number; voucher?: number },
) {
  const bookingNumber = await confirmedNumber(page);
  expect(await standIn('mails')).toMatchObject([
    { subject: expect.stringContaining(bookingNumber) },
  ]);
  expect(await standIn('takings', { bookingNumber })).toMatchObject({
    isFirm: true,
    paid,
    redeemed: voucher ? [{ amount: voucher }] : [],
  });
}

/** What has been reported so far, screen views and clicks aside. */
export const analyticsEvents = (page: Page) =>
  page.evaluate(() =>
    window.phone.calls
      .filter(({ service, call }) => service === 'firebaseAnalytics' && call === 'logEvent')
      .map(({ args }) => args as [name: string, fields: { value?: number }])
      .filter(([name]) => !/^(screen_view|click_ux)$/.test(name)),
  );
