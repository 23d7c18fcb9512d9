import type { BookingRecord, Travel } from '#core/api/records';
import { aBooking, aStop, aTravel, lyon, paris } from '#core/booking/testing/records';
import { Store } from '#core/index';
import { resumed } from '#core/store/resume';
import { fetchedStations } from '#core/store/stations/actions';
import { startCore } from '#core/testing/startCore';
import { fetchedServiceInfo, refreshedNextTripVedereviroEligibility } from './actions';

const { actions, selectors } = Store.SavedBookings;
const NOW = '2027-05-01T12:00:00+02:00';
const MONTH = 30 * 24;

const inHours = (hours: number) => new Date(Date.parse(NOW) + hours * 3_600_000).toISOString();
/** Two hours from Paris to Lyon. */
const leavingIn = (hours: number, change?: Partial<Travel>) =>
  aTravel({
    departureStation: aStop({ departureTimestamp: inHours(hours) }),
    arrivalStation: aStop({ ...lyon, arrivalTimestamp: inHours(hours + 2) }),
    ...change,
  });
const booking = (bookingNumber: string, outbound: Travel, inbound: Travel | null = null) =>
  aBooking({ bookingNumber, outbound, inbound });
const cancelled = { state: 'Cancelled' } as const;

function startWith(...bookings: BookingRecord[]) {
  const core = startCore({ now: NOW });
  core.dispatch(fetchedStations([paris, lyon]));
  for (const kept of bookings) core.dispatch(actions.saveSaleBooking(kept));
  return core;
}

it('gives the same trip and lists until something in them changes', async () => {
  const { dispatch, pass, select } = startWith(booking('A', leavingIn(1)));
  const trip = select(selectors.nextDepartureTripSelector);
  const list = select(selectors.upcomingBookingsSelector);
  expect([trip, ...list]).toMatchObject([{ bookingReference: 'A' }, { bookingReference: 'A' }]);

  await pass(60_000);
  dispatch(resumed());
  expect(select(selectors.nextDepartureTripSelector)).toBe(trip);
  expect(select(selectors.upcomingBookingsSelector)).toBe(list);

  await pass(10 * 3_600_000);
  dispatch(resumed());
  expect(select(selectors.nextDepartureTripSelector)).toBeNull();
  expect(select(selectors.upcomingBookingsSelector)).toEqual([]);
});

it('lists a booking as upcoming until eight hours after its last departure', () => {
  const { select } = startWith(
    booking('RETURN', leavingIn(-50), leavingIn(50)),
    booking('LONG AGO', leavingIn(-100)),
    booking('JUST OVER', leavingIn(-8)),
    booking('ARRIVED', leavingIn(-7.9)),
  );
  const numbersOf = (list: { bookingReference: string }[]) =>
    list.map(item => item.bookingReference);

  expect(numbersOf(select(selectors.upcomingBookingsSelector))).toEqual(['ARRIVED', 'RETURN']);
  expect(numbersOf(select(selectors.oldBookingsSelector))).toEqual(['JUST OVER', 'LONG AGO']);
});

it.each([
  ['one way', leavingIn(1, cancelled), null, true],
  ['half of a return trip', leavingIn(1, cancelled), leavingIn(9), false],
  ['all of a return trip', leavingIn(1, cancelled), leavingIn(9, cancelled), true],
])('sums up a booking with %s cancelled', (_, outbound, inbound, isCancelled) => {
  const { select } = startWith(booking('A', outbound, inbound));

  expect(select(selectors.upcomingBookingsSelector)).toMatchObject([
    {
      cancelled: isCancelled,
      outboundCancelled: true,
      origin: 'Paris Sud',
      originSynonyms: ['Paris'],
      destinationSynonyms: [''],
    },
  ]);
});

it.each<[string, BookingRecord[], string | null]>([
  ['a train under way', [booking('A', leavingIn(-1))], 'A outbound'],
  ['a train that has arrived', [booking('A', leavingIn(-2.1))], null],
  ['a traveller who has yet to return', [booking('A', leavingIn(-3), leavingIn(9))], 'A inbound'],
  [
    'a cancelled train',
    [booking('A', leavingIn(1, cancelled)), booking('B', leavingIn(9))],
    'B outbound',
  ],
  [
    'a long stay that begins first',
    [booking('A', leavingIn(9)), booking('B', leavingIn(1), leavingIn(MONTH))],
    'B outbound',
  ],
])('finds the next trip with %s', (_, bookings, next) => {
  const trip = startWith(...bookings).select(selectors.nextDepartureTripSelector);
  expect(trip && `${trip.bookingReference} ${trip.direction}`).toBe(next);
});

it.each([
  ['its train', 'A', 'outbound', '2027-05-01', true],
  ['another booking', 'B', 'outbound', '2027-05-01', false],
  ['the way back', 'A', 'inbound', '2027-05-01', false],
  ['its train on another day', 'A', 'outbound', '2027-05-02', false],
] as const)(
  'gives the next trip the news of %s, or not',
  (_, bookingNumber, direction, circulationDate, isShown) => {
    const { dispatch, select } = startWith(booking('A', leavingIn(1)));
    const data = [{ serviceName: '7801', circulationDate, stops: [] }];

    dispatch(fetchedServiceInfo({ bookingNumber, direction, data }));

    expect(!!select(selectors.nextDepartureTripSelector)?.infoService).toBe(isShown);
  },
);

it.each([
  ['may be offered', 'A', null, true],
  ['is on offer', 'A', 1, false],
  ['is not the one that was checked', 'B', null, false],
])('invites to resell a ticket that %s, or not', (_, checked, waitingSlot, isInvited) => {
  const { dispatch, select } = startWith(booking('A', leavingIn(1)));
  const outbound = leavingIn(1, { vedereviro: { canVedereviro: true, waitingSlot } });

  dispatch(refreshedNextTripVedereviroEligibility(booking(checked, outbound)));

  expect(select(selectors.canShowNextDepartureResaleBannerSelector)).toBe(isInvited);
});
