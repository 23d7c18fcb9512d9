import type { Page } from '@playwright/test';
import { booking, expect, openScene, test } from './fixtures';
import {
  chooseCheapestTrain,
  leftToPay,
  onBackEnd,
  settleChange,
  startExchange,
  step,
  takeCheapestTrain,
} from './steps/change';
import { analyticsEvents, confirmSeats, freeSeats, skipSeats } from './steps/checkout';
import {
  addOption,
  choosePackage,
  clara,
  confirmContacts,
  confirmOptions,
  fillInPassenger,
  goBack,
  option,
  shownTotal,
} from './steps/funnel';

// Each of these goes through up to ten screens.
test.slow();

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).first().click();

async function openBooking(page: Page, bookingNumber: string) {
  await openScene(page, {
    booking: booking(bookingNumber),
    open: ['AfterSales', { screen: 'Booking' }],
  });
  return onBackEnd(page);
}

/** As the back end has it in the end, with no change pending. */
async function firmBooking(page: Page) {
  const record = await onBackEnd(page);
  expect(record.expiryTimestamp).toBeFalsy();
  return record;
}

async function takeSeat(page: Page, type: string) {
  const seat = freeSeats(page)
    .and(page.getByRole('button', { name: type }))
    .first();
  const number = parseInt((await seat.getAttribute('aria-label')) ?? '');
  await seat.click();
  await confirmSeats(page);
  return number;
}

test('a disrupted journey is exchanged for free', async ({ page }) => {
  await openBooking(page, 'NEWDAY');
  await startExchange(page, 'outbound');
  await press(page, 'Sur le mois');
  await expect(page.getByRole('button', { name: 'Mois suivant' })).toBeVisible();
  await press(page, 'Sur 5 jours');
  const outbound = await takeCheapestTrain(page);
  await confirmContacts(page);
  await skipSeats(page);

  expect(await settleChange(page)).toBe(0);
  expect(await firmBooking(page)).toMatchObject({ outbound });
});

test('a flexible return is exchanged both ways for the difference in fares alone', async ({
  page,
}) => {
  const before = await openBooking(page, 'RETURN');
  await startExchange(page, 'outbound', 'inbound');
  const outbound = await takeCheapestTrain(page);
  await expect(step(page, 'Échange - Trajet retour')).toBeVisible();
  const inbound = await takeCheapestTrain(page);
  await confirmContacts(page);
  await skipSeats(page);
  await expect(step(page, 'Places au retour')).toBeVisible();
  await skipSeats(page);

  const paid = await settleChange(page);
  const after = await firmBooking(page);
  expect(after).toMatchObject({
    outbound: { ...outbound, options: before.outbound.options },
    inbound,
  });
  // A cheaper journey is not refunded.
  const dearer = (way: 'outbound' | 'inbound') =>
    Math.max(0, (after[way]?.price ?? 0) - (before[way]?.price ?? 0));
  expect(paid).toBe(dearer('outbound') + dearer('inbound'));
});

test('an exchange with a fee is paid by card, and shows on the booking page', async ({ page }) => {
  await openBooking(page, 'FEES12');
  await startExchange(page, 'outbound');
  const departure = await chooseCheapestTrain(page);
  await choosePackage(page, 'Basique');
  await expect.poll(() => shownTotal(page)).toBe(12);
  // The new train is cheaper by more than the bag costs.
  await addOption(page, 'Bagage supplémentaire');
  await expect.poll(() => shownTotal(page)).toBe(12);
  await confirmOptions(page);
  await confirmContacts(page);
  await skipSeats(page);

  expect(await settleChange(page)).toBe(12);
  await expect(page.getByRole('heading', { name: /^Total payé/ })).toContainText('12');
  expect((await analyticsEvents(page)).slice(-2)).toMatchObject([
    ['add_payment_info', {}],
    ['purchase', { value: 12 }],
  ]);
  const { outbound: train } = await firmBooking(page);
  expect(train.departureStation.departureTimestamp).toContain(`T${departure}`);

  await page.getByTestId('myBookings').click();
  await expect(step(page, 'Ma réservation')).toBeVisible();
  const trainNumber = page.getByText(`N° ${train.segments[0]?.serviceName}`);
  await expect(trainNumber.filter({ visible: true })).toHaveCount(1);

  await goBack(page);
  await expect(page.getByText(`${departure}`).filter({ visible: true })).toHaveCount(1);
});

test('a child and a bag are added', async ({ page }) => {
  const before = await openBooking(page, 'ONEWAY');
  await press(page, /^Ajouter un enfant/);
  await page.getByText('Voici comment faire').click();
  await press(page, "J'ai compris");
  await addOption(page, 'Enfant');
  await expect.poll(() => shownTotal(page)).toBe(8);
  await press(page, "Ajouter des options à l'aller");
  await addOption(page, 'Bagage supplémentaire');
  await expect.poll(() => shownTotal(page)).toBe(13);
  await confirmOptions(page);
  await fillInPassenger(page, 'Enfant', clara);
  await confirmContacts(page);

  expect(await settleChange(page)).toBe(13);
  expect(await firmBooking(page)).toMatchObject({
    price: before.price + 13,
    passengers: [{ type: 'A' }, { type: 'C', firstName: clara.firstName }],
    outbound: { options: [{ optionName: 'luggage', quantity: 1 }] },
  });
});

test('a seat is changed', async ({ page }) => {
  const before = await openBooking(page, 'ONEWAY');
  await press(page, 'Ajouter des options');
  await option(page, 'Changer de place').getByRole('switch').click();
  await confirmOptions(page);
  const seatNumber = await takeSeat(page, 'Place avec prise');

  expect(await settleChange(page)).toBe(5);
  const { price, outbound } = await firmBooking(page);
  expect(price).toBe(before.price + 5);
  expect(Number(outbound.segments[0]?.seatMapPassengers[0]?.seat?.number)).toBe(seatNumber);
});

test('an upgrade comes with a seat at no further cost', async ({ page }) => {
  const before = await openBooking(page, 'ONEWAY');
  await press(page, 'Ajouter des options');
  await option(page, 'ZENTA PLUS').getByRole('switch').click();
  await expect.poll(() => shownTotal(page)).toBe(12);
  await confirmOptions(page);
  await takeSeat(page, 'Place');

  expect(await settleChange(page)).toBe(12);
  expect(await firmBooking(page)).toMatchObject({
    price: before.price + 12,
    outbound: { segments: [{ productFamilyId: 'PLUS' }] },
  });
});

test('what customer care asks for is paid', async ({ page }) => {
  await openBooking(page, 'CRCPAY');
  await press(page, 'Voir le récapitulatif');

  expect(await settleChange(page)).toBe(12);
  expect(await firmBooking(page)).toMatchObject({ crcPending: false });
});

test('an exchange that is given up at the cart leaves the booking as it was', async ({ page }) => {
  const before = await openBooking(page, 'FEES12');
  await startExchange(page, 'outbound');
  await takeCheapestTrain(page);
  await confirmContacts(page);
  await skipSeats(page);
  expect(await leftToPay(page)).toBe(12);

  await goBack(page);
  await press(page, 'Oui, quitter');

  await expect(step(page, 'Ma réservation')).toBeVisible();
  expect(await onBackEnd(page)).toEqual(before);
});
