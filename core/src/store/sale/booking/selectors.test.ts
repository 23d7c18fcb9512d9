import { createHash, createHmac } from 'node:crypto';
import type { BookingRecord, Segment, Voucher } from '#core/api/records';
import {
  aBooking,
  aCustomer,
  anOption,
  aParty,
  aProduct,
  aTravelBy,
  classicSpeed,
} from '#core/booking/testing/records';
import { rootReducer } from '#core/store/rootReducer';
import { fetchedVouchers } from '#core/store/user/vouchers';
import { hash } from '#core/utils/hash';
import { Sale } from '..';
import { fetchedOptions } from '../options/state';
import { stateAfter, withBooking } from '../testing/states';
import { updatedBooking, updateExpiryStatus } from './state';

const { selectors } = Sale;

const plus: Partial<Segment> = { productFamilyId: 'PLUS' };
const slow: Partial<Segment> = { productFamilyId: 'KELM', serviceType: classicSpeed };
const luggage = (quantity: number) => aTravelBy({ options: [anOption({ quantity })] });
const party = (...members: Parameters<typeof aParty>) => ({ passengers: aParty(...members) });

type Name = keyof typeof selectors;
const read = (name: Name, state: unknown) =>
  (selectors[name] as (state: unknown) => unknown)(state);

it.each<[Name, unknown]>([
  ['bookingIsResetSelector', true],
  ['bookingIsFullPlus', true],
  ['bookingHasMultiSegmentsSelector', false],
  ['bookingPaymentRequiredSelector', false],
  ['customerBirthYearSelector', null],
  ['passengersCountSelector', { adults: 0, children: 0 }],
  ['bookingParamsSelector', { outboundDate: '', inboundDate: '' }],
  ['firstSegmentBoardingInfoSelector', { outbound: '', inbound: '' }],
  ['bookingOptionsSelector', { outbound: [], inbound: [], total: [] }],
  ['bookingVouchersCodesSelector', []],
  ['cartRecapSelector', { direction: 'outbound', totalPrices: {} }],
  ['bookingConfirmationInfos', {}],
  ['contactFormSelector', undefined],
  ['trackingCartIdSelector', undefined],
])('without a booking %s gives %j', (name, value) => {
  expect(read(name, stateAfter())).toEqual(value);
});

it.each<[Name, string, Partial<BookingRecord>, unknown]>([
  ['bookingHasMultiSegmentsSelector', 'two trains one way', { outbound: aTravelBy({}, {}) }, true],
  ['bookingHasMultiSegmentsSelector', 'one train each way', { inbound: aTravelBy({}) }, false],
  ['bookingIsFullBasic', 'a return in comfort', { inbound: aTravelBy(plus) }, false],
  [
    'bookingHasZentaPlusPackageSelector',
    'comfort on the third train out and the second back',
    { outbound: aTravelBy({}, {}, plus), inbound: aTravelBy({}, plus) },
    { outbound: false, inbound: true },
  ],
  [
    'bookingServiceHasZentaSlowSelector',
    'a slow second train',
    { inbound: aTravelBy({}, slow) },
    true,
  ],
  [
    'bookingServiceHasZentaSlowSelector',
    'a slow third one',
    { inbound: aTravelBy({}, {}, slow) },
    false,
  ],
  ['hasWheelchairPassenger', 'a disability card', party({ disabilityType: 'DCH' }), false],
  ['hasWheelchairPassenger', 'a wheelchair', party({}, { disabilityType: 'WH' }), true],
  [
    'hasLargeFamilyDiscountCardSelector',
    'a second card',
    party({ discountCards: [{ code: 'C01' }, { code: 'ES_FAM2' }] }),
    true,
  ],
  ['hasLuggageSelector', 'a bag on the way back', { inbound: luggage(1) }, true],
  [
    'outboundHasLuggageSelector',
    'a bag removed',
    { outbound: luggage(0), inbound: luggage(1) },
    false,
  ],
  [
    'customerBirthYearSelector',
    'a birth on the 1st of January',
    { customer: aCustomer({ birthDate: '1990-01-01' }) },
    '1990',
  ],
  [
    'sha256ContactEmailOfConfirmedBookingSelector',
    'a paid booking',
    { customer: aCustomer() },
    hash('ada@example.org'),
  ],
  [
    'sha256ContactEmailOfConfirmedBookingSelector',
    'a held one',
    { customer: aCustomer(), expiryTimestamp: '2027-04-01T10:15:00+02:00' },
    undefined,
  ],
])('%s with %s', (name, _, booking, value) => {
  expect(read(name, withBooking(booking))).toEqual(value);
});

it('identifies the booking to analytics by the standard hashes', () => {
  const { bookingNumber, createTimestamp } = aBooking();

  expect(selectors.sha256EncryptedBookingNumberSelector(withBooking())).toBe(
    createHash('sha256').update(bookingNumber).digest('hex'),
  );
  expect(selectors.trackingCartIdSelector(withBooking())).toBe(
    `${bookingNumber}|V|${createHmac('sha256', '').update(createTimestamp).digest('hex')}`,
  );
});

describe('vouchers', () => {
  it('of the account are offered while they are available and not on the booking', () => {
    const voucher = (code: string, status: Voucher['status']) => ({ code, status }) as Voucher;
    const state = withBooking(
      { vouchers: [{ code: 'APPLIED', amount: 5, type: 'VOUCHER' }] },
      fetchedVouchers([
        voucher('APPLIED', 'Available'),
        voucher('SPENT', 'Used'),
        voucher('FREE', 'Available'),
      ]),
    );

    expect(selectors.unusedUserVouchersSelector(state)).toMatchObject([{ code: 'FREE' }]);
  });

  it.each([
    [{ code: 3001, message: 'unknown voucher', messageUser: 'Code inconnu' }, 'Code inconnu'],
    [JSON.parse('{ "code": "3001", "message": "", "messageUser": "Code inconnu" }'), undefined],
    ['NETWORK_ERROR', undefined],
  ])('that fail with %j are explained by %s', (failure, message) => {
    const state = withBooking({}, updatedBooking(undefined, failure));

    expect(selectors.bookingVouchersErrorSelector(state)).toBe(message);
  });
});

describe('the cart', () => {
  const offer = { options: [aProduct()], seatmapAvailable: true, seatmapsAvailable: {} };
  const twoBags = () => ({ options: [{ id: 'luggage', quantity: 2 }] });

  it('prices a selection without changing the recap', () => {
    const state = withBooking({ inbound: aTravelBy({}) }, fetchedOptions('inbound', offer));

    expect(selectors.cartInfosSelector('inbound', twoBags())(state)?.totalPrice).toBe(80);
    expect(selectors.cartInfosSelector('outbound', twoBags())(state)?.totalPrice).toBe(50);
    expect(selectors.cartRecapSelector(state)).toMatchObject({
      direction: 'both',
      inbound: { totalPrice: 50 },
    });
  });

  it('is not recomputed when something else changes', () => {
    const before = withBooking({}, fetchedOptions('outbound', offer));
    const after = rootReducer(before, updateExpiryStatus('nearlyExpired'));
    const select = () => selectors.cartInfosSelector('outbound', twoBags());

    expect(select()(after)).toBe(select()(before));
    expect(selectors.cartRecapSelector(after)).toBe(selectors.cartRecapSelector(before));
  });
});
