import { type CartDetailsTypes, i18n } from '@zenta/core';
import { calendarEvents } from './calendarEvents';

type Segment = CartDetailsTypes.CartSegment;
type Cart = CartDetailsTypes.CartInfos;

const seat = { carriage: 3, number: '12', description: 'Fenêtre' };

const train = (arrival: string, more: object = {}) =>
  ({
    serviceName: '7801',
    serviceType: { name: 'ZENTA' },
    productFamilyId: 'NEXT',
    departureStation: { name: 'Paris Sud', departureTimestamp: '2026-05-20T08:00:00+02:00' },
    arrivalStation: { name: 'Lyon Centre', arrivalTimestamp: `2026-05-20T${arrival}:00+02:00` },
    seatMapPassengers: [{ seat }],
    ...more,
  }) as Segment;

const eventsOf = (outbound: Partial<Cart>, inbound?: Partial<Cart>) =>
  calendarEvents(
    {
      bookingNumber: 'A1BC23',
      cartRecap: { outbound: outbound as Cart, inbound: inbound as Cart },
    },
    i18n({ locale: 'fr-FR' }).t,
  );

it('writes an event for each train that runs', () => {
  const events = eventsOf(
    { segments: [train('10:05'), train('11:00', { isCancelled: true })] },
    { segments: [train('12:00')], state: 'Cancelled' },
  );

  expect(events).toEqual([
    {
      title: 'Paris Sud - Lyon Centre',
      startDate: '2026-05-20T06:00:00.000Z',
      endDate: '2026-05-20T08:05:00.000Z',
      location: 'Paris Sud',
      notes: expect.stringMatching(
        /A1BC23\n.* 2h5min\n.*7801\n.*ZENTA\n1 passager.*:\nPassager 1 : Voiture 3 - Fenêtre - Place 12 $/,
      ),
    },
  ]);
});

it.each<[string, Segment, RegExp]>([
  ['of less than an hour', train('08:45'), /: 45min\n/],
  ['of whole hours', train('10:00'), /: 2h\n/],
  ['without a type', train('10:00', { serviceType: {} }), /7801\n1 passager/],
  ['of classic speed', train('10:00', { productFamilyId: 'KELM' }), /Voiture 3 - Place 12 $/],
  ['on a bench', train('10:00', { productFamilyId: 'BENCH' }), /Voiture 3 - Banquette\D+$/],
])('describes a ride %s', (_, segment, notes) => {
  expect(eventsOf({ segments: [segment] })[0]?.notes).toMatch(notes);
});
