// The steps of a change to a booking, in French, from its page to its confirmation.
import { expect, type Page } from '@playwright/test';
import { acceptTermsAndGoOn, payByCard } from './checkout';
import { choosePackage, confirmOptions } from './funnel';

const JOURNEYS = { outbound: 0, inbound: 1 };
const CARD_WITH_BANK_PAGE = '4999990000002227';

const eurosIn = (text: string) => Number(/[\d,.]+(?=\D*$)/.exec(text)?.[0].replace(',', '.'));

export const step = (page: Page, title: string) => page.getByRole('heading', { name: title });

/** The open booking as the back end has it, with its pending change if there is one. */
export async function onBackEnd(page: Page) {
  const record = await page.evaluate(() => {
    const { actions, selectors } = app.Store.AfterSale;
    const bookingNumber = app.select(selectors.bookingNumberSelector) ?? '';
    return app.request(actions.fetchBookingWithoutRevert, bookingNumber);
  });
  if (!record) throw new Error('The booking cannot be read');
  return record;
}

export async function startExchange(page: Page, ...directions: (keyof typeof JOURNEYS)[]) {
  await page.getByRole('button', { name: /^Changer de date/ }).click();
  for (const direction of directions)
    await page.getByRole('checkbox').nth(JOURNEYS[direction]).click();
  await page.getByRole('button', { name: 'Continuer' }).click();
}

/** Takes the cheapest train that can be chosen, and gives its time of departure: "10:18". */
export async function chooseCheapestTrain(page: Page) {
  const trains = page.getByRole('button', { name: /^élément/, disabled: false });
  await trains.first().waitFor();
  const texts = await trains.allInnerTexts();
  const prices = texts.map(text => eurosIn(/[\d,]+\s*€/.exec(text)?.[0] ?? '9999'));
  const cheapest = prices.indexOf(Math.min(...prices));

  await trains.nth(cheapest).click();
  return /\d\d:\d\d/.exec(texts[cheapest] ?? '')?.[0];
}

/** Takes the cheapest train in its simplest package. Returns what the booking must then match. */
export async function takeCheapestTrain(page: Page) {
  const departure = await chooseCheapestTrain(page);
  await choosePackage(page, 'Basique');
  await confirmOptions(page);
  return { departureStation: { departureTimestamp: expect.stringContaining(`T${departure}`) } };
}

/** What the cart says is left to pay, in euros. */
export const leftToPay = async (page: Page) =>
  eurosIn(await page.getByText('Reste à payer', { exact: true }).locator('..').innerText());

/** Pays what the cart shows, if anything. The bank's page must ask for that very amount. */
export async function settleChange(page: Page) {
  const shown = await leftToPay(page);

  if (shown === 0) {
    await page.getByRole('checkbox', { name: /^J'ai lu/ }).click({ position: { x: 12, y: 12 } });
    await page.getByRole('button', { name: 'Continuer', exact: true }).click();
  } else {
    await acceptTermsAndGoOn(page);
    await payByCard(page, CARD_WITH_BANK_PAGE);
    const bank = page.frameLocator('iframe');
    expect(eurosIn(await bank.getByText('·').innerText())).toBe(shown);
    await bank.getByRole('button', { name: /^Accepter/ }).click();
  }

  await expect(step(page, 'Votre réservation est confirmée !')).toBeVisible();
  return shown;
}
