import type { APITypes } from '@zenta/core';
import { draw } from '#app/design-system/testing/draw';
import { spoken } from '#app/testing/spoken';
import { SegmentTiming } from './SegmentTiming';

const at = (time: string) => `2027-05-12T${time}:00+02:00`;
const stop = (planned: string, expected = planned, blocked = false) =>
  ({ time: at(planned), realTime: at(expected), blocked }) as APITypes.StopEvent;

const paris = { name: 'Paris', departureTimestamp: at('09:30') };
const dijon = { name: 'Dijon', arrivalTimestamp: at('12:04') };

it.each([
  ['on time', stop('12:04'), ['12:04', 'arrivée à 12h04 - Dijon']],
  ['late', stop('12:04', '12:20'), ['12:20', 'arrivée à 12h20 - Dijon']],
  ['not at all', stop('12:04', '12:04', true), ['Gare non desservie - Dijon']],
])('speaks only what holds of a train that arrives %s', (_, arrival, expected) => {
  const delayEvent = { departure: stop('09:30', '09:42'), arrival };
  draw(
    <SegmentTiming.Vertical departureStation={paris} arrivalStation={dijon} {...{ delayEvent }} />,
  );

  const times = spoken().filter(text => /\d\d[:h]\d\d|desservie -/.test(text));
  expect(times).toEqual(['09:42', 'départ à 09h42 - Paris', ...expected]);
});
