import { failureOf } from '../../../api';
import type { BookingRecord, PaymentResult } from '../../../api/records';
import { RequestFailure } from '../../failure';
import { heldBooking } from '../booking/change';
import { askForRecord } from '../booking/confirmation';
import { keepingBooking } from '../booking/expiry';

export type Till = ReturnType<typeof openTill>;

export const PAID: PaymentResult = { challenge: false };

/** All means of payment go through one till, so that a booking is paid once. */
export function openTill() {
  let isBusy = false;
  let lastTried: string | undefined;

  function* payUnlessPaid(booking: BookingRecord, send: Send) {
    // An earlier payment may have been taken although its answer was lost.
    if (booking.bookingNumber === lastTried && (yield* isPaid(booking))) return PAID;

    lastTried = booking.bookingNumber;
    return yield* send(booking.bookingNumber);
  }

  return function* (failureWithoutBooking: string, send: Send) {
    const booking = yield* heldBooking(failureWithoutBooking);
    if (isBusy) throw new RequestFailure('Another payment is under way');

    isBusy = true;
    try {
      return yield* keepingBooking(payUnlessPaid(booking, send));
    } finally {
      isBusy = false;
    }
  };
}

type Send = (bookingNumber: string) => Generator<unknown, PaymentResult>;

/** Fails when no answer comes. After any other doubt, it is for the hub to refuse. */
function* isPaid(booking: BookingRecord) {
  const answer = yield* askForRecord(booking);
  if (!answer.status) throw new RequestFailure(failureOf(answer));

  const record = answer.ok ? answer.data : undefined;
  return record?.error === null && !record.expiryTimestamp && !record.paymentPending;
}
