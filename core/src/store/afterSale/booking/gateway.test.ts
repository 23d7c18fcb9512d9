import type { BookingRecord } from '#core/api/records';
import { aBooking, aTravel } from '#core/booking/testing/records';
import { afterSaleGateway } from './gateway';

const BEFORE = '2026-05-01T10:00:00+02:00';
const LATER = '2026-05-04T08:15:00+02:00';

it.each<[string, Partial<BookingRecord>, boolean]>([
  ['paid', {}, true],
  [
    'paid, for a train cancelled since',
    { price: 0, outbound: aTravel({ state: 'Cancelled', price: 0 }) },
    true,
  ],
  ['dropped at its expiry', { lastModified: BEFORE }, false],
  ['still held', { expiryTimestamp: LATER }, false],
  ['waiting for the bank', { paymentPending: true }, false],
  ['owing a fee to customer care', { crcPending: true }, false],
])('detects whether a change that is %s has become firm', (_, state, isFirm) => {
  const due = aBooking({ lastModified: BEFORE, expiryTimestamp: LATER });
  const now = aBooking({ lastModified: LATER, expiryTimestamp: undefined, ...state });

  expect(afterSaleGateway.isPaid(now, due)).toBe(isFirm);
});
