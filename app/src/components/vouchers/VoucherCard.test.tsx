import { fireEvent, screen } from '@testing-library/react-native';
import type { APITypes } from '@zenta/core';
import { draw } from '#app/design-system/testing/draw';
import { VoucherCard } from './VoucherCard';

const voucher: APITypes.Voucher = {
  code: 'AVOIR1',
  type: 'Voucher',
  status: 'Available',
  amount: 20,
  remainingAmount: 12,
  expirationDate: '2027-03-01',
  refundableStatus: true,
  associatedBookingNumber: 'PAST01',
};

const handleRecredit = jest.fn();
const drawCard = (change: Partial<APITypes.Voucher> = {}) =>
  draw(<VoucherCard voucherInfos={{ ...voucher, ...change }} handleRecredit={handleRecredit} />);

it.each<[string, Partial<APITypes.Voucher>, string[], boolean]>([
  ['round amounts', {}, ['12€', 'Crédit Initial : 20€', 'Expire le 01/03/2027'], true],
  ['cents', { amount: 12.5, remainingAmount: 12.5 }, ['12,50€', 'Crédit Initial : 12,50€'], true],
  ['no right to a refund', { refundableStatus: false }, ['Expire le 01/03/2027'], false],
  [
    'nothing left',
    { status: 'Used', remainingAmount: 0, statusMessage: 'Le 2 mai' },
    ['0€', 'Utilisé', 'Le 2 mai'],
    false,
  ],
  ['a discount', { type: 'Discount' }, ['Code promo'], true],
])('shows a voucher with %s', (_, change, texts, hasButton) => {
  drawCard(change);

  expect(texts.filter(text => !screen.queryByText(text))).toEqual([]);
  expect(!!screen.queryByRole('button')).toBe(hasButton);
});

it('asks for the refund under the booking of the voucher', () => {
  drawCard();
  fireEvent.press(screen.getByRole('button'));
  expect(handleRecredit).toHaveBeenCalledWith('AVOIR1', 'PAST01');
});

it('leaves out a voucher without an amount', () => {
  drawCard({ remainingAmount: undefined });
  expect(screen.queryByText('AVOIR1')).toBeNull();
});
