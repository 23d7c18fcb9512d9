import { nextDepartureModel, type NextDepartureTrip, shownSegmentsOf } from './nextDepartureModel';

const train = (from: string, to: string, change = {}) => ({
  departureStation: { UICStationCode: from },
  arrivalStation: { UICStationCode: to },
  ...change,
});

const tripOf = (first = {}, second = {}, infoService?: object) =>
  ({
    segments: [train('lille', 'paris', first), train('paris', 'nantes', second)],
    infoService,
  }) as unknown as NextDepartureTrip;

const cancelled = (herited: boolean, displayPinkTitle?: string) => ({
  cancelOverrides: [{ herited, displayPinkTitle }],
});

it.each<[string, NextDepartureTrip, string[]]>([
  ['no live information', tripOf(), ['firstTrain']],
  ['trains on time', tripOf({}, {}, {}), ['isOnTime', 'firstTrain']],
  [
    'a late connection',
    tripOf({}, {}, { delayEventSummary: { isCorrespondanceDelayed: true } }),
    ['delay'],
  ],
  [
    'a first train that does not run',
    tripOf({ serviceCrossedOut: true }),
    ['isDepartureDeleted', 'firstTrain'],
  ],
  [
    'no stop at its end',
    tripOf({}, { stationsCrossedOut: ['nantes'] }),
    ['isArrivalDeleted', 'firstTrain'],
  ],
  ['an inherited disruption only', tripOf(cancelled(true, 'Supprimé')), ['firstTrain']],
  [
    'a disruption of its second train',
    tripOf(cancelled(true), cancelled(false, 'Supprimé')),
    ['disruption'],
  ],
])('the header of a trip with %s', (_, trip, shown) => {
  const { hasConnection: _always, ...model } = nextDepartureModel(trip, false);
  expect(Object.entries(model).flatMap(([name, value]) => (value ? name : []))).toEqual(shown);
});

it('keeps the position of a train after a cancelled one, which finds its tickets', () => {
  expect(shownSegmentsOf(tripOf({ isCancelled: true })).map(({ id }) => id)).toEqual(['1']);
});
