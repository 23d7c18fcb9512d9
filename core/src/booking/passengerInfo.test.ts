import { getPassengersCard, getPassengersCardByCode } from './discountCards';
import { getPassengerInfo, getPassengersInfo, getPassengersName } from './passengerInfo';
import { aParty, aPassenger, aSegment, lyon, paris } from './testing/records';

const stations = [paris, lyon];

it('gives a passenger one place for each train, between the short names of its stations', () => {
  const segments = [aSegment(), aSegment({ seatMapPassengers: [] })];

  expect(getPassengerInfo({ passenger: aPassenger(), segments, stations })).toStrictEqual({
    name: 'Ada Morel',
    birthDate: '12/03/1990',
    seats: [
      {
        carriage: 3,
        number: '41',
        description: 'Window',
        name: null,
        unavailableSeat: false,
        origin: { name: 'Paris' },
        destination: { name: 'Lyon Centre' },
      },
      undefined,
    ],
  });
});

it.each([
  ['whose seat map is closed', aSegment(), false, true],
  ['whose seat map is open', aSegment(), true, false],
  ['on a bench, whatever the seat map', aSegment({ productFamilyId: 'BENCH' }), true, true],
])('marks a seat %s', (_, segment, isOpen, unavailableSeat) => {
  const { seats } = getPassengerInfo({
    passenger: aPassenger(),
    segments: [segment],
    stations,
    seatmapsAvailable: { [segment.serviceIdentifier]: isOpen },
  });

  expect(seats).toMatchObject([{ unavailableSeat }]);
});

it('names those who have a name, and describes those who have a birth date too', () => {
  const passengers = aParty(
    { firstName: '', lastName: '' },
    { firstName: '' },
    { type: 'C', firstName: 'Léo', birthDate: null },
  );

  expect(getPassengersName(passengers)).toEqual({ adults: ['Morel'], children: ['Léo Morel'] });
  expect(getPassengersInfo({ passengers, stations })).toMatchObject({
    adults: [{ name: 'Morel' }],
    children: [],
  });
});

it("classifies a passenger's cards by the first one", () => {
  const [military, family] = [{ code: 'C01' }, { code: 'FAM1' }];
  const passengers = aParty(
    { discountCards: [{ code: '' }, military] },
    { discountCards: [military, family] },
    { type: 'C', discountCards: [family] },
  );

  expect(getPassengersCard(passengers)).toEqual({ adults: [military, family], children: [family] });
  expect(getPassengersCardByCode(passengers, 'FAM1')).toEqual({ adults: [], children: [family] });
});
