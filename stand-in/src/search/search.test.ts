/*
 * Runs searches, bookings, alerts and price requests through a simulated traveller and checks the
 * answers. Days are given as offsets through `inDays`. Most cases share one traveller, while those
 * that need another time of day or a moving clock create their own. The calendar, the table and
 * the map are checked against the plain journey search, so a change to how offers are priced must
 * keep these views in step.
 */
import { Assets, type APITypes } from '@zenta/core';
import { first } from '../frame/lists';
import { cityOf } from '../railway/network';
import { adult, child, codes, inDays, train, traveller, type Place } from '../testing/traveller';

const { search, send, book } = traveller();

const wheelchair = { passengers: [{ ...adult, disabilityType: 'WH' }] };
const some = expect.any(String);
/**
 * Drops null prices but keeps a price of 0, since `??` replaces null and undefined only.
 */
const prices = (entries: { price: number | null }[]) => entries.flatMap(({ price }) => price ?? []);

// The last column lists the segments of one journey, and every journey found must have the same
// ones. Between Lille and Toulouse the traveller changes stations in Paris, so the second segment
// starts elsewhere than the first one ends.
it.each<[Place, Place, number, string]>([
  ['paris', 'marseille', 8, 'Paris Sud - Marseille'],
  ['lyon', 'madrid', 3, 'Lyon Aéroport - Barcelona, Barcelona - Madrid'],
  ['lille', 'toulouse', 5, 'Lille - Paris Est, Paris Ouest - Toulouse'],
])('finds from %s to %s %i journeys: %s', async (from, to, count, trains) => {
  const found = (await search(from, to, 3)).outbound.map(({ segments }) =>
    segments.map(each => `${each.departureStation.name} - ${each.arrivalStation.name}`).join(', '),
  );
  expect(found).toEqual(Array(count).fill(trains));
});

// The columns after the places are the days ahead, the extra request fields, the name of the
// notice and the next departure. A day without trains on day 6 points to day 7, and a day in the
// past points to today. The last column is undefined where the closure is not `NO_RESULTS`, or
// where no train follows within the week.
it.each<[string, Place, Place, number, object, string, string | undefined]>([
  ['on a Sunday without trains', 'parisOuest', 'orleans', 6, {}, 'NO_RESULTS', inDays(7)],
  ['on a day that has passed', 'paris', 'lyon', -3, {}, 'NO_RESULTS', inDays(0)],
  ['where there is no way', 'lille', 'strasbourg', 3, {}, 'NO_RESULTS', undefined],
  ['too far ahead', 'paris', 'lyon', 271, {}, 'OUT_OF_SALES', undefined],
  ['for a wheelchair at classic speed', 'paris', 'melun', 5, wheelchair, 'KELM_UFR_VC', undefined],
  ['for a wheelchair today', 'paris', 'marseille', 0, wheelchair, 'GV_UFR_ACC', undefined],
  ['for a wheelchair tomorrow', 'paris', 'marseille', 1, wheelchair, 'GV_UFR_ACC', undefined],
])('says why there is no train %s', async (_, from, to, days, party, name, nextDay) => {
  const response = await search(from, to, days, party);
  expect(response).toMatchObject({ outbound: [], blocsCmsOutbound: [{ name }] });
  // The optional chaining turns a null departure into undefined, which is what the table holds.
  expect(response.nextDepartureOutbound?.date).toBe(nextDay);
});

// Day 270 is still on sale and day 271 is not, so these two days sit on either side of the limit.
it('sells the outbound when only the inbound is too far ahead', async () => {
  const response = await search('paris', 'marseille', 270, { inboundDate: inDays(271) });
  expect(response.outbound).toHaveLength(8);
  expect(response).toMatchObject({ inbound: [], blocsCmsInbound: [{ name: 'OUT_OF_SALES_AR' }] });
});

it('leaves out the trains that have left, and those that the other journey of that day rules out', async () => {
  const noon = (days: number) => `${inDays(days)}T12:00:00+02:00`;
  // Asks for both directions on day 5 and returns the two counts, outbound first.
  const counts = async (bounds: object) => {
    const { outbound, inbound } = await search('paris', 'marseille', 5, {
      inboundDate: inDays(5),
      ...bounds,
    });
    return [outbound.length, inbound?.length];
  };

  // An outbound that arrives at noon leaves 5 of the 8 trains back.
  expect(await counts({ outboundArrivalTimestamp: noon(5) })).toEqual([8, 5]);
  // A return that departs at noon leaves the 2 outbound trains that arrive before it.
  expect(await counts({ inboundDepartureTimestamp: noon(5) })).toEqual([2, 8]);
  // These bounds fall on days 9 and 1, not on day 5, so they remove nothing.
  expect(
    await counts({ outboundArrivalTimestamp: noon(9), inboundDepartureTimestamp: noon(1) }),
  ).toEqual([8, 8]);
  // A traveller whose clock stands at noon today finds 5 of the 8 trains still to leave.
  expect((await traveller({}, noon(0)).search('paris', 'marseille', 0)).outbound).toHaveLength(5);
});

it('sends the holder of a disability card to customer care for a classic train', async () => {
  const passengers = [{ ...adult, disabilityType: 'DCH' }];
  // The train keeps its price and does not count as full, but it has no packages to book and
  // carries a message instead.
  expect(first((await search('paris', 'melun', 5, { passengers })).outbound)).toMatchObject({
    full: false,
    price: expect.any(Number),
    packages: [],
    messageUfrKelm: some,
  });
});

it('charges nothing for the companion of a disability card holder', async () => {
  const priceFor = async (...disabilities: string[]) => {
    const passengers = disabilities.map(disabilityType => ({ ...adult, disabilityType }));
    return first((await search('paris', 'marseille', 5, { passengers })).outbound).price ?? 0;
  };
  const alone = await priceFor('NH');
  // The first pair pays as much as one passenger alone. The second pays twice that, so the
  // companion travels free in the first case only.
  expect([await priceFor('DCH', 'ACC'), await priceFor('WH', 'ACC')]).toEqual([alone, 2 * alone]);
});

// Each train of this line shows one state of the app, so the cases pin down train numbers and
// times. Changing the line's timetable or traits means changing this table too.
describe('the show-case line', () => {
  const full = { full: true, price: null, packages: [] };
  // Adds the fields of a direct resale to a full train; three trains of the table share it.
  const direct = {
    ...full,
    vedereviro: { canVedereviroDirect: true, vedereviroPrices: { children: 0 } },
  };
  // A train that is not on sale yet has no price, but it has a message and an offer to register.
  const notYet = {
    price: null,
    kelmSalesOpeningMessage: some,
    registrationSalesOpening: { canRegister: true },
  };
  const family = (productFamilyId: string, more?: object) => ({ productFamilyId, ...more });
  const to = (name: string) => ({ arrivalStation: { name } });

  // Each row names a train, its departure time and the part of its record that matters. Properties
  // left out are not checked, but lists must have the same length: `packages: []` means none at
  // all, and three segments mean exactly three.
  it.each<[number, string, object]>([
    [7901, '06:04', { price: 0, isPromo: true, promoMessage: some, isBestPrice: false }],
    [7903, '07:04', { isBestPrice: true, isPromo: false }],
    [
      7905,
      '08:04',
      {
        remainingSeats: 3,
        packages: [{ physicalRemainingSeats: 3 }, { physicalRemainingSeats: 2 }],
      },
    ],
    [7907, '09:04', { ...full, vedereviro: { canVedereviro: false } }],
    [
      7909,
      '10:04',
      { ...full, vedereviro: { canVedereviro: true, scoreMessage: some, waitingSlot: null } },
    ],
    [7911, '11:04', { ...full, vedereviro: { canVedereviroDirect: false, waitingSlot: 2 } }],
    [7913, '12:04', direct],
    [7915, '13:04', direct],
    [7917, '14:04', direct],
    [7919, '15:04', { full: false, segments: [{ restrictionException: { message: some } }] }],
    [7921, '16:04', { ...notYet, segments: [{ serviceType: { code: 'ZENTA_LC' } }] }],
    [7923, '17:04', notYet],
    [
      7925,
      '18:04',
      { packages: [family('NEXT'), family('PLUS', { isPackageFull: true }), family('BENCH')] },
    ],
    [7927, '19:04', { segments: [family('NEXT', to('Melun')), family('BENCH', to('Dijon'))] }],
    [7929, '20:04', { segments: [to('Melun'), to('Orléans'), to('Dijon')] }],
    [7931, '20:34', { packages: [family('KELM', { color: 'blue' })] }],
    [
      7933,
      '21:04',
      { packages: [family('NEXT', { name: 'Basique' }), family('PLUS'), family('WHEEL')] },
    ],
    [7935, '21:34', { full: false }],
    [7937, '22:04', { full: false }],
  ])('has train %i at %s', async (number, clock, expected) => {
    const { outbound } = await search('parisEst', 'dijon', 2, { email: 'alice@example.test' });
    const departureStation = { departureTimestamp: `${inDays(2)}T${clock}:00+02:00` };
    expect(train(outbound, number)).toMatchObject({ departureStation, ...expected });
  });

  // The trains back have even numbers, read from the first four characters of the id, and two
  // packages each. That contrasts with the odd numbers and special states of the outbound trains.
  it('has ordinary trains back', async () => {
    const { outbound } = await search('dijon', 'parisEst', 2);
    expect(
      outbound.map(({ id, packages }) => [Number(id.slice(0, 4)) % 2, packages.length]),
    ).toEqual(Array(6).fill([0, 2]));
  });

  it('books nothing but what it offers', async () => {
    const { outbound } = await search('parisEst', 'dijon', 2);
    const { packages } = train(outbound, 7903);
    // The packages of train 7903, which is on sale, are put on each of the three others, since a
    // full train such as 7907 comes with an empty list. The answer must still be 409.
    const statuses = [7907, 7919, 7921].map(
      async number => (await book({ ...train(outbound, number), packages })).status,
    );
    expect(await Promise.all(statuses)).toEqual([409, 409, 409]);
    // Train 7925 is on sale, but its PLUS package is marked as full in the table above, so booking
    // that package is refused.
    expect((await book(train(outbound, 7925), 'PLUS')).status).toBe(409);
  });
});

describe('the alert for the opening of sales', () => {
  const email = 'nora@example.test';
  const alert = (serviceName: string, from: Place, to: Place, days: number) => ({
    email,
    serviceName,
    origin: codes[from],
    destination: codes[to],
    date: inDays(days),
  });

  // Train 7921 waits for its sales and accepts the alert. Train 7923 answers 409 although nobody
  // registered here, because its traits say so, and 7903 is on sale already.
  it.each([
    ['7921', 200],
    ['7923', 409],
    ['7903', 400],
  ])('responds for train %s with %i', async (number, status) => {
    expect((await send('POST /Sale/register', alert(number, 'parisEst', 'dijon', 3))).status).toBe(
      status,
    );
  });

  it('is taken once, and sent when the train goes on sale', async () => {
    // A traveller of its own, because the test moves the clock forward and counts the mails.
    const { standIn, passSeconds, ...device } = traveller();
    const firstTrain = async () =>
      first((await device.search('parisSud', 'melun', 41, { email })).outbound);
    const register = () =>
      device.send('POST /Sale/register', alert('7101', 'parisSud', 'melun', 41));

    expect(await firstTrain()).toMatchObject({ price: null, kelmSalesOpeningMessage: some });
    // The two calls run one after the other, as the second `await` starts when the first has
    // ended. The order of the statuses therefore shows that only the first is accepted.
    expect([(await register()).status, (await register()).status]).toEqual([200, 409]);
    expect((await firstTrain()).registrationSalesOpening.isRegistered).toBe(true);

    // One day passes, 24 × 3,600 = 86,400 seconds, and that is enough for the same train to go on
    // sale.
    passSeconds(86_400);
    expect((await firstTrain()).price).toBeGreaterThan(0);
    // One mail confirms the registration and one announces the sales. The refused second attempt
    // sends none.
    expect(standIn.mails().map(({ to }) => to)).toEqual([email, email]);
  });
});

describe('the prices of days', () => {
  // A child and an animal are part of the request, so the prices compared are those of a whole
  // party and not of one adult.
  const query = {
    origin: codes.parisOuest,
    destination: codes.tours,
    passengers: [adult, child],
    nbAnimal: 1,
  };
  const calendar = async (direction: string, begin: number, end: number) =>
    (
      await send<APITypes.DayPrice[]>('POST /Calendar/prices', {
        ...query,
        direction,
        begin: inDays(begin),
        end: inDays(end),
      })
    ).data;

  it.each(['outbound', 'inbound'] as const)(
    'are the lowest of the %s search of each day',
    async direction => {
      // From day -1 to day 28 both ends count, which makes 30 days. The first has passed, so the
      // list also covers a day without a price.
      const days = await calendar(direction, -1, 28);
      const lowest = Math.min(...prices(days));
      expect(days).toHaveLength(30);
      expect(days.filter(({ isPromo }) => isPromo).length).toBeGreaterThanOrEqual(2);

      for (const { date, price, isBestPrice, isPromo } of days) {
        // Both dates are the same day, so one search serves either direction of the test.
        const dates = { ...query, outboundDate: date, inboundDate: date };
        const services = (await search('parisOuest', 'tours', 0, dates))[direction] ?? [];
        // `Math.min` of an empty list is `Infinity`, so a day with a null price matches a search
        // without any priced train.
        expect(price ?? Infinity).toBe(Math.min(...prices(services)));
        expect(isBestPrice).toBe(price === lowest);
        expect(isPromo).toBe(services.some(({ promoMessage }) => promoMessage));
      }
    },
  );

  it('are there from Paris to Marseille on every day that is on sale', async () => {
    const { data } = await send<APITypes.DayPrice[]>('POST /Calendar/prices', {
      ...query,
      origin: codes.paris,
      destination: codes.marseille,
      direction: 'outbound',
      begin: inDays(0),
      end: inDays(271),
    });
    // Of the 272 days asked for, exactly one may lack a price: day 271, the first that is not on
    // sale. The match also fails if a second day is in the list.
    expect(data.filter(({ price }) => !price)).toMatchObject([{ date: inDays(271) }]);
  });

  it('add up in the table, which also lists the pairs that cannot be sold', async () => {
    // Two outbound days and four inbound days give 2 × 4 = 8 pairs, with the inbound day changing
    // fastest.
    const [outboundBeginDate, outboundEndDate, inboundBeginDate, inboundEndDate] = [2, 3, 1, 4].map(
      inDays,
    );
    const windows = { outboundBeginDate, outboundEndDate, inboundBeginDate, inboundEndDate };
    const { data } = await send<APITypes.PivotPrice[]>('POST /Calendar/pricesPivotTable', {
      ...query,
      ...windows,
    });
    // The outbound of day 2 and the return of day 4 are days apart, so the cheapest of each can be
    // added without any clash of times.
    const [there = 0, back = 0] = prices([
      ...(await calendar('outbound', 2, 2)),
      ...(await calendar('inbound', 4, 4)),
    ]);

    expect(data).toHaveLength(8);
    // The first pair goes out on day 2 and comes back on day 1. It is listed without a price and
    // never marked as best.
    expect(data[0]).toMatchObject({ inboundDate: inDays(1), price: null, isBestPrice: false });
    // Index 3 is the fourth inbound day of the first outbound day, so day 2 with day 4.
    expect(data[3]).toMatchObject({
      outboundDate: inDays(2),
      inboundDate: inDays(4),
      price: there + back,
    });
  });
});

describe('the map of prices', () => {
  const map = async (dates: object) =>
    (
      await send<APITypes.PriceMap>('POST /zentaland/data', {
        origin: codes.paris,
        passengers: [adult],
        ...dates,
      })
    ).data;

  it('prices every other city from Paris, and none at 5 euros', async () => {
    // An empty string and null both stand for no date, so the map looks at its default days.
    const { origin, destinations } = await map({ outboundDate: '', inboundDate: null });
    const cities = new Set(Assets.network.stations.map(({ code }) => cityOf(code)));

    // The map does not list its own origin, so that is added before the comparison with the cities
    // of the network.
    expect(new Set([origin, ...destinations.map(({ destination }) => destination)])).toEqual(
      cities,
    );
    expect(
      Math.min(...prices(destinations.flatMap(each => each.bestPriceMultiSegment))),
    ).toBeGreaterThan(5);
  });

  it('shows the price that the search of its days then finds', async () => {
    const { destinations } = await map({ outboundDate: inDays(3), inboundDate: inDays(4) });
    const { outbound, inbound = [] } = await search('paris', 'madrid', 3, {
      inboundDate: inDays(4),
    });
    // The days differ, so the cheapest train of each direction can be combined.
    const price = Math.min(...prices(outbound)) + Math.min(...prices(inbound));

    // No direct train serves this pair, so the list for one segment is empty. The other must hold
    // exactly these two entries, which shows that no trip there and back runs wholly on classic
    // trains.
    expect(destinations.find(({ destination }) => destination === codes.madrid)).toMatchObject({
      bestPriceMonoSegment: [],
      bestPriceMultiSegment: [
        { typeTrain: 'both_speed', price, outboundDate: inDays(3), inboundDate: inDays(4) },
        { typeTrain: 'high_speed', price },
      ],
    });
  });
});
