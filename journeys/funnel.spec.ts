import type { Page } from '@playwright/test';
import { expect, openScene, test } from './fixtures';
import {
  ada,
  addOption,
  basile,
  buyerTravels,
  choosePackage,
  clara,
  confirmContacts,
  confirmOptions,
  contactBlock,
  fillInBuyer,
  fillInPassenger,
  goBack,
  option,
  shownTotal,
} from './steps/funnel';

const LUGGAGE = 'Bagage supplémentaire';

/** The booking as the back end last sent it. */
const heldBooking = (page: Page) =>
  page.evaluate(() => app.select(app.Store.Sale.selectors.bookingSelector));

const chooseFirstTrain = (page: Page) =>
  page
    .getByTestId(/^JourneyItem-/)
    .filter({ visible: true })
    .first()
    .click();

test('a family books a return trip, changes its mind twice, and loses nothing that it typed', async ({
  page,
  standIn,
}) => {
  test.slow();
  const passengers = [{ type: 'A' }, { type: 'A' }, { type: 'C' }] as const;
  await openScene(page, {
    sale: { until: 'PackageSelection', inboundInDays: 20, passengers: [...passengers] },
  });
  const total = expect.poll(() => shownTotal(page));

  await test.step('another package replaces the first', async () => {
    await choosePackage(page, 'ZENTA PLUS');
    await addOption(page, LUGGAGE);
    await goBack(page);
    await choosePackage(page, 'Basique');
    await expect(option(page, LUGGAGE).getByRole('spinbutton')).toHaveAttribute(
      'aria-valuenow',
      '0',
    );
    expect(await standIn('log')).toContainEqual(
      expect.objectContaining({ path: '/Sale/{bookingNumber}/provisional' }),
    );
  });

  const outboundFare = await shownTotal(page);
  await addOption(page, 'ZENTAFLEX');
  await addOption(page, LUGGAGE);
  await total.toBe(outboundFare + 2 * 9 + 5);
  await confirmOptions(page);

  await chooseFirstTrain(page);
  await choosePackage(page, 'Basique');
  await expect(page.getByRole('heading', { name: 'Bagages et options - Retour' })).toBeVisible();
  const inboundFare = await shownTotal(page);
  await addOption(page, LUGGAGE);
  await confirmOptions(page);
  await total.toBe(outboundFare + 23 + inboundFare + 5);

  await fillInBuyer(page);
  await buyerTravels(page);
  await fillInPassenger(page, 'Adulte n°2', basile);

  await test.step('a second bag is added on the way back', async () => {
    await goBack(page);
    await total.toBe(inboundFare + 5);
    await addOption(page, LUGGAGE);
    await confirmOptions(page);
    await total.toBe(outboundFare + 23 + inboundFare + 10);
  });

  await test.step('a refused submit moves to the first error', async () => {
    await confirmContacts(page);
    const civility = contactBlock(page, 'Enfant n°1').getByText(/^Civilité/);
    await expect(civility).toBeFocused();
    await expect(civility).toBeInViewport();
  });

  await fillInPassenger(page, 'Enfant n°1', clara);
  await confirmContacts(page);

  await expect
    .poll(() => heldBooking(page))
    .toMatchObject({
      totalPriceToBePaid: outboundFare + 23 + inboundFare + 10,
      customer: { email: ada.email, phoneNumber: ada.phone, postCode: ada.postCode },
      passengers: [{ firstName: 'Ada' }, { firstName: 'Basile' }, { firstName: 'Clara' }],
    });
  await expect(page.getByRole('heading', { name: 'Qui voyage ?' })).toBeHidden();
});
