import { i18n } from '#core/i18n';
import { getPassengersRecap } from './passengersRecap';

it('sums up the travellers who are there, and their prices', () => {
  const { t } = i18n({ locale: 'en-GB' });
  const passengers = { adults: { count: 2, totalPrice: 38 }, children: undefined };

  expect(getPassengersRecap({ passengers }, t)).toEqual([
    { label: expect.stringMatching(/^2 adults$/i), price: 38, count: 2 },
  ]);
  expect(getPassengersRecap({}, t)).toEqual([]);
});
