import { screen } from '@testing-library/react-native';
import { settings } from '@zenta/core';
import { inProcess, SEED_CONTACT } from '@zenta/stand-in';
import { payWith } from '#app/testing/cardForm';
import { press } from '#app/testing/startApp';
import { acceptTermsAnd, pressById, startChange } from '../testing/change';

const CHANGED = 'Your booking has changed';

/** On one phone the cart holds a pet. On another, which has opened the booking too, a baby joins. */
async function startOnTwoPhones() {
  const started = await startChange('ONEWAY', { requiresAddingPassengers: true });
  const device = inProcess(started.standIn);

  async function post(path: string, body: object, token?: string) {
    const headers = token ? { Authorization: `Bearer ${token}` } : undefined;
    const sent = { method: 'POST', body: JSON.stringify(body), headers };
    const response = await device(`/sales/api${path}`, sent);
    return (await response.json()) as { token: string };
  }

  await pressById('petsPlusButton');
  await press('Confirm my basket');
  return {
    ...started,
    async addBabyElsewhere() {
      const credentials = { username: settings.API_USER_NAME, password: settings.API_PASSWORD };
      const app = await post('/Token/login', credentials);
      const contact = { email: SEED_CONTACT };
      const booking = await post('/Token/ONEWAY/getTokenBookingByMail', contact, app.token);
      const baby = { nb_children: 0, nb_babies: 1, nb_animals: 0 };
      await post('/AfterSale/ONEWAY/addPassengers', baby, booking.token);
    },
  };
}

it('shows the cart again before the card form, and the traveller can then pay for it', async () => {
  const { addBabyElsewhere, booked, step } = await startOnTwoPhones();
  const before = booked()!.paid;
  await addBabyElsewhere();

  await acceptTermsAnd('Pay by card');
  expect(screen.getByText(CHANGED)).toBeOnTheScreen();
  await press('OK');
  expect(step()).toBe('CartSummary');
  expect(booked()?.change?.cart).toMatchObject({ nbAnimal: 1, nbBabies: 1 });

  await press('Pay by card');
  await payWith();
  expect(booked()).toMatchObject({ paid: before + 10, cart: { nbAnimal: 1, nbBabies: 1 } });
});

it('takes nothing for a cart that has changed under the card form, and leads back to it', async () => {
  const { addBabyElsewhere, booked, step } = await startOnTwoPhones();
  const before = booked()!.paid;
  await acceptTermsAnd('Pay by card');
  await addBabyElsewhere();

  await payWith();
  expect(screen.getByText(CHANGED)).toBeOnTheScreen();
  expect(screen.queryByText(/contact your bank/)).toBeNull();
  await press('OK');

  expect([step(), booked()?.paid]).toEqual(['CartSummary', before]);
});
