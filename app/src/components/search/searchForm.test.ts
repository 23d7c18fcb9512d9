import type { APITypes } from '@zenta/core';
import { crashReports } from '#app/phone/crashes/crashReports';
import { savedParamsToFormState } from './sanitize';
import {
  checkSearch,
  initialSearch,
  type JourneySearchFormState as State,
  originChange,
  outboundChange,
  sanitizeParams,
  type SearchFormMode,
  searchFormModel,
  type SearchPatch,
  shownErrorsOf,
} from './searchFormModel';
import { formValuesToPassengers, passengersAndPetsToFormValues } from './travelersForm';

const station = (code: string, ...connectedStations: string[]): APITypes.StationRecord => ({
  UICStationCode: code,
  name: code,
  connectedStations,
  synonyms: [],
  parent: null,
  isAgglomeration: false,
  topOrigin: false,
  topDestination: [],
  geoData: null,
});

const paris = station('paris', 'lyon');
const lyon = station('lyon', 'paris');
const dijon = station('dijon', 'lyon');
const lille = station('lille');
const anywhere = station('anywhere');

const searchWith = (change: Partial<State> = {}): State => ({
  ...initialSearch(),
  originStation: paris,
  destinationStation: lyon,
  outboundDate: '2026-05-10',
  inboundDate: '2026-05-12',
  ...change,
});

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-04T12:00:00+02:00') });
});

describe('a change of the form', () => {
  it.each<[string, SearchPatch, Partial<State>]>([
    ['a text that is no date', { outboundDate: 'soon' }, { outboundDate: '2026-05-04' }],
    ['a day that does not exist', { inboundDate: '2027-02-31' }, { inboundDate: '2026-05-04' }],
    ['an empty return', { inboundDate: '' }, { inboundDate: undefined }],
    ['nobody', { passengers: [] }, { passengers: [{ type: 'A', disabilityType: 'NH' }] }],
    ['a station without a code', { originStation: station('') }, { originStation: undefined }],
  ])('repairs %s', (_, patch, repaired) => {
    expect(sanitizeParams(patch)).toStrictEqual(repaired);
  });

  it('reports a passenger of an unknown type, and takes it for an adult', () => {
    const report = jest.spyOn(crashReports, 'captureException').mockImplementation(() => {});
    const { passengers } = sanitizeParams({ passengers: [{ type: 'X' }] });

    expect(passengers).toEqual([{ type: 'A', disabilityType: 'NH' }]);
    expect(report.mock.calls[0]?.[0]).toMatchObject({
      name: 'ERROR in byType parsing',
      message: `passenger  {"type":"X"} has an unknown type : 'X'`,
    });
  });

  it.each<[string, Partial<State>, APITypes.StationRecord, boolean, unknown[]]>([
    ['clears destination and return in a sale', {}, dijon, false, [undefined, undefined]],
    ['keeps "anywhere"', { destinationStation: anywhere }, dijon, false, [anywhere, undefined]],
    ['keeps a destination it serves in an exchange', {}, dijon, true, [lyon, '2026-05-12']],
    ['keeps only the return when it serves none', {}, lille, true, [undefined, '2026-05-12']],
  ])('a new origin %s', (_, search, origin, isAfterSales, kept) => {
    const patch = originChange(searchWith(search), origin, isAfterSales);
    expect([patch.destinationStation, patch.inboundDate]).toEqual(kept);
  });

  it.each([
    ['2026-05-20', '2026-05-12', '2026-05-20'],
    ['2026-05-20', '2026-05-25', '2026-05-25'],
    ['2026-05-20', undefined, undefined],
  ])('leaving on %s with the return %s returns on %s', (outbound, inbound, inboundDate) => {
    expect(outboundChange({ outbound, inbound })).toEqual({ outboundDate: outbound, inboundDate });
  });
});

it('moves a saved search of last month to today, without its military cards', () => {
  expect(
    savedParamsToFormState({
      origin: paris,
      destination: lyon,
      outboundDate: '2026-04-01',
      inboundDate: '2026-04-04',
      passengers: [{ type: 'A', discountCards: [{ code: 'C01', serialNumber: '2061234567' }] }],
      isComparePrices: true,
    }),
  ).toStrictEqual({
    originStation: paris,
    destinationStation: lyon,
    outboundDate: '2026-05-04',
    inboundDate: '2026-05-07',
    passengers: [{ type: 'A', disabilityType: 'NH', discountCards: [] }],
  });
});

it.each<[string, Partial<State>, Partial<SearchFormMode>, boolean, string[]]>([
  ['a return trip', {}, {}, true, []],
  ['no way back', {}, {}, false, ['swapEnabled', 'inboundEditable']],
  [
    'the overlay of the map',
    { destinationStation: anywhere },
    { isUpdate: true, shouldShowSearchAnywhere: true },
    false,
    ['swapEnabled', 'destinationEditable'],
  ],
  [
    'the return of an exchange',
    {},
    { isAfterSales: true, direction: 'inbound' },
    true,
    ['swapEnabled', 'outboundEditable', 'inboundClearable', 'travelersEditable'],
  ],
  [
    'the outbound alone of an exchange',
    {},
    { isAfterSales: true, isReturnFixed: true, direction: 'outbound' },
    true,
    ['inboundEditable', 'inboundClearable', 'travelersEditable'],
  ],
])('locks the right controls for %s', (_, search, mode, canSwap, locked) => {
  const { canSwap: _given, ...controls } = searchFormModel(
    searchWith(search),
    { direction: 'both', ...mode },
    canSwap,
  );
  expect(Object.entries(controls).flatMap(([name, isOn]) => (isOn ? [] : name))).toEqual(locked);
});

it.each<[string, Partial<State>, object]>([
  [
    'no stations',
    { originStation: undefined, destinationStation: undefined },
    { origin: 'mandatory', destination: 'mandatory' },
  ],
  ['no train', { destinationStation: lille }, { destination: 'destinationNotConnected' }],
  ['a past day', { outboundDate: '2026-05-03' }, { outboundDate: 'invalidDate' }],
  ['a return before the outbound', { inboundDate: '2026-05-09' }, { inboundDate: 'invalidDate' }],
  ['a child alone', { passengers: [{ type: 'C' }] }, {}],
])('refuses a search with %s', (_, change, shown) => {
  const search = searchWith(change);
  const { errors, values } = checkSearch(search);

  expect(values).toBeUndefined();
  expect(shownErrorsOf(search, errors)).toEqual(shown);
});

it('accepts a past outbound day only for the exchange of a return', () => {
  const search = searchWith({ outboundDate: '2026-05-01' });

  expect(checkSearch(search, { direction: 'inbound', isAfterSales: true }).values).toBeDefined();
  expect(checkSearch(search, { direction: 'outbound', isAfterSales: true }).values).toBeUndefined();
});

it('asks for a return date on the results of the return, until one is picked', () => {
  const search = searchWith({ inboundDate: undefined });
  const { errors, values } = checkSearch(search, { direction: 'inbound' });

  expect(values).toBeUndefined();
  expect(shownErrorsOf(search, errors)).toEqual({ inboundDate: 'mandatory' });
  expect(shownErrorsOf(searchWith(), errors)).toEqual({});
});

it.each([
  [true, 1],
  [false, 0],
])('with the military switch %s, sends %i of the cards entered', (discountCard, count) => {
  const holder = {
    type: 'A' as const,
    discountCards: [{ code: 'C01', serialNumber: '2061234567' }],
  };
  const values = passengersAndPetsToFormValues([holder, holder], 0, 0);
  const passengers = formValuesToPassengers({ ...values, adults: 1, discountCard });

  expect(passengers.flatMap(({ discountCards = [] }) => discountCards)).toHaveLength(count);
});
