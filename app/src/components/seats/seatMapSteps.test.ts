import { nextSeatMap } from './seatMapSteps';

const flags = { outboundSecondSegmentHasSeatMap: true, inboundFirstSegmentHasSeatMap: true };
const OUTBOUND = { direction: 'outbound', segmentIndex: 1 } as const;
const INBOUND = { direction: 'inbound', segmentIndex: 0 } as const;

it.each([
  ['the contact form', undefined, OUTBOUND],
  ['the last outbound map', OUTBOUND, INBOUND],
  ['the last map of all', INBOUND, undefined],
])('skips the trains without a seat map after %s', (_, current, next) => {
  const params = next && { ...next, trackingSubKey: next.direction };
  expect(nextSeatMap(flags, current)?.[1]).toEqual(params);
});
