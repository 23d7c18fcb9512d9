import { createHash } from 'node:crypto';
import type { BookingRecord } from '#core/api/records';
import {
  aBooking,
  aCustomer,
  anOption,
  aParty,
  aProduct,
  aSegment,
  aTravel,
  aTravelBy,
  classicSpeed,
  lyon,
  paris,
} from '#core/booking/testing/records';
import { stateAfter } from '#core/store/sale/testing/states';
import type { RootState } from '#core/store/state';
import { fetchedStations } from '#core/store/stations/actions';
import { AfterSale } from '../..';
import { fetchedOptions } from '../../options/state';
import { fetchedBooking } from '../state';

const { actions, selectors } = AfterSale;

const stateWith = (change: Partial<BookingRecord>, ...then: Parameters<typeof stateAfter>) =>
  stateAfter(fetchedStations([paris, lyon]), fetchedBooking(aBooking(change)), ...then);

const holding = (...options: Parameters<typeof anOption>[0][]) =>
  aTravelBy({ options: options.map(option => anOption(option)) });

it.each<[string, (state: RootState) => unknown, Partial<BookingRecord>, unknown]>([
  [
    'a refund leaves nothing to pay',
    state => selectors.cartRecapSelector(state).totalPrices,
    { totalPriceToBePaid: -5 },
    expect.objectContaining({ total: -5, leftToPay: 0 }),
  ],
  [
    'a discount is taken off once',
    state => selectors.cartRecapSelector(state).totalPrices,
    { outbound: aTravel({ oldPrice: 30, originalPrice: 40 }), totalDiscount: 10 },
    expect.objectContaining({ outbound: 30, totalDiscount: undefined }),
  ],
  [
    'the price before vouchers is exact',
    selectors.bookingPriceSelector,
    { totalVoucher: 0.1, totalPriceToBePaid: 0.2 },
    0.3,
  ],
  [
    'tickets without an old price have no difference',
    selectors.ticketsPriceSelector('outbound'),
    { outbound: aTravel({ ticketsPrice: 40, ticketsOldPrice: 0 }) },
    undefined,
  ],
  [
    'a booking can be cancelled by its inbound alone',
    selectors.bookingCanBeCancelledSelector,
    { canCancelOutound: false, canCancelInbound: true },
    true,
  ],
  [
    'a disability card means a wheelchair',
    selectors.hasWheelchairPassenger,
    { passengers: aParty({ disabilityType: 'DCH' }) },
    true,
  ],
  [
    'a slow third train counts',
    selectors.bookingServiceHasZentaSlowSelector,
    { outbound: aTravelBy({}, {}, { serviceType: classicSpeed }) },
    true,
  ],
  [
    'an open-day ticket has no conditions',
    selectors.messageTicketConditionsSelector,
    { isOpenday: true, messageTicketConditions: 'Text' },
    undefined,
  ],
  [
    'the e-mail is hashed as it is written',
    selectors.encryptedContactEmailSelector,
    { customer: aCustomer({ email: 'Ada@example.org' }) },
    createHash('md5').update('Ada@example.org').digest('hex'),
  ],
  [
    "the children's flexibility is known by its label",
    selectors.bookingSelectedOptionsSelector('outbound'),
    { outbound: holding({ optionName: 'flex', name: 'ZENTAFLEX child' }, { optionName: 'flex' }) },
    [
      { id: 'flexChild', quantity: 1 },
      { id: 'flex', quantity: 1 },
    ],
  ],
  [
    'one cannot stay on a full train',
    selectors.stayOverrideByDirectionSelector('outbound'),
    { outbound: aTravelBy({}, { stayOverride: { isTrainFull: true, mustChangeStations: false } }) },
    [
      expect.objectContaining({
        segmentIndex: 1,
        showStayOverrideButton: false,
        departureStationName: 'Paris',
        arrivalStationName: lyon.name,
      }),
    ],
  ],
])('%s', (_, selector, change, value) => {
  expect(selector(stateWith(change))).toEqual(value);
});

it('prices a flexibility that is booked and no longer offered', () => {
  const outbound = aTravel({
    options: [anOption({ optionName: 'flex', price: 9 })],
    segments: [aSegment()],
  });
  const offer = { options: [aProduct()], seatmapAvailable: false, seatmapsAvailable: {} };
  const options = [
    { id: 'flex', quantity: 1 },
    { id: 'luggage', quantity: 2 },
  ];

  const cart = selectors.cartInfosSelector('outbound', { options })(
    stateWith({ outbound }, fetchedOptions('outbound', offer)),
  );

  expect(cart?.totalPrice).toBe(50 + 9 + 2 * 15);
});

it('finds the options that were added since the booking was shown', () => {
  const state = stateWith(
    { outbound: holding({ quantity: 3 }, { optionName: 'pram' }), inbound: holding({}) },
    actions.initializeBookingOptions({ outbound: [anOption(), anOption({ optionName: 'pram' })] }),
  );

  expect(selectors.addedBookingOptionsSelector(state)).toMatchObject({
    outbound: [{ optionName: 'luggage', quantity: 2 }],
    inbound: [{ optionName: 'luggage', quantity: 1 }],
    total: [{ optionName: 'luggage', quantity: 3 }],
  });
});

it('gives the seat map nothing while the booking loads', () => {
  const parameters = selectors.seatMapParametersSelector('outbound', 0);

  expect(parameters(stateWith({}))).toMatchObject({ afterSale: true, bookingNumber: 'AB12CD' });
  expect(parameters(stateWith({}, actions.updateBookingSeats()))).toBeUndefined();
});
