import type { APITypes } from '@zenta/core';
import { bookingSummaryModel } from './bookingSummaryModel';

const returnTrip: APITypes.BookingSummaryRecord = {
  bookingReference: 'RETURN',
  cancelled: false,
  outboundCancelled: false,
  inboundCancelled: false,
  originSynonyms: ['Paris'],
  destinationSynonyms: [],
  trainOutboundTravelDate: '2026-05-10',
  trainInboundTravelDate: '2026-05-17',
};

it.each<[string, Partial<APITypes.BookingSummaryRecord>, string, string[], string?]>([
  ['a return trip', {}, 'arrowDouble16', ['10/05/2026', '17/05/2026'], undefined],
  [
    'a single',
    { trainInboundTravelDate: undefined },
    'arrowSimpleSmall16',
    ['10/05/2026'],
    undefined,
  ],
  [
    'a way back alone',
    { trainOutboundTravelDate: undefined },
    'arrowSimpleLeft16',
    ['17/05/2026'],
    undefined,
  ],
  [
    'a cancelled outbound',
    { outboundCancelled: true },
    'arrowDouble16',
    ['grey', '17/05/2026'],
    'common.canceledOutbound',
  ],
  [
    'a cancelled inbound',
    { inboundCancelled: true },
    'arrowDouble16',
    ['10/05/2026', 'grey'],
    'common.canceledInbound',
  ],
  [
    'a cancelled booking',
    { cancelled: true, outboundCancelled: true },
    'arrowDouble16',
    ['grey', 'grey'],
    'common.canceledTravel',
  ],
])('sums up %s', (_, change, arrow, lines, warning) => {
  const model = bookingSummaryModel({ ...returnTrip, ...change });

  expect(model).toMatchObject({ arrow, warning });
  expect(model.dates.map(line => (line.isCancelled ? 'grey' : line.date))).toEqual(lines);
});
