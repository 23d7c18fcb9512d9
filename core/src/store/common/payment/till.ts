// Money is taken, and a booking confirmed, only through this file. It decides what counts as paid.
import { put } from 'redux-saga/effects';
import type { BookingRecord, PaymentResult } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { FAILURES } from '#core/constants/payment';
import { firmBookingOf, isBooking } from '#core/store/bookingResponse';
import { RequestFailure } from '#core/store/failure';
import type { BookingGateway } from '../changes/gateway';
import { isClear, isDenied } from '../changes/lostResponses';

type Paying = Generator<unknown, PaymentResult>;
/** Gives nothing when the response leaves open whether the money was taken. */
type Charge = Generator<unknown, PaymentResult | undefined>;

export interface TillRules {
  gateway: BookingGateway;
  whilePaying?(payment: Paying): Paying;
}

export const PAID: PaymentResult = { challenge: false };

const { CHANGE_EXPIRED, NOT_TAKEN, UNKNOWN } = FAILURES;

/** The booking as the back end has it now. Undefined once its hold has run out. */
function* currentRecord(gateway: BookingGateway, due: BookingRecord, failure: string) {
  const response = yield* gateway.askForRecord(due);
  if (isDenied(response)) return undefined;
  if (!isBooking(response)) throw new RequestFailure(failure);
  return response.data;
}

const isSettled = (gateway: BookingGateway, record: BookingRecord, due: BookingRecord) =>
  record.paymentPending || gateway.isPaid(record, due);

/** For a payment or a confirmation whose response does not tell how it has ended. */
function* settledRecord(gateway: BookingGateway, due: BookingRecord) {
  const record = yield* currentRecord(gateway, due, UNKNOWN);
  return record && isSettled(gateway, record, due) ? record : undefined;
}

/**
 * The traveller has agreed to the amounts on the screen, so nothing is taken if they have changed.
 * Returns the booking as it is now, which an earlier attempt may have settled.
 */
function* checkBill(gateway: BookingGateway, shown: BookingRecord, wasTried = false) {
  if (!wasTried && !shown.isStale && !gateway.dropsChanges)
    return { due: shown, wasSettled: false };

  const record = yield* currentRecord(gateway, shown, wasTried ? UNKNOWN : NOT_TAKEN);
  if (!record) return { due: shown, wasSettled: false };
  if (isSettled(gateway, record, shown)) return { due: record, wasSettled: true };

  yield put(gateway.actions.lostResponse(record));
  yield put(gateway.actions.caughtUp(record));
  if (shown.expiryTimestamp && !record.expiryTimestamp) throw new RequestFailure(CHANGE_EXPIRED);
  if (record.price !== shown.price || record.totalPriceToBePaid !== shown.totalPriceToBePaid)
    throw new RequestFailure('The amount to pay has changed');
  return { due: record, wasSettled: false };
}

/** Confirms a booking with nothing to pay. */
export function* confirmBill(
  gateway: BookingGateway,
  shown: BookingRecord | undefined,
  confirmation: Generator<unknown, ApiResponse<BookingRecord>>,
) {
  const bill = shown && (yield* checkBill(gateway, shown));
  if (bill?.wasSettled) return bill.due;

  const response = yield* confirmation;
  if (isClear(response)) return firmBookingOf(response);

  // The next attempt then looks first: the back end may refuse to confirm a firm booking again.
  if (bill) yield put(gateway.actions.lostResponse(bill.due));
  const record = bill && (yield* settledRecord(gateway, bill.due));
  if (!record) throw new RequestFailure(NOT_TAKEN);
  return record;
}

const outcomeOf = ({ paymentPending }: BookingRecord): PaymentResult =>
  paymentPending ? { ...PAID, isPending: true } : PAID;

/** Finds out how the last payment has ended. */
export function* outcomeNow(gateway: BookingGateway, due: BookingRecord) {
  const record = yield* settledRecord(gateway, due);
  if (!record) throw new RequestFailure(NOT_TAKEN);
  return outcomeOf(record);
}

/**
 * All payment methods go through this guard, so that a booking is paid once, at the price shown, and
 * only a refusal counts as a failure.
 */
export function openTill({ gateway, whilePaying = payment => payment }: TillRules) {
  let isBusy = false;
  let lastTried: string | undefined;

  function* payUnlessPaid(booking: BookingRecord, charge: Charge) {
    const wasTried = booking.bookingNumber === lastTried;
    const { due, wasSettled } = yield* checkBill(gateway, booking, wasTried);
    if (wasSettled) return outcomeOf(due);

    lastTried = booking.bookingNumber;
    return (yield* charge) ?? (yield* outcomeNow(gateway, due));
  }

  return function* (booking: BookingRecord, charge: Charge) {
    if (isBusy) throw new RequestFailure('Another payment is under way');

    isBusy = true;
    try {
      return yield* whilePaying(payUnlessPaid(booking, charge));
    } finally {
      isBusy = false;
    }
  };
}
