import { failureOf } from '../../../api';
import type { BookingRecord, PaymentResult } from '../../../api/records';
import { RequestFailure } from '../../failure';
import type { Desk } from '../changes/desk';
import { checkAmounts } from '../changes/lostAnswers';

export interface TillRules {
  desk: Desk;
  /** Whether the back end's record shows that what was due has been paid. */
  isPaid(record: BookingRecord, due: BookingRecord): boolean;
  whilePaying?(payment: Paying): Paying;
}

type Paying = Generator<unknown, PaymentResult>;

export const PAID: PaymentResult = { challenge: false };

/**
 * All payment methods go through this guard, so that a booking is paid once, at the price shown.
 */
export function openTill({ desk, isPaid, whilePaying = payment => payment }: TillRules) {
  let isBusy = false;
  let lastTried: string | undefined;

  /** Fails when there is no response. In any other unclear case, the payment hub decides. */
  function* hasBeenPaid(booking: BookingRecord) {
    const answer = yield* desk.askForRecord(booking);
    if (!answer.status) throw new RequestFailure(failureOf(answer));

    const record = answer.ok ? answer.data : undefined;
    return record?.error === null && isPaid(record, booking);
  }

  function* payUnlessPaid(booking: BookingRecord, payment: Paying) {
    // An earlier payment may have been taken although its response was lost.
    if (booking.bookingNumber === lastTried && (yield* hasBeenPaid(booking))) return PAID;

    yield* checkAmounts(desk, booking);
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
