import * as shapes from '.';
import { fit, type Shape } from './shape';

const ends = {
  departureStation: { UICStationCode: '1', departureTimestamp: null },
  arrivalStation: { UICStationCode: '2' },
};
const journey = { ...ends, segments: [ends] };

it.each<[string, Shape, unknown, unknown]>([
  [
    'a station without its names and neighbours',
    shapes.stations,
    [{ UICStationCode: '1', synonyms: null }],
    [{ name: '', synonyms: [], connectedStations: [] }],
  ],
  [
    'an account of hardly more than an e-mail',
    shapes.account,
    { email: 'a@b.c', favouritePassengers: [{ firstName: null }], externalReferences: null },
    { favouritePassengers: [{ firstName: '' }], externalReferences: { favouritePaymentCards: [] } },
  ],
  [
    'trains with prices that are no numbers',
    shapes.searchResults,
    { outbound: [{ ...journey, price: '-', packages: [{ price: '', requiredOptions: null }] }] },
    {
      outbound: [{ price: null, packages: [{ price: undefined, requiredOptions: [] }] }],
      blocsCmsOutbound: [],
    },
  ],
  [
    'trains whose notices are empty texts or lists',
    shapes.searchResults,
    { outbound: [{ ...journey, resBannerTxt: '', resBannerImg: [] }], nextDepartureOutbound: [] },
    { outbound: [{ resBannerTxt: null, resBannerImg: null }], nextDepartureOutbound: null },
  ],
  [
    'a booking whose lists and amounts are null',
    shapes.booking,
    { error: null, passengers: [], outbound: { ...journey, price: null, options: null } },
    {
      totalVoucher: 0,
      vouchers: [],
      inbound: null,
      outbound: { price: undefined, options: [], departureStation: { departureTimestamp: '' } },
    },
  ],
  [
    'a booking whose optional records are empty texts or lists',
    shapes.booking,
    {
      error: null,
      passengers: [],
      outbound: {
        ...ends,
        segments: [{ ...ends, stayOverride: [], seatMapPassengers: [{ seat: '' }] }],
        addedPassengers: [],
      },
      customer: [],
      cancelOverride: '',
    },
    {
      outbound: {
        segments: [{ stayOverride: undefined, seatMapPassengers: [{ seat: undefined }] }],
        addedPassengers: undefined,
      },
      customer: null,
      cancelOverride: undefined,
    },
  ],
  [
    'a seat whose numbers are texts',
    shapes.booking,
    {
      error: null,
      passengers: [],
      outbound: {
        ...ends,
        segments: [
          { ...ends, seatMapPassengers: [{ seat: { carriage: '3' }, seatPrice: '12.50' }] },
        ],
      },
    },
    {
      outbound: {
        segments: [{ seatMapPassengers: [{ seat: { carriage: 3, number: '' }, seatPrice: 12.5 }] }],
      },
    },
  ],
  [
    'options without an upgrade',
    shapes.offeredOptions,
    { optionUpgrade: [] },
    { options: [], optionUpgrade: null },
  ],
  [
    'trains whose ends are not all known, or only planned',
    shapes.trafficInfo,
    [
      { stops: [{ departure: { time: '08:00' } }, { arrival: { time: '09:00' } }] },
      { stops: [{ departure: { time: '08:00' } }, { arrival: null }] },
    ],
    [{ stops: [{ departure: { realTime: '08:00' } }, { arrival: { realTime: '09:00' } }] }],
  ],
  [
    'a train with stops that are not known',
    shapes.runningTrains,
    [
      { stops: [null, { station: null, departure: null, arrival: { event: '' } }] },
      { stops: null },
    ],
    [{ stops: [{ station: { name: '' }, departure: { time: '' } }] }, { stops: [] }],
  ],
])('completes %s', (_, shape, sent, whole) => {
  expect(fit(shape, sent)?.data).toMatchObject(whole as object);
});

it('keeps a null that has a meaning, and what it does not know', () => {
  const fields = { price: null, vedereviro: { waitingSlot: null }, unknown: { field: null } };
  const { outbound } = shapes.searchResults({ outbound: [{ ...journey, ...fields }] })!;
  expect(outbound).toMatchObject([fields]);
});

it('takes no booking without its trains from the seat map', () => {
  const whole = { error: null, bookingNumber: 'ONEWAY', passengers: [], outbound: journey };
  expect(shapes.bookingFrom(whole)).toMatchObject({ bookingNumber: 'ONEWAY' });
  expect(
    shapes.bookingFrom({ ...whole, outbound: { ...journey, segments: null } }),
  ).toBeUndefined();
});
