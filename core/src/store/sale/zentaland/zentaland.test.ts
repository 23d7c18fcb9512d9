import type { MapPrice } from '#core/api/records';
import { network } from '#core/assets/network';
import { aStation } from '#core/booking/testing/records';
import { fetchedStations } from '#core/store/stations/actions';
import { Sale } from '..';
import { failureIn, startBuyer } from '../testing/startBuyer';
import { stateAfter } from '../testing/states';
import { fetchedZentaland, type ZentalandFilter } from './state';
import { linesIdsOfNetwork } from './testing/linesIds';

const { actions, selectors } = Sale;
const party = { outboundDate: '', passengers: [{ type: 'A' as const }], nbAnimal: 0, nbBabies: 0 };

it('prices the whole network from the city of a station, again for each search', async () => {
  const { dispatch, request, select, standIn, station } = await startBuyer();
  const ask = () =>
    request(actions.fetchZentaland, { ...party, origin: station('parisSud') }, linesIdsOfNetwork());
  const shown = () => select(selectors.zentalandEnabledLinesAndStationsSelector);

  await ask();
  expect(select(selectors.zentalandRequestParamsSelector)?.origin).toEqual(station('paris'));
  expect(shown()?.enabledLinesIds).toEqual(new Set(linesIdsOfNetwork()));
  expect(
    shown()?.enabledStationsWithPricesAndDates.get(network.codes.madrid)?.price,
  ).toBeGreaterThan(0);
  expect(select(selectors.zentalandFilterSelector).maxPrice).toBe(shown()?.absoluteMaxPrice);

  dispatch(actions.setZentalandFilters({ maxPrice: 5 }));
  expect(shown()).toMatchObject({ isEmpty: true, enabledStationsWithPricesAndDates: new Map() });

  standIn.setOffline(true);
  expect(failureIn(await ask())).toBe('NETWORK_ERROR');
  expect(shown()).toBeUndefined();
  expect(select(selectors.zentalandFilterSelector).maxPrice).toBe(Number.MAX_SAFE_INTEGER);
});

it('is empty for a response that lists no destinations', async () => {
  const { request, select, standIn, station } = await startBuyer();
  const body = { origin: network.codes.paris };
  standIn.play({ match: { path: '*/zentaland/data' }, play: 'status', status: 200, body });
  await request(actions.fetchZentaland, { ...party, origin: station('paris') }, []);

  expect(select(selectors.zentalandEnabledLinesAndStationsSelector)?.isEmpty).toBe(true);
});

describe('a small map', () => {
  const origin = aStation({ UICStationCode: 'O', parent: 'unlisted' });
  const stations = [origin, ...[...'FSCZ'].map(UICStationCode => aStation({ UICStationCode }))];

  const at = (price: number, ...speeds: MapPrice['typeTrain'][]) =>
    [...speeds, 'both_speed' as const].map(typeTrain => ({
      typeTrain,
      price,
      outboundDate: '2026-05-20',
      inboundDate: null,
    }));
  const direct = (destination: string, prices: MapPrice[]) => ({
    destination,
    bestPriceMonoSegment: prices,
    bestPriceMultiSegment: prices,
  });

  const stateWith = (filter: Partial<ZentalandFilter>) =>
    stateAfter(
      fetchedStations(stations),
      actions.fetchZentaland({ ...party, origin }, ['line-gv-O-F', 'line-tc-O-Z-S', 'line-gv-F-C']),
      fetchedZentaland({
        origin: 'O',
        destinations: [
          direct('F', at(30, 'high_speed')),
          direct('S', at(10, 'classic_speed')),
          direct('Z', at(0, 'classic_speed')),
          direct('unlisted', at(99, 'high_speed')),
          { ...direct('C', at(57, 'high_speed')), bestPriceMonoSegment: [] },
        ],
      }),
      actions.setZentalandFilters(filter),
    );

  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

  it.each<[string, Partial<ZentalandFilter>, string, number, number]>([
    ['both speeds', {}, 'CFOS', 3, 57],
    ['neither speed', { canClassicSpeed: false, canHighSpeed: false }, 'CFOS', 3, 57],
    ['high speed', { canClassicSpeed: false }, 'CFO', 2, 57],
    ['classic speed', { canHighSpeed: false }, 'OS', 1, 10],
    ['direct trains', { withMonoSegmentOnly: true }, 'FOS', 2, 30],
    ['a budget that just fits', { maxPrice: 10 }, 'OS', 1, 10],
    ['a budget that nothing fits', { maxPrice: 9 }, '', 0, 9],
  ])('follows the filter for %s', (_, filter, codes, lines, maxPrice) => {
    const state = stateWith(filter);
    const shown = selectors.zentalandEnabledLinesAndStationsSelector(state)!;

    expect([...shown.enabledStationsWithPricesAndDates.keys()].sort().join('')).toBe(codes);
    expect(shown.enabledLinesIds.size).toBe(lines);
    expect(selectors.zentalandFilterSelector(state).maxPrice).toBe(maxPrice);
  });

  it('keeps an origin whose agglomeration is not listed', () => {
    expect(selectors.zentalandRequestParamsSelector(stateWith({}))?.origin).toBe(origin);
  });
});
