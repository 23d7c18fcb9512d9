import type { Page } from '@playwright/test';
import { button, expect, home, openApp, openScene, tab, test } from './fixtures';
import { scan } from './scan';
import { onBackEnd, settleChange, startExchange, takeCheapestTrain } from './steps/change';
import {
  acceptTermsAndGoOn,
  analyticsEvents,
  cartTotal,
  confirmedNumber,
  confirmSeats,
  expectOnePurchase,
  freeSeats,
  payByCard,
  skipSeats,
} from './steps/checkout';
import {
  addOption,
  basile,
  buyerTravels,
  choosePackage,
  clara,
  confirmContacts,
  confirmOptions,
  fillInBuyer,
  fillInPassenger,
} from './steps/funnel';
import { buyTicket } from './steps/purchase';
import { searchTrains } from './steps/search';

const trains = (page: Page) => page.getByTestId(/^JourneyItem-/).filter({ visible: true });
const ticketCode = (page: Page) => page.getByRole('img', { name: /Code du billet/ });

test('a guest buys a ticket, and still has it after a restart without a network', async ({
  page,
  standIn,
}) => {
  test.slow();
  await openApp(page);
  const fare = await buyTicket(page, 2);

  await expect(page.getByRole('heading', { name: /^Total payé/ })).toContainText(`${fare}€`);
  const number = await confirmedNumber(page);
  await expectOnePurchase(page, standIn, { paid: fare });
  await button(page, 'Accéder à vos billets').click();
  const code = await scan(ticketCode(page));

  await test.step('each step of the funnel was reported once', async () => {
    const events = await analyticsEvents(page);
    expect(events.map(([name]) => name)).toEqual([
      'search_od',
      'view_item_list',
      'select_item',
      'view_item',
      'view_item_list',
      'add_to_cart',
      'begin_checkout',
      'add_address_info',
      'view_cart',
      'add_payment_info',
      'purchase',
    ]);
    expect(events.at(-1)?.[1].value).toBe(fare);
  });

  await standIn('offline', { on: true });
  await openApp(page);
  await expect(home(page)).toBeVisible();
  await tab(page, 'Mes billets').click();
  await button(page, number).click();
  await button(page, 'Accéder à vos billets').click();
  expect(await scan(ticketCode(page))).toBe(code);
});

test('a family buys a return with options, seats and a voucher, through 3-D Secure', async ({
  page,
  standIn,
}) => {
  test.slow();
  await openApp(page);
  await searchTrains(page, {
    from: 'Paris Sud',
    to: 'Marseille',
    inDays: 10,
    backInDays: 14,
    more: { adults: 1, children: 1 },
  });
  for (const direction of ['Aller', 'Retour']) {
    await expect(
      page.getByRole('heading', { name: new RegExp(`^Trajet ${direction}`, 'i') }),
    ).toBeVisible();
    await trains(page).first().click();
    await choosePackage(page, 'Basique');
    await addOption(page, 'Bagage supplémentaire');
    await confirmOptions(page);
  }
  await fillInBuyer(page);
  await buyerTravels(page);
  await fillInPassenger(page, 'Adulte n°2', basile);
  await fillInPassenger(page, 'Enfant n°1', clara);
  await confirmContacts(page);

  await button(page, /^Voiture 5/).click();
  const seats = [];
  for (const chosen of [1, 2, 3]) {
    seats.push(Number.parseInt((await freeSeats(page).first().getAttribute('aria-label')) ?? ''));
    await freeSeats(page).first().click();
    await expect(page.getByRole('heading', { name: `${chosen} sur 3` })).toBeVisible();
  }
  await expect(button(page, /^Valider/)).toHaveText('Valider (+9€)');
  await confirmSeats(page);
  await expect(page.getByRole('heading', { name: 'Places au retour' })).toBeVisible();
  await skipSeats(page);

  const price = await cartTotal(page);
  await page.getByRole('textbox', { name: /^Bon d'achat/ }).fill('AVOIR10');
  await button(page, 'Utiliser').click();
  await expect.poll(() => cartTotal(page)).toBe(price - 10);
  await acceptTermsAndGoOn(page);
  await payByCard(page, '4999990000002227');
  const bank = page.frameLocator('iframe');
  await expect(bank.getByText('·')).toContainText(`${price - 10}`);
  await bank.getByRole('button', { name: /^Accept/ }).click();

  await expect(page.getByRole('heading', { name: /^Total payé/ })).toContainText(`${price - 10}€`);
  await expectOnePurchase(page, standIn, { paid: price, voucher: 10 });
  await button(page, 'Accéder à vos billets').click();
  for (const seat of seats)
    await expect(
      page.getByText(`Voiture 5 - En bas - Place ${seat}`, { exact: true }),
    ).toBeAttached();
});

test('a ticket is bought, found in the tickets tab, exchanged and cancelled', async ({
  page,
  standIn,
}) => {
  test.slow();
  await openScene(page, { sale: { until: 'Payment' } });
  await payByCard(page);
  const bookingNumber = await confirmedNumber(page);
  await button(page, 'Réserver un autre voyage').click();
  await tab(page, 'Mes billets').click();
  await button(page, bookingNumber).click();

  await startExchange(page, 'outbound');
  const outbound = await takeCheapestTrain(page);
  await confirmContacts(page);
  await skipSeats(page);
  await settleChange(page);
  const exchanged = await onBackEnd(page);
  expect(exchanged).toMatchObject({ outbound });

  await standIn('cancel-train', { bookingNumber });
  await openApp(page);
  await tab(page, 'Mes billets').click();
  await button(page, bookingNumber).click();
  await button(page, /^Annuler et me faire rembourser/).click();
  await page.getByRole('checkbox').check();
  await button(page, 'Continuer').click();

  await expect(page.getByText(`Crédit Initial : ${exchanged.outbound.price}€`)).toBeVisible();
  expect((await onBackEnd(page)).outbound.segments).toMatchObject([{ state: 'Cancelled' }]);
});
