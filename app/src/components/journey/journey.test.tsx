import { screen } from '@testing-library/react-native';
import { i18n } from '@zenta/core';
import { draw } from '#app/design-system/testing/draw';
import { JourneyRecap } from './JourneyRecap';
import { passengerSummary } from './passengerSummary';
import { SegmentTiming } from './timing/SegmentTiming';

const NIGHT_TRAIN = {
  departureStation: { name: 'Paris', departureTimestamp: '2026-05-20T23:10:00+02:00' },
  arrivalStation: { name: 'Dijon', arrivalTimestamp: '2026-05-21T01:40:00+02:00' },
};

it.each<[Parameters<typeof passengerSummary>[1], boolean, string]>([
  [{ adults: 2, children: 0, pets: 1 }, false, 'Tarifs pour 2 adultes et 1 animal'],
  [{ adults: 1, children: 2, nbBabies: 1 }, true, 'Tarifs pour 1 Adulte, 2 Enfants et 1 Nimbo'],
  [{ adults: 0 }, false, 'Tarifs pour '],
  [undefined, false, ''],
])('names the travellers %j', (counts, keepCase, text) => {
  expect(passengerSummary(i18n({ locale: 'fr-FR' }), counts, keepCase)).toBe(text);
});

it.each([
  [1, 'Trajet direct - 2h30'],
  [3, '2 correspondances - 2h30'],
])('sums up a journey of %i trains over midnight', (trains, kind) => {
  draw(<JourneyRecap serviceInfos={{ ...NIGHT_TRAIN, segments: Array(trains).fill({}) }} />);

  expect(screen.getByText(kind)).toBeTruthy();
  expect(screen.getByText('23:10 : Paris')).toBeTruthy();
});

it.each([
  ['flat', /0h05 de correspondance/],
  ['shadowed', /Risque de correspondance/],
] as const)('tells of a tight connection in the %s presentation', (presentation, text) => {
  const connection = { rank: 1, connectionDuration: '0h05', durationUnderThreshold: true } as const;
  draw(<SegmentTiming.Vertical {...NIGHT_TRAIN} {...connection} presentation={presentation} />);

  expect(screen.getByText(text)).toBeTruthy();
});

it('does not call a train on time that will arrive late', () => {
  const eventAt = (time: string) => ({ time, realTime: time, blocked: false });
  const departure = eventAt(NIGHT_TRAIN.departureStation.departureTimestamp);
  const arrival = eventAt(NIGHT_TRAIN.arrivalStation.arrivalTimestamp);
  draw(<SegmentTiming.Vertical {...NIGHT_TRAIN} delayEvent={{ departure, arrival }} />);
  expect(screen.getAllByText(/à l.heure/)).toHaveLength(1);

  const late = {
    ...arrival,
    realTime: '2026-05-21T01:55:00+02:00',
    event: { delay: 15, message: '' },
  };
  screen.rerender(
    <SegmentTiming.Vertical {...NIGHT_TRAIN} delayEvent={{ departure, arrival: late }} />,
  );

  expect(screen.queryByText(/à l.heure/)).toBeNull();
  expect(screen.getByText('01:55')).toBeTruthy();
  expect(screen.getByText('15 min de retard')).toBeTruthy();
});
