import { type Timetable, timingCards, type TimingSegment } from './timingModel';

const at = (time: string) => `2026-05-20T${time.padEnd(8, ':00')}+02:00`;

const train = (from: string, leaves: string, to: string, arrives: string): TimingSegment => ({
  departureStation: { name: from, UICStationCode: from, departureTimestamp: at(leaves) },
  arrivalStation: { name: to, UICStationCode: to, arrivalTimestamp: at(arrives) },
});

const first = train('Paris', '08:00', 'Melun', '09:00');
const second = train('Melun', '09:40', 'Sens', '10:30');
const cardsOf = (timetable: Timetable) => timingCards(timetable, 'H[h]mm');

const arrivingAt = (time: string) => ({
  segmentsDelayEvents: [{ arrival: { time: at('09:00'), realTime: at(time), blocked: false } }],
});

it.each<[string, Partial<Timetable>, object]>([
  [
    'without live data',
    {},
    {
      connectionDuration: '0h40',
      originalConnectionDuration: undefined,
      isConnectionSameStation: true,
    },
  ],
  [
    'after a delay',
    arrivingAt('09:15'),
    { connectionDuration: '0h25', originalConnectionDuration: '0h40' },
  ],
  [
    'of ten minutes',
    arrivingAt('09:30'),
    { connectionDuration: '0h10', durationUnderThreshold: false },
  ],
  ['of a second less', arrivingAt('09:30:01'), { durationUnderThreshold: true }],
  [
    'that is missed',
    arrivingAt('09:45'),
    { connectionDuration: '0h00', durationUnderThreshold: true },
  ],
  [
    'from another station',
    { segments: [first, train('Orly', '09:40', 'Sens', '10:30')] },
    { isConnectionSameStation: false },
  ],
])('describes a connection %s', (_, change, connection) => {
  const [before, after] = cardsOf({ segments: [first, second], ...change });

  expect(before).toMatchObject(connection);
  expect(after).not.toHaveProperty('connectionDuration');
});

it('ranks the trains only when there are several', () => {
  const ranksOf = (...segments: TimingSegment[]) => cardsOf({ segments }).map(card => card.rank);

  expect(ranksOf(first)).toEqual([undefined]);
  expect(ranksOf(first, second, second)).toEqual([1, 0, -1]);
});

it.each<[string, Partial<TimingSegment>, string | undefined, boolean[]]>([
  ['no station of an ordinary train', {}, undefined, [false, false]],
  ['the station that is named', {}, 'Paris', [true, false]],
  [
    'a station that the train leaves out',
    { stationsCrossedOut: ['Melun'] },
    undefined,
    [false, true],
  ],
  ['both stations of a cancelled train', { serviceCrossedOut: true }, undefined, [true, true]],
])('strikes out %s', (_, change, disruptedStation, struck) => {
  const [card] = cardsOf({ segments: [{ ...first, ...change }], disruptedStation });

  expect(
    [card?.departureStation, card?.arrivalStation].map(end => end?.isDisruptedStation),
  ).toEqual(struck);
});
