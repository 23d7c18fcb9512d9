import type { StationRecord } from '#core/api/records';
import { aStation } from '#core/booking/testing/records';
import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { fetchedStations } from './actions';

const { actions, selectors, utils } = Store.Stations;

const namesOf = (stations: StationRecord[]) => stations.map(station => station.name);
const station = (name: string, change?: Partial<StationRecord>) =>
  aStation({ UICStationCode: name, name, ...change });
const city = (name: string, parent?: string) => station(name, { isAgglomeration: true, parent });
const member = (name: string, parent: string) => station(name, { parent });

it.each<[string, StationRecord[], string[]]>([
  [
    'members that come first',
    [member('a', 'A'), station('x'), city('A'), member('b', 'A')],
    ['x', 'A', 'a', 'b'],
  ],
  ['a member whose agglomeration is missing', [member('a', 'A'), city('B')], ['a', 'B']],
  ['an agglomeration with a parent', [city('A', 'B'), station('x'), city('B')], ['A', 'x', 'B']],
  ['a code that comes twice', [station('x'), station('y'), station('x')], ['y', 'x']],
  ['a member of a member', [member('b', 'a'), member('a', 'A'), city('A')], ['A', 'a', 'b']],
  ['a station that is its own parent', [member('a', 'a')], ['a']],
])('orders a list with %s', (_, data, order) => {
  const map = utils.stationMapper({ data });
  utils.getStationsSortedByAgglomeration(map); // a second ordering must not add members twice
  expect(namesOf(utils.getStationsSortedByAgglomeration(map))).toEqual(order);
});

it.each([
  ['', ['Lyon', 'Lyon Centre', 'Saint-Exupéry', 'Saint-Étienne']],
  ['SAINT E', ['Lyon', 'Saint-Exupéry', 'Saint-Étienne']],
  ['lyon', ['Lyon', 'Lyon Centre']],
  [' étie ', ['Saint-Étienne']],
  ['saint  é', ['Lyon', 'Saint-Exupéry', 'Saint-Étienne']],
  ['nantes', []],
])('lists for "%s" each match under its agglomeration', (typed, listed) => {
  const lyon = [city('Lyon'), member('Lyon Centre', 'Lyon'), member('Saint-Exupéry', 'Lyon')];
  expect(namesOf(utils.searchStations([...lyon, station('Saint-Étienne')], typed))).toEqual(listed);
});

it('takes a typed name literally', () => {
  const stations = [station('Paris (all stations)'), station('Paris Est')];
  expect(namesOf(stations.filter(utils.filterByName('S (A')))).toEqual(['Paris (all stations)']);
  expect(stations.filter(utils.filterByName('.'))).toEqual([]);
});

describe('nearby stations', () => {
  const METRES_A_DEGREE = 111_194.93;
  const here = { latitude: 45, longitude: 5 };
  const north = (metres: number) => ({ ...here, latitude: 45 + metres / METRES_A_DEGREE });

  it('lie within 50 km, nearest first by whole kilometres', () => {
    const stations = [
      ...[50_001, 50_000, 1400, 600].map(metres =>
        station(`${metres}`, { geoData: north(metres) }),
      ),
      station('nowhere'),
      station('city', { geoData: here, isAgglomeration: true }),
    ];
    const nearby = utils.getNearbyStations(stations, here);

    expect(nearby.map(found => `${found.station.name}: ${found.distance}`)).toEqual([
      '1400: 1',
      '600: 1',
      '50000: 50',
    ]);
  });

  it('are empty until the device has reported its position', () => {
    const stations = [station('in the sea', { geoData: { latitude: 0.1, longitude: 0.1 } })];
    expect(utils.getNearbyStations(stations, { latitude: 0, longitude: 0 })).toEqual([]);
  });

  it('are measured on the globe', () => {
    const paris = { latitude: 48.8566, longitude: 2.3522 };
    const madrid = { latitude: 40.4168, longitude: -3.7038 };
    expect(utils.getDistanceBetweenPositions(paris, madrid)).toBe(1053);
  });
});

describe('with the list of the back end', () => {
  async function startWithStations() {
    const core = startCore({ locale: 'en-GB' });
    core.dispatch(actions.fetchStations());
    await core.settle();
    const named = (name: string) =>
      core.select(selectors.stationsSelector).find(known => known.name === name)!;
    return { ...core, named };
  }

  it('offers the picker its lists', async () => {
    const { select, named } = await startWithStations();
    const [lille, strasbourg, centre] = ['Lille', 'Strasbourg', 'Lyon Centre'].map(named);
    const lyon = select(selectors.getExtendedSearchStation(centre))!;

    expect(select(selectors.stationByUICCodeSelector(centre!.parent))).toBe(lyon);
    expect(select(selectors.destinationStationsSelector(undefined))).toEqual([]);
    expect(select(selectors.destinationStationsSelector(strasbourg))).toContain(lille);
    expect(select(selectors.canSwapStationsSelector(strasbourg, lille))).toBe(false);
    expect(select(selectors.canSwapStationsSelector(centre, named('Marseille')))).toBe(true);
    expect(select(selectors.topOriginStationsSelector)).toContain(lyon);
    expect(select(selectors.originStationsAgglomerationFreeSelector)).not.toContain(lyon);
    expect(namesOf(select(selectors.ASOriginModificationStationsSelector(centre)))).toEqual([
      lyon.name,
      'Lyon Centre',
      'Lyon Aéroport',
    ]);
    expect(
      select(selectors.AfterSaleModificationConnectedStationsSelector(centre, named('Marseille'))),
    ).toEqual([lyon, centre]);
  });

  it('keeps its lists while they reload, and after a cold start without a network', async () => {
    const { dispatch, select, settle, restart, standIn } = await startWithStations();
    const origins = select(selectors.originStationsSelector);
    standIn.play({ match: { path: '*/GetStations' }, play: 'silence' });

    dispatch(actions.fetchStations());
    expect(select(selectors.originStationsSelector)).toBe(origins);

    await restart();
    expect(select(selectors.statusSelector)).not.toBe('loading');

    standIn.setOffline(true);
    dispatch(actions.fetchStations());
    await settle();
    expect(select(selectors.errorSelector)).toBe('NETWORK_ERROR');
    expect(select(selectors.originStationsSelector)).toEqual(origins);
    expect(origins).not.toHaveLength(0);
  });

  it('reports no stations when the persisted value is not a list', () => {
    const logged = jest.spyOn(console, 'error').mockImplementation();
    const { dispatch, select } = startCore();

    dispatch(fetchedStations({ a: 1 } as never));

    expect(select(selectors.stationsSelector)).toEqual([]);
    expect(logged.mock.calls).toEqual([['bad data type in store'], [{ a: 1 }]]);
    logged.mockRestore();
  });

  it('knows a station that is no longer served, however it is typed', async () => {
    const notServed = Store.StationsNotServed;
    const { dispatch, select, settle } = startCore();
    dispatch(notServed.actions.fetchStationsNotServed());
    await settle();

    const names = select(notServed.selectors.stationsNotServedSelector);
    expect(names).toContain(notServed.utils.getComparableStationName('SAINT  etienne'));
    expect(names).not.toContain(notServed.utils.getComparableStationName('Saint-Étienne '));
  });
});
