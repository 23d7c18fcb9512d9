// Money is taken, and a booking confirmed, only through this file. It decides what counts as paid.
import { put } from 'redux-saga/effects';
import type { BookingRecord, PaymentResult } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { isSameCart } from '#core/booking/comparison';
import { FAILURES } from '#core/constants/payment';
import { bookingOf, firmBookingOf, RESALE_FAILED } from '#core/store/bookingResponse';
import { fateOf, messageOf, RequestFailure } from '#core/store/failure';
import { reportIfBug, select } from '#core/store/saga';
import type { RootState } from '#core/store/state';
import { noBookingFor, requireBooking, type BookingGateway } from '../changes/gateway';
import { isDenied, showCurrent } from '../changes/lostResponses';
import type { BillState } from './bill';
import type { PaymentActions } from './state';

type Charge = Generator<unknown, PaymentResult>;

export interface TillRules {
  gateway: BookingGateway;
  actions: PaymentActions;
  bill(state: RootState): BillState;
  whilePaying<Result>(payment: Generator<unknown, Result>): Generator<unknown, Result>;
}

interface Attempt {
  bookingNumber: string;
  mayBePaid: boolean;
}

export const PAID: PaymentResult = { challenge: false };

const { CART_CHANGED, CHANGE_EXPIRED, NOT_TAKEN, SEATS_GONE, UNKNOWN } = FAILURES;

/**
 * The booking as the back end has it now. Undefined once its hold has run out. If it cannot be read,
 * that says nothing about the money, which an earlier attempt may have taken.
 */
function* currentRecord(gateway: BookingGateway, due: BookingRecord, mayBePaid: boolean) {
  try {
    const response = yield* gateway.askForRecord(due);
    return isDenied(response) ? undefined : bookingOf(response, NOT_TAKEN);
  } catch (problem) {
    yield* reportIfBug(problem);
    const { cause } = fateOf(problem);
    const message = mayBePaid ? UNKNOWN : messageOf(problem);
    throw new RequestFailure(message, { cause, mayBeDone: mayBePaid });
  }
}

const isSettled = (gateway: BookingGateway, record: BookingRecord, due: BookingRecord) =>
  record.paymentPending || gateway.isPaid(record, due);

/**
 * The traveller has agreed to the cart on the screen, so nothing is taken if the booking has changed.
 * Returns the booking as it is now, which an earlier attempt may have settled.
 */
function* checkBill(gateway: BookingGateway, shown: BookingRecord, earlier?: Attempt) {
  if (!earlier && !shown.isStale && !gateway.dropsChanges) return { due: shown, wasSettled: false };

  const record = yield* currentRecord(gateway, shown, !!earlier?.mayBePaid);
  if (!record) return { due: shown, wasSettled: false };
  if (isSettled(gateway, record, shown)) return { due: record, wasSettled: true };

  yield* checkCart(gateway, record, shown);
  return { due: record, wasSettled: false };
}

function* checkCart(gateway: BookingGateway, record: BookingRecord, shown: BookingRecord) {
  yield* showCurrent(gateway, record);
  if (shown.expiryTimestamp && !record.expiryTimestamp) throw new RequestFailure(CHANGE_EXPIRED);
  if (!isSameCart(record, shown)) throw new RequestFailure(CART_CHANGED);
}

/**
 * Only a refusal is a failure. After anything else the booking tells whether it was paid or confirmed
 * all the same. Returns it if so, and throws the true failure if not.
 */
function* settledDespite(gateway: BookingGateway, due: BookingRecord, failure: unknown) {
  yield* reportIfBug(failure);
  const { cause, mayBeDone } = fateOf(failure);
  // A refusal of another kind may mean that there is nothing left to pay for.
  const isExplained = cause !== 'rules' || messageOf(failure) === RESALE_FAILED;
  if (!mayBeDone && isExplained) throw failure;

  let record: BookingRecord | undefined;
  try {
    record = yield* currentRecord(gateway, due, mayBeDone);
  } catch (unread) {
    throw mayBeDone ? unread : failure;
  }
  if (record && isSettled(gateway, record, due)) return record;
  if (mayBeDone) throw new RequestFailure(NOT_TAKEN, { cause, mayBeDone: false });
  throw record ? failure : new RequestFailure(SEATS_GONE);
}

/** The bill stays until the outcome is shown. Only a payment that was not taken drops it. */
export function* orDropBill<Result>({ actions }: TillRules, payment: Generator<unknown, Result>) {
  try {
    return yield* payment;
  } catch (failure) {
    yield put(fateOf(failure).mayBeDone ? actions.readBill() : actions.droppedBill());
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
) => settleBill(rules, shown, confirmUnlessDone(rules.gateway, shown, confirmation));

function* confirmUnlessDone(
  gateway: BookingGateway,
  shown: BookingRecord | undefined,
  confirmation: Generator<unknown, ApiResponse<BookingRecord>>,
) {
  const bill = shown && (yield* checkBill(gateway, shown));
  if (bill?.wasSettled) return bill.due;

  try {
    return firmBookingOf(yield* confirmation);
  } catch (failure) {
    if (!bill) throw failure;
    // The next attempt then looks first: the back end may refuse to confirm a firm booking again.
    if (fateOf(failure).mayBeDone) yield put(gateway.actions.lostResponse(bill.due));
    return yield* settledDespite(gateway, bill.due, failure);
  }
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

function* lastBill({ bill, gateway }: TillRules) {
  const { booking } = yield* select(bill);
  return booking ?? (yield* requireBooking(gateway, noBookingFor('checkPayment')));
}

/** How the last payment has ended. Only for a traveller who can no longer answer the bank. */
export const checkOutcome = (rules: TillRules) => orDropBill(rules, finalOutcome(rules));

function* finalOutcome(rules: TillRules) {
  const { gateway } = rules;
  const due = yield* lastBill(rules);
  const record = yield* currentRecord(gateway, due, true);
  if (!record) throw new RequestFailure(SEATS_GONE);
  if (isSettled(gateway, record, due)) return outcomeOf(record);

  yield* checkCart(gateway, record, due);
  throw new RequestFailure(NOT_TAKEN);
}

/**
 * All payment methods go through this guard, so that a booking is paid once, at the price shown, and
 * only a refusal counts as a failure.
 */
export function openTill(rules: TillRules) {
  const { gateway } = rules;
  let isBusy = false;
  let last: Attempt | undefined;

  function* payUnlessPaid(booking: BookingRecord, charge: Charge) {
    const { bookingNumber } = booking;
    const earlier = last?.bookingNumber === bookingNumber ? last : undefined;
    const { due, wasSettled } = yield* checkBill(gateway, booking, earlier);
    if (wasSettled) return outcomeOf(due);

    last = { bookingNumber, mayBePaid: true };
    try {
      const result = yield* charge;
      // The next change of the same booking is a new bill.
      last.mayBePaid = result.challenge;
      return result;
    } catch (failure) {
      // A refusal says nothing about an earlier attempt, which the bank may still accept.
      last.mayBePaid = !!earlier?.mayBePaid || fateOf(failure).mayBeDone;
      return outcomeOf(yield* settledDespite(gateway, due, failure));
    }
  }

  return {
    *pay(booking: BookingRecord, charge: Charge) {
      if (isBusy) throw new RequestFailure('Another payment is under way');

      isBusy = true;
      try {
        return yield* settleBill(rules, booking, payUnlessPaid(booking, charge));
      } finally {
        isBusy = false;
      }
    },

    /** Whether the last payment has gone through after all. Sends nothing if that cannot be. */
    *lookUp() {
      const due = yield* lastBill(rules);
      const mayBePaid = last?.mayBePaid && last.bookingNumber === due.bookingNumber;
      if (!mayBePaid || !due.totalPriceToBePaid) throw new RequestFailure(NOT_TAKEN);

      const record = yield* currentRecord(gateway, due, true);
      if (!record || !isSettled(gateway, record, due)) throw new RequestFailure(NOT_TAKEN);
      return outcomeOf(record);
    },
  };
}
