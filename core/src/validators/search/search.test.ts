import { aStation, lyon, paris } from '#core/booking/testing/records';
import type { TravelerCounts } from '#core/booking/travelers';
import {
  journeySearch,
  journeySearchPAX,
  journeySearchQuery,
  journeySearchWheel,
} from '#core/validators';
import { NO_KEY } from '#core/validators/rule';

const adult = { type: 'A' };
const child = { type: 'C' };
const nantes = aStation({ UICStationCode: '87000003', name: 'Nantes' });

describe('the search form', () => {
  // Midnight in Paris: still the 30th of April on the device.
  const today = '2027-04-30T22:00:00.000Z';
  const form = {
    origin: paris,
    destination: lyon,
    outboundDate: '2027-05-01',
    passengers: [adult],
  };
  const notConnected = { destination: { UICStationCode: 'destinationNotConnected' } };

  it.each<[string, object, object | undefined]>([
    ['there and back today', { inboundDate: '2027-05-01' }, undefined],
    [
      'for yesterday in Paris',
      { outboundDate: '2027-04-30' },
      { outboundDate: 'outboundLowerThanToday' },
    ],
    ['without a day', { outboundDate: undefined }, { outboundDate: 'outboundRequired' }],
    ['back too early', { inboundDate: '2027-04-30' }, { inboundDate: 'inboundLowerThanOutbound' }],
    ['with an empty return', { inboundDate: '' }, { inboundDate: NO_KEY }],
    ['to a station out of reach', { destination: nantes }, notConnected],
    ['to anywhere', { destination: { UICStationCode: 'anywhere' } }, undefined],
    ['without an origin', { origin: undefined, destination: nantes }, { origin: 'originRequired' }],
    ['for nine', { passengers: [adult, ...Array(8).fill(child)] }, undefined],
    ['for a child alone', { passengers: [child] }, { passengers: 'noAdultPassenger' }],
    ['for ten children', { passengers: Array(10).fill(child) }, { passengers: 'maxPAX' }],
    ['for nobody', { passengers: undefined }, { passengers: 'noPassengers' }],
  ])('%s', (_, change, errors) => {
    expect(journeySearch({ ...form, ...change }, today)).toEqual(errors);
  });

  it('lets the outbound day lie in the past when only the return is searched', () => {
    expect(journeySearch({ ...form, outboundDate: '2027-04-01' }, today, true)).toBeUndefined();
  });

  it('throws when the current day is invalid', () => {
    expect(() => journeySearch(form, 'soon')).toThrow('currentServiceDate should be valid');
  });
});

describe('the traveller counts', () => {
  const cardHolder = { wheelchairUser: 'A', disabilityCard: true } as const;
  const adultUser = { wheelchairUser: 'A' } as const;
  const childUser = { wheelchairUser: 'C' } as const;
  const TWO = 'wheelchairUserMaxPAX';

  it.each<[TravelerCounts, object | undefined, boolean?]>([
    [{ adults: 9, children: 0, pets: 9, nbBabies: 9 }, undefined],
    [
      { adults: 9, children: 1 },
      { adults: 'maxPAX', children: 'maxPAX' },
    ],
    [
      { adults: 1, nbBabies: 2 },
      { adults: 'maxNbBabies', nbBabies: 'maxNbBabies' },
    ],
    [
      { adults: 0, nbBabies: 1 },
      { adults: 'minAdults', nbBabies: 'maxNbBabies' },
    ],
    [
      { adults: 0, pets: 1 },
      { adults: 'maxPets', pets: 'maxPets' },
    ],
    [
      { adults: 1.5, children: -1 },
      { adults: 'integerAdults', children: 'minChildren' },
    ],
    [{ adults: 1, nbBabies: 1, disabilityCard: true }, undefined],
    [{ ...cardHolder, adults: 2 }, undefined],
    [{ ...cardHolder, adults: 3 }, { adults: TWO }, true],
    [
      { ...cardHolder, adults: 0, pets: 1 },
      { adults: 'minAdults', pets: 'maxPets' },
    ],
    [{ ...cardHolder, adults: 1, children: 1 }, { children: 'wheelchairUserNoChildAllowed' }, true],
    [{ ...cardHolder, adults: 1, nbBabies: 2 }, { nbBabies: 'wheelchairUserNoBabyAllowed' }],
    [{ ...adultUser, adults: 1, children: 1, nbBabies: 1 }, undefined],
    [
      { ...adultUser, adults: 2, children: 1, nbBabies: 0 },
      { adults: TWO, children: TWO, nbBabies: TWO },
      true,
    ],
    [{ ...childUser, adults: 1, children: 1 }, undefined],
    [{ ...childUser, adults: 1 }, { children: 'wheelchairUserMinChild' }],
    [{ ...childUser, adults: 1, children: 2 }, { children: TWO }, true],
  ])('%j give %j', (counts, errors, warns = false) => {
    expect(journeySearchPAX.validate(counts)).toEqual(errors);
    expect(journeySearchPAX.shouldWarnWheelchairShrink(counts)).toBe(warns);
  });

  it.each<[TravelerCounts, TravelerCounts]>([
    [
      { ...adultUser, adults: 2, nbBabies: 1 },
      { adults: 2, children: 0, pets: 0 },
    ],
    [
      { ...adultUser, adults: 2, children: 1 },
      { adults: 1, children: 0, pets: 0 },
    ],
    [
      { ...cardHolder, adults: 5, pets: 3 },
      { adults: 1, children: 0, pets: 1 },
    ],
    [
      { ...childUser, adults: 3, pets: 2 },
      { adults: 1, children: 1, pets: 1 },
    ],
  ])('%j shrink to %j', (counts, party) => {
    const shrunk = journeySearchPAX.wheelchairShrinkPassengers(counts);

    expect(shrunk).toEqual({ ...counts, ...party, nbBabies: 0 });
  });

  it('refuse other fields, and throw at an unknown kind of wheelchair user', () => {
    const { validate } = journeySearchPAX;

    expect(validate(JSON.parse('{ "adults": 1, "cats": 1 }'))).toEqual({ cats: NO_KEY });
    expect(() => validate(JSON.parse('{ "wheelchairUser": null }'))).toThrow(
      'Unexpected value null',
    );
  });
});

it.each([
  [{}, { hasWheelchair: 'mandatory', passengerType: 'mandatory' }],
  [{ hasWheelchair: false, passengerType: null }, undefined],
  [{ hasWheelchair: true, passengerType: 'C' }, undefined],
  [{ hasWheelchair: true, passengerType: 'B' }, { passengerType: NO_KEY }],
])('the wheelchair choice %j gives %j', (values, errors) => {
  expect(journeySearchWheel.validate(values)).toEqual(errors);
});

describe('a search link', () => {
  const link = {
    origin: paris.UICStationCode,
    destination: lyon.UICStationCode,
    outboundDate: '2027-05-03',
    passengers: [adult],
  };
  const sanitize = (change: object) =>
    journeySearchQuery.sanitize(
      { ...link, ...change },
      { stations: [paris, lyon, nantes], disabilities: ['NH', 'WH'] },
    );

  beforeAll(() => jest.useFakeTimers({ now: new Date('2027-05-02T04:00:00+02:00') }));

  it.each<[object, boolean]>([
    [{ origin: 'PT1', inboundDate: '', animalCount: '2', highContrast: '1', military: 7 }, true],
    [{ target: 'home', outboundDate: undefined, passengers: undefined }, true],
    [{ target: 'routes', outboundDate: undefined }, false],
    [{ passengers: undefined }, false],
    [{ passengers: [child] }, false],
    [{ passengers: [adult, { type: 'B' }] }, false],
    [{ passengers: [{ type: 'A', disability_type: '' }] }, false],
    [{ origin: 'Paris' }, false],
    [{ nbBabies: '-1' }, false],
    [{ highContrast: '2' }, false],
  ])('with %j is valid: %s', (change, isValid) => {
    expect(journeySearchQuery.validate({ ...link, ...change }) === undefined).toBe(isValid);
  });

  it('becomes a search', () => {
    const passengers = [{ type: 'A', disability_type: 'WH' }, child];

    expect(sanitize({ passengers, animalCount: '1', inboundDate: '', military: 'true' })).toEqual({
      origin: paris,
      destination: lyon,
      outboundDate: '2027-05-03',
      passengers: [
        { type: 'A', disabilityType: 'WH', discountCards: [] },
        { type: 'C', disabilityType: 'NH', discountCards: [] },
      ],
      nbAnimal: 1,
      nbBabies: 0,
      highContrast: false,
      military: true,
    });
  });

  it.each<[object, object]>([
    [{ destination: nantes.UICStationCode }, { origin: paris, destination: undefined }],
    [
      { origin: 'PAR', destination: nantes.UICStationCode },
      { origin: undefined, destination: nantes },
    ],
    [{ destination: 'anywhere' }, { destination: { UICStationCode: 'anywhere', name: '' } }],
    [{ passengers: undefined }, { passengers: [adult] }],
    [{ outboundDate: ['2027-05-03', '2027-05-04'] }, { outboundDate: '2027-05-02' }],
    [
      { animalCount: 'two', military: 'TRUE' },
      { nbAnimal: 0, military: false },
    ],
    [{ highContrast: '0' }, { highContrast: true }],
  ])('with %j gives %j', (change, params) => {
    expect(sanitize(change)).toMatchObject(params);
  });

  it('reaches nothing from a station that lists no connections', () => {
    const stations = [aStation({ connectedStations: undefined }), lyon];

    expect(journeySearchQuery.sanitize(link, { stations, disabilities: [] })).toMatchObject({
      origin: { name: paris.name },
      destination: undefined,
    });
  });

  it.each([[[]], [[child]], [[null]], [Array(2)], [[{ type: 'A', disability_type: 'XX' }]]])(
    'gives no search for the passengers %j',
    passengers => expect(sanitize({ passengers })).toBeNull(),
  );
});
