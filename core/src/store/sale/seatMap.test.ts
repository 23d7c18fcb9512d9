import type { BookingRecord, Segment } from '#core/api/records';
import { aParty, aSeat, aTravelBy, classicSpeed } from '#core/booking/testing/records';
import { fetchedOptions } from './options/state';
import {
  isBookingMixedSelector,
  isSeatMapEnabledSelector,
  nextSegmentsSeatRecapSelector,
  previousSegmentsSeatRecapSelector,
  seatMapParametersSelector,
  segmentsSeatRecapSelector,
  shouldDisplaySeatMapSelector,
} from './seatMap';
import { withBooking } from './testing/states';

const open: Partial<Segment> = { serviceIdentifier: 'open' };
const plus: Partial<Segment> = { ...open, productFamilyId: 'PLUS' };

const offered = (booking: Partial<BookingRecord>) =>
  withBooking(
    booking,
    fetchedOptions('outbound', {
      options: [],
      seatmapAvailable: true,
      seatmapsAvailable: { open: true, closed: false },
    }),
  );

it.each<[string, Partial<BookingRecord>, boolean[]]>([
  ['the first two trains', { outbound: aTravelBy(open, plus, open) }, [true, true, false]],
  [
    'no train that is closed or not named',
    { outbound: aTravelBy({ serviceIdentifier: 'closed' }, {}) },
    [false, false],
  ],
  ['no bench', { outbound: aTravelBy({ ...open, productFamilyId: 'BENCH' }, open) }, [false, true]],
  [
    'nobody who travels with a wheelchair user',
    { outbound: aTravelBy(open), passengers: aParty({}, { disabilityType: 'WH' }) },
    [false],
  ],
])('offers a seat map to %s', (_, booking, flags) => {
  const state = offered({ ...booking, inbound: aTravelBy(open) });
  const recaps = segmentsSeatRecapSelector('outbound')(state);

  expect(recaps.map(({ isAvailable }) => isAvailable)).toEqual(flags);
  expect(isSeatMapEnabledSelector(state)).toEqual({
    outboundFirstSegmentHasSeatMap: flags[0],
    outboundSecondSegmentHasSeatMap: !!flags[1],
    inboundFirstSegmentHasSeatMap: false,
    inboundSecondSegmentHasSeatMap: false,
  });
});

it.each<[string, Partial<BookingRecord>, boolean, boolean]>([
  ['one way in two families', { outbound: aTravelBy({}, plus) }, true, true],
  ['a return in one family', { inbound: aTravelBy({}) }, true, false],
  ['a return in another family', { inbound: aTravelBy(plus) }, false, true],
  [
    'a return at classic speed',
    { inbound: aTravelBy({ productFamilyId: 'KELM', serviceType: classicSpeed }) },
    true,
    false,
  ],
])('judges %s', (_, booking, isDisplayed, isMixed) => {
  const state = offered(booking);

  expect(shouldDisplaySeatMapSelector('outbound')(state)).toBe(isDisplayed);
  expect(shouldDisplaySeatMapSelector('inbound')(state)).toBe(false);
  expect(isBookingMixedSelector(state)).toBe(isMixed);
});

describe('a journey of two trains', () => {
  const paidSeat = aSeat({
    itemRef: 'later',
    productCode: 'ADD_SEATPLUS_GLOB',
    seatTypeCode: 'FR_PLUG',
  });
  const state = offered({
    passengers: aParty({}, { type: 'C' }),
    outbound: aTravelBy(
      { seatMapPassengers: [aSeat(), paidSeat] },
      { serviceType: classicSpeed, seatMapPassengers: [aSeat({ productCode: 'OTHER' })] },
    ),
  });
  const parametersOf = (index: number) => seatMapParametersSelector('outbound', index)(state);

  it('describes the first to the seat map', () => {
    const names = { firstName: 'Ada', lastName: 'Morel', discountCards: [] };

    expect(parametersOf(0)).toStrictEqual({
      direction: 'outbound',
      bookingNumber: 'AB12CD',
      service: {
        origin: '87000001',
        destination: '87000002',
        name: '7801',
        date: '2027-05-01',
        identifier: '7801|2027-05-01',
        comfortZoneCode: 'STD',
        departureTimestamp: '2027-05-01T00:30:00+02:00',
      },
      passengers: [
        {
          id: 'passenger_1',
          type: 'A',
          ...names,
          itemRef: 'later',
          seat: { seatNumber: '41', carriageNumber: 3 },
        },
        { id: 'passenger_2', type: 'C', ...names },
      ],
      afterSale: false,
      allocateInitialSeats: true,
      isOneFloorCarriage: false,
      placeholderColorsForPassengerSeats: [],
    });
  });

  it('colours the second by the seats of the first', () => {
    expect(parametersOf(1)).toMatchObject({
      allocateInitialSeats: false,
      isOneFloorCarriage: true,
      placeholderColorsForPassengerSeats: [null, 'FR_PLUG'],
    });
  });

  it('has no parameters for a train that is not booked', () => {
    expect(parametersOf(2)).toBeUndefined();
    expect(seatMapParametersSelector('inbound', 0)(state)).toBeUndefined();
  });

  it('recaps the trains before and after one', () => {
    expect(nextSegmentsSeatRecapSelector('outbound', 0)(state)).toMatchObject([
      { segmentIndex: 1 },
    ]);
    expect(previousSegmentsSeatRecapSelector('outbound', 1)(state)).toMatchObject([
      { segmentIndex: 0 },
    ]);
  });
});
