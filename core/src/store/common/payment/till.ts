// Money is taken, and a booking confirmed, only through this file. It decides what counts as paid.
import { put } from 'redux-saga/effects';
import type { BookingRecord, PaymentResult } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { isSameCart } from '#core/booking/comparison';
import { FAILURES } from '#core/constants/payment';
import { firmBookingOf, isBooking } from '#core/store/bookingResponse';
import { messageOf, RequestFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import type { RootState } from '#core/store/state';
import { noBookingFor, requireBooking, type BookingGateway } from '../changes/gateway';
import { isClear, isDenied, showCurrent } from '../changes/lostResponses';
import type { BillState } from './bill';
import type { PaymentActions } from './state';

/** Gives nothing when the response leaves open whether the money was taken. */
type Charge = Generator<unknown, PaymentResult | undefined>;

export interface TillRules {
  gateway: BookingGateway;
  actions: PaymentActions;
  bill(state: RootState): BillState;
  whilePaying<Result>(payment: Generator<unknown, Result>): Generator<unknown, Result>;
}

export const PAID: PaymentResult = { challenge: false };

const { CART_CHANGED, CHANGE_EXPIRED, NOT_TAKEN, SEATS_GONE, UNKNOWN } = FAILURES;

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
 * The traveller has agreed to the cart on the screen, so nothing is taken if the booking has changed.
 * Returns the booking as it is now, which an earlier attempt may have settled.
 */
function* checkBill(gateway: BookingGateway, shown: BookingRecord, wasTried = false) {
  if (!wasTried && !shown.isStale && !gateway.dropsChanges)
    return { due: shown, wasSettled: false };

  const record = yield* currentRecord(gateway, shown, wasTried ? UNKNOWN : NOT_TAKEN);
  if (!record) return { due: shown, wasSettled: false };
  if (isSettled(gateway, record, shown)) return { due: record, wasSettled: true };

  yield* showCurrent(gateway, record);
  if (shown.expiryTimestamp && !record.expiryTimestamp) throw new RequestFailure(CHANGE_EXPIRED);
  if (!isSameCart(record, shown)) throw new RequestFailure(CART_CHANGED);
  return { due: record, wasSettled: false };
}

/** A bank refuses a card. Any other refusal may mean that there is nothing left to pay for. */
function* orSeatsGone<Result>(
  gateway: BookingGateway,
  due: BookingRecord,
  payment: Generator<unknown, Result>,
) {
  try {
    return yield* payment;
  } catch (failure) {
    const reason = messageOf(failure);
    const isExplained =
      /REFUSED|VEDEREVIRO/.test(reason) || Object.values<string>(FAILURES).includes(reason);
    if (!isExplained && !(yield* currentRecord(gateway, due, reason)))
      throw new RequestFailure(SEATS_GONE);
    throw failure;
  }
}

/** The bill stays until the outcome is shown. Only a payment that was not taken drops it. */
function* orDropBill<Result>({ actions }: TillRules, payment: Generator<unknown, Result>) {
  try {
    return yield* payment;
  } catch (failure) {
    yield put(messageOf(failure) === UNKNOWN ? actions.readBill() : actions.droppedBill());
    throw failure;
  }
}

function* settleBill<Result>(
  rules: TillRules,
  booking: BookingRecord | undefined,
  payment: Generator<unknown, Result>,
) {
  yield put(rules.actions.sentBill(booking));
  return yield* orDropBill(rules, rules.whilePaying(payment));
}

/** Confirms a booking with nothing to pay. */
export const confirmBill = (
  rules: TillRules,
  shown: BookingRecord | undefined,
  confirmation: Generator<unknown, ApiResponse<BookingRecord>>,
) => {
  const work = confirmUnlessDone(rules.gateway, shown, confirmation);
  return settleBill(rules, shown, shown ? orSeatsGone(rules.gateway, shown, work) : work);
};

function* confirmUnlessDone(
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

/** Reads the booking for its confirmation, which shows the outcome even if this fails. */
export function* readBill(
  { actions }: TillRules,
  reading: Generator<unknown, BookingRecord>,
): Generator<unknown, BookingRecord> {
  try {
    const booking = yield* reading;
    yield put(actions.readBill(booking));
    return booking;
  } catch (failure) {
    yield put(actions.readBill());
    throw failure;
  }
}

const outcomeOf = ({ paymentPending }: BookingRecord): PaymentResult =>
  paymentPending ? { ...PAID, isPending: true } : PAID;

function* outcomeNow(gateway: BookingGateway, due: BookingRecord) {
  const record = yield* settledRecord(gateway, due);
  if (!record) throw new RequestFailure(NOT_TAKEN);
  return outcomeOf(record);
}

/** Finds out how the last payment has ended. */
export function* checkOutcome(rules: TillRules) {
  const { booking } = yield* select(rules.bill);
  const due = booking ?? (yield* requireBooking(rules.gateway, noBookingFor('checkPayment')));
  return yield* orDropBill(rules, outcomeNow(rules.gateway, due));
}

/**
 * All payment methods go through this guard, so that a booking is paid once, at the price shown, and
 * only a refusal counts as a failure.
 */
export function openTill(rules: TillRules) {
  const { gateway } = rules;
  let isBusy = false;
  let lastTried: string | undefined;

  function* payUnlessPaid(booking: BookingRecord, charge: Charge) {
    const wasTried = booking.bookingNumber === lastTried;
    const { due, wasSettled } = yield* checkBill(gateway, booking, wasTried);
    if (wasSettled) return outcomeOf(due);

    lastTried = booking.bookingNumber;
    return (yield* orSeatsGone(gateway, due, charge)) ?? (yield* outcomeNow(gateway, due));
  }

  return function* (booking: BookingRecord, charge: Charge) {
    if (isBusy) throw new RequestFailure('Another payment is under way');

    isBusy = true;
    try {
      return yield* settleBill(rules, booking, payUnlessPaid(booking, charge));
    } finally {
      isBusy = false;
    }
  };
}
