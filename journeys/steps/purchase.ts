import { expect, type Page } from '@playwright/test';
import { acceptTermsAndGoOn, cartTotal, declineLuggage, payByCard, skipSeats } from './checkout';
import {
  buyerTravels,
  choosePackage,
  confirmContacts,
  confirmOptions,
  fillInBuyer,
} from './funnel';
import { searchTrains } from './search';

/** From the search form to the payment, without any extra. Returns the price, in euros. */
export async function buyTicket(page: Page, inDays: number) {
  await searchTrains(page, { from: 'Paris Sud', to: 'Marseille', inDays });
  const train = page
    .getByTestId(/^JourneyItem-/)
    .filter({ visible: true })
    .first();
  const fare = Number(/(\d+)€/.exec(await train.innerText())?.[1]);
  await train.click();
  await choosePackage(page, 'Basique');
  await confirmOptions(page);
  await fillInBuyer(page);
  await buyerTravels(page);
  await confirmContacts(page);
  await skipSeats(page);
  await declineLuggage(page);
  expect(await cartTotal(page)).toBe(fare);
  await acceptTermsAndGoOn(page);
  await payByCard(page);
  return fare;
}
