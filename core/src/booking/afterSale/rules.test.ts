import type { BookingRecord, Segment, Travel } from '#core/api/records';
import {
  aBooking,
  anOption,
  aParty,
  aSeat,
  aSegment,
  aStop,
  aTravel,
  aTravelBy,
} from '#core/booking/testing/records';
import { getDisplayActions, type DisplayActions } from './displayActions';
import { getBookingRules, type BookingRules } from './rules';
import { allocatesInitialSeats, canChangeSeats, holdsSeatOption } from './seatChange';
import { getSellerRegistrationStatus } from './sellerStatus';

// It is 4 May in Paris, and still 3 May on the device.
beforeAll(() => jest.useFakeTimers({ now: new Date('2026-05-04T01:00:00+02:00') }));
afterAll(() => jest.useRealTimers());

function arriving(arrivalTimestamp: string, change?: Partial<Travel>) {
  const arrivalStation = aStop({ arrivalTimestamp });
  return aTravel({ arrivalStation, segments: [aSegment({ arrivalStation })], ...change });
}

const ahead = aTravel();
const past = arriving('2026-05-03T23:30:00+02:00');
const cancelled = aTravel({ state: 'Cancelled' });
const resold = aTravel({ state: 'Cancelled', cancellationReason: 'VEDEREVIRO' });
const onOffer = aTravel({ vedereviro: { canVedereviro: true, waitingSlot: 1 } });

it.each<[string, Partial<BookingRecord>, Partial<BookingRules>]>([
  [
    'one way, cancelled',
    { outbound: cancelled },
    { cancelledBooking: true, cancelledInbound: false },
  ],
  [
    'resold on the way out',
    { outbound: resold, inbound: ahead },
    { outboundSoldOnResale: true, bookingSoldOnResale: false, cancelledBooking: false },
  ],
  ['back since yesterday', { outbound: past, inbound: past }, { isPassed: true }],
  [
    'back since midnight',
    { outbound: past, inbound: arriving('2026-05-04T00:10:00+02:00') },
    { isPassed: false },
  ],
  ['for an open day', { canModify: true, isOpenday: true }, { canModify: false }],
  [
    'free to exchange one way',
    { outbound: aTravel({ aftersaleFee: 0 }), inbound: ahead },
    { outboundFees: 0, inboundFees: null },
  ],
  [
    'that can be cancelled',
    { canCancelOutound: true },
    { canCancelOutbound: true, canCancelInbound: undefined },
  ],
])('has the rules of a booking %s', (_, change, rules) => {
  expect(getBookingRules(aBooking(change))).toMatchObject(rules);
});

const family = aParty({}, { type: 'C' });
const twoPrams = aTravelBy({ options: [anOption({ optionName: 'pram', quantity: 2 })] });
const bench = aTravelBy({ productFamilyId: 'BENCH' });

it.each<[string, Partial<BookingRecord> | undefined, Partial<DisplayActions>]>([
  ['no booking', undefined, { addChildren: true, addPram: false, addZentaPlus: false }],
  ['nine passengers', { passengers: aParty(...Array(9).fill({})) }, { addChildren: false }],
  ['a wheelchair user', { passengers: aParty({ disabilityType: 'DCH' }) }, { addChildren: false }],
  ['a pet for each adult', { passengers: family, nbAnimal: 1 }, { addPets: false, addPram: true }],
  [
    'a bench on the way back',
    { inbound: bench },
    { addChildren: false, addPets: false, addSeatMap: false },
  ],
  ['two prams one way', { passengers: family, outbound: twoPrams }, { addPram: false }],
  [
    'two prams out, none back',
    { passengers: family, outbound: twoPrams, inbound: ahead },
    { addPram: true },
  ],
  ['a trip that is over', { outbound: past }, { canShareMessage: false, addSeatMap: true }],
])('offers what fits %s', (_, change, actions) => {
  const booking = change && aBooking(change);
  const seatChoice = { outbound: true, inbound: false };
  expect(getDisplayActions(booking, getBookingRules(booking), seatChoice)).toMatchObject(actions);
});

it.each<[string, Travel, Travel | null, unknown[] | undefined]>([
  ['ahead', ahead, ahead, [null, null]],
  ['cancelled, and on offer', cancelled, onOffer, ['tripCancelled', 'ticketAwaitingRedemption']],
  ['over, and cancelled', past, cancelled, [null, 'tripCancelled']],
  ['over, and on offer', past, onOffer, ['pastJourney', 'ticketAwaitingRedemption']],
  ['both over', past, past, ['pastJourney', 'pastJourney']],
  ['on offer one way', onOffer, null, ['ticketAwaitingRedemption', null]],
  ['ahead, and over', ahead, past, undefined],
])('gives the resale status of journeys that are %s', (_, outbound, inbound, statuses) => {
  const status = getSellerRegistrationStatus(aBooking({ outbound, inbound }));
  expect(status && [status.outbound, status.inbound]).toEqual(statuses);
});

describe('seats', () => {
  const plusSeat = anOption({ productCode: 'ADD_SEATPLUS_GLOB' });
  const paidSeat = { options: [anOption({ optionName: 'Seatmap' })] };

  it.each<[string, Partial<Segment>, boolean]>([
    ['chosen', paidSeat, true],
    [
      'chosen, by their product',
      { options: [anOption({ productCode: 'ADD_SEATSOLO_GLOB' })] },
      true,
    ],
    ['part of the package', { requiredOptions: [anOption({ optionName: 'Seatmap+' })] }, true],
    ["the package's product among the plain options", { options: [plusSeat] }, false],
  ])('count as an option when they are %s', (_, change, holds) => {
    expect(holdsSeatOption(aSegment(change))).toBe(holds);
  });

  it.each([
    ['where the offer says so', true, true, [false, true]],
    ['where they were paid for, without an offer', true, false, [true, false]],
    ['nowhere, if the journey forbids it', false, true, [false, false]],
  ])('can be changed %s', (_, canChangeSeat, seatmapAvailable, trains) => {
    const travel = { ...aTravelBy(paidSeat, { serviceIdentifier: 'second' }), canChangeSeat };
    const offer = { options: [], seatmapAvailable, seatmapsAvailable: { second: true } };
    expect(Object.values(canChangeSeats(travel, offer))).toEqual(trains);
  });

  it('are preselected on the map, except after an exchange or on a disrupted journey', () => {
    const train = aSegment({
      ...paidSeat,
      seatMapPassengers: [aSeat({ productCode: 'ADD_SEATDUO_GLOB' })],
    });
    const disrupted = aTravelBy(train, {
      stayOverride: { isTrainFull: false, mustChangeStations: false },
    });

    expect([
      allocatesInitialSeats(aTravelBy(train), train, false),
      allocatesInitialSeats(aTravelBy(train), train, true),
      allocatesInitialSeats(disrupted, train, false),
    ]).toEqual([true, false, false]);
  });
});
