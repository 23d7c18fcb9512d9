import { failureOf } from '../../../api';
import type { BookingRecord, PaymentResult } from '../../../api/records';
import { RequestFailure } from '../../failure';
import type { BookingGateway } from '../changes/gateway';
import { checkAmounts } from '../changes/lostResponses';

export interface TillRules {
  gateway: BookingGateway;
  /** Whether the back end's record shows that what was due has been paid. */
  isPaid(record: BookingRecord, due: BookingRecord): boolean;
  whilePaying?(payment: Paying): Paying;
}

type Paying = Generator<unknown, PaymentResult>;

export const PAID: PaymentResult = { challenge: false };

/**
 * All payment methods go through this guard, so that a booking is paid once, at the price shown.
 */
export function openTill({ gateway, isPaid, whilePaying = payment => payment }: TillRules) {
  let isBusy = false;
  let lastTried: string | undefined;

  /** Fails when there is no response. In any other unclear case, the payment hub decides. */
  function* hasBeenPaid(booking: BookingRecord) {
    const response = yield* gateway.askForRecord(booking);
    if (!response.status) throw new RequestFailure(failureOf(response));

    const record = response.ok ? response.data : undefined;
    return record?.error === null && isPaid(record, booking);
  }

  function* payUnlessPaid(booking: BookingRecord, payment: Paying) {
    // An earlier payment may have been taken although its response was lost.
    if (booking.bookingNumber === lastTried && (yield* hasBeenPaid(booking))) return PAID;

    yield* checkAmounts(gateway, booking);
    lastTried = booking.bookingNumber;
    return yield* payment;
  }

  return function* (booking: BookingRecord, payment: Paying) {
    if (isBusy) throw new RequestFailure('Another payment is under way');

    isBusy = true;
    try {
      return yield* whilePaying(payUnlessPaid(booking, payment));
    } finally {
      isBusy = false;
    }
  };
}
