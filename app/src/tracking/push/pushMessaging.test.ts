import { push } from '#app/phone/notifications/push';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { returnTrip } from '#app/tracking/testing/returnTrip';
import { pushMessaging } from './pushMessaging';

const events = () => callsOf('push', 'trackEvent');

beforeEach(resetPhone);
afterEach(() => jest.restoreAllMocks());

it.each([
  ['allowed', expect.stringMatching(/./)],
  ['limited', null],
  ['failing', null],
] as const)('hands on the advertising id only when allowed: %s', async (advertising, id) => {
  phone.set({ advertising });
  pushMessaging.init();
  await new Promise(setImmediate);

  expect(callsOf('push', 'saveUser')).toEqual([[{ attributionIdentifier: id }]]);
});

it('shortens the keys of an event, and sends its options as tags', () => {
  pushMessaging.trackEvent('logged_in');
  pushMessaging.trackEvent('booked_trip_2', {
    outboundDepartureDate: '2026-05-04',
    inboundArrivalCity: 'Paris',
    totalPassengerCount: 2,
    outboundOptions: ['luggage', 'pram'],
    inboundOptions: ['bike'],
    otherOptions: ['flex'],
  });

  const attributes = {
    A_departure_date: '2026-05-04',
    R_arrival_city: 'Paris',
    total_passenger_count: 2,
  };
  expect(events()).toEqual([
    ['logged_in'],
    ['booked_trip_2', '', { attributes, tags: ['A_luggage', 'A_pram', 'R_bike'] }],
  ]);
});

it('reports each train of a downloaded ticket', () => {
  const single = { ...returnTrip, inbound: null };
  pushMessaging.trackDownloadedBookingEvent(returnTrip);
  pushMessaging.trackDownloadedBookingEvent(returnTrip, 'inbound');
  pushMessaging.trackDownloadedBookingEvent(single, 'inbound');

  const first = {
    id_trip: 'A1BC23',
    trip_type: 'AR_A_1',
    date: '2026-05-04',
    train_number: '7801',
    date_train_departure: '2026-05-04_7801_1',
    departure_date: '2026-05-04T08:00:00+02:00',
    departure_station_uic: '1',
    arrival_date: '2026-05-04T10:00:00+02:00',
    arrival_station_uic: '2',
  };
  expect(events()).toMatchObject(
    [first, { trip_type: 'AR_A_2' }, { trip_type: 'AR_R_D' }].map(attributes => [
      'downloaded_ticket_trains',
      '',
      { attributes },
    ]),
  );
  expect(pushMessaging.getSegmentTripType(single, 'outbound', 1)).toBe('AS_A_2');
});

it('silently drops events when the service does not support them', () => {
  const warn = jest.spyOn(console, 'warn');
  const { trackEvent } = push;
  push.trackEvent = undefined;
  pushMessaging.trackDownloadedBookingEvent(returnTrip);
  push.trackEvent = trackEvent;

  expect([events(), warn.mock.calls]).toEqual([[], []]);
});
