import { SEED_CONTACT } from '@zenta/stand-in';
import { ALICE, startCustomer } from '#core/testing/startCustomer';
import { AfterSale } from './afterSale';
import { startBuyer } from './sale/testing/startBuyer';
import { stateAfter } from './sale/testing/states';
import { customerSelector, SavedInputs, updateSavedCustomer } from './savedInputs';
import { User } from './user';

const { selectors } = SavedInputs;

it('remembers the last search, failed or not, and the e-mails of both logins', async () => {
  const buyer = await startBuyer(await startCustomer());
  const { request, select } = buyer;
  const form = buyer.trip('parisSud', 'marseille', { nbAnimal: 1, email: ALICE.email });
  buyer.standIn.setOffline(true);
  await buyer.search({ ...form, nbBabies: 1, target: 'results' });
  const guest = { bookingNumber: 'ONEWAY', email: SEED_CONTACT };
  await request(AfterSale.actions.loginByBookingNumberAndEmail, guest);

  await buyer.restart();
  expect(select(selectors.journeySearchSelector)).toEqual(form);
  expect(select(selectors.afterSaleEmailSelector)).toBe(guest.email);
  expect([...buyer.storage.items.values()].join()).not.toContain(ALICE.password);

  await request(User.actions.logout);
  expect(select(selectors.journeySearchSelector)).toEqual({ ...form, email: undefined });
  expect(select(selectors.userEmailSelector)).toBe(ALICE.email);
});

it.each([
  ['1990-03-12', '12/03/1990'],
  ['1990-02-31', ''],
  ['', ''],
])('shows a saved birth date %j as %j', (birthdate, shown) => {
  expect(customerSelector(stateAfter(updateSavedCustomer({ birthdate })))?.birthdate).toBe(shown);
});
