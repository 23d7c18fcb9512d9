// Money is taken, and a booking confirmed, only through this file. It decides what counts as paid.
import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import { refusalOf } from '#core/api';
import type { BookingRecord, PaymentResult } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { isSameCart } from '#core/booking/comparison';
import { FAILURES } from '#core/constants/payment';
import {
  bookingOf,
  firmBookingOf,
  RESALE_FAILED,
  resaleFailureOf,
} from '#core/store/bookingResponse';
import { fateOfFailure, LOST, messageOf, RequestFailure } from '#core/store/failure';
import { responseIn } from '#core/store/responses';
import { reportIfBug, select } from '#core/store/saga';
import type { RootState } from '#core/store/state';
import { isSettled, noBookingFor, requireBooking, type BookingGateway } from '../changes/gateway';
import { isDenied, isRefusal, mayDiffer, showCurrent } from '../changes/lostResponses';
import type { BillState } from './bill';
import type { PaymentActions } from './state';

export interface TillRules {
  gateway: BookingGateway;
  actions: PaymentActions;
  bill(state: RootState): BillState;
  whilePaying<Result>(payment: Generator<unknown, Result>): Generator<unknown, Result>;
}

export const PAID: PaymentResult = { challenge: false };

const { CART_CHANGED, CHANGE_EXPIRED, NOT_TAKEN, SEATS_GONE, UNKNOWN } = FAILURES;

/** Only the back end itself can say so. A gateway that refuses a request knows nothing of bookings. */
const isGone = (response: ApiResponse<unknown>) =>
  isDenied(response) &&
  isRefusal(response) &&
  (response.status === 404 || !!refusalOf(response)?.error);

/**
 * The booking as the back end has it now. Undefined once its hold has run out. If it cannot be read,
 * that says nothing about the money, which an earlier attempt may have taken.
 */
function* currentRecord({ bill, gateway }: TillRules, due: BookingRecord) {
  try {
    const response = yield* gateway.askForRecord(due);
    // A resold seat that the buyer does not get may have been paid for.
    const isUnclear =
      !!resaleFailureOf(refusalOf(response)?.error?.code) && (yield* select(bill)).mayBePaid;
    return isGone(response) && !isUnclear ? undefined : bookingOf(response, NOT_TAKEN);
  } catch (problem) {
    yield* reportIfBug(problem);
    const mayBeDone = !!(yield* select(bill)).mayBePaid;
    const message = mayBeDone ? UNKNOWN : messageOf(problem);
    throw new RequestFailure(message, { cause: fateOfFailure(problem).cause, mayBeDone });
  }
}

/** The traveller has agreed to the cart on the screen, so nothing is taken if the booking has changed. */
function* checkCart(gateway: BookingGateway, record: BookingRecord, shown: BookingRecord) {
  yield* showCurrent(gateway, record);
  if (shown.expiryTimestamp && !record.expiryTimestamp) throw new RequestFailure(CHANGE_EXPIRED);
  if (!isSameCart(record, shown)) throw new RequestFailure(CART_CHANGED);
}

/** The back end may still be at work on a request that the app, or a gateway, has given up. */
function timeOutIn(failure: unknown) {
  const { problem, status } = responseIn(failure) ?? {};
  const hasTimedOut = problem === 'TIMEOUT_ERROR' || status === 504;
  return hasTimedOut ? new RequestFailure('TIMEOUT_ERROR', LOST) : undefined;
}

/**
 * Only a refusal is a failure. After anything else the booking tells whether it was paid or confirmed
 * all the same. Returns it if so, and throws the true failure if not.
 */
function* settledDespite(rules: TillRules, due: BookingRecord, failure: unknown) {
  yield* reportIfBug(failure);
  const { cause, mayBeDone } = fateOfFailure(failure);
  // A refusal of another kind may mean that there is nothing left to pay for.
  const isExplained = cause !== 'rules' || messageOf(failure) === RESALE_FAILED;
  if (!mayBeDone && isExplained) throw failure;

  if (mayBeDone) yield put(rules.actions.doubtedBill());
  const timeOut = timeOutIn(failure);
  let record: BookingRecord | undefined;
  try {
    record = yield* currentRecord(rules, due);
  } catch (unread) {
    throw timeOut ?? (mayBeDone ? unread : failure);
  }
  if (!record) throw new RequestFailure(SEATS_GONE);
  if (isSettled(rules.gateway, record, due)) return record;
  if (!mayBeDone) throw failure;
  throw timeOut ?? new RequestFailure(NOT_TAKEN, { cause, mayBeDone: false });
}

/** The bill stays open until the outcome is shown. Only a payment that was not taken closes it. */
export function* orUnpaid<Result>({ actions }: TillRules, payment: Generator<unknown, Result>) {
  try {
    return yield* payment;
  } catch (failure) {
    yield put(fateOfFailure(failure).mayBeDone ? actions.readBill() : actions.unpaidBill());
    throw failure;
  }
}

/**
 * All payments and confirmations go through this function, so that a booking is paid once, at the price
 * shown, and only a refusal counts as a failure. `resultOf` a record that turns out to be settled.
 */
export function* settleBill<Result>(
  rules: TillRules,
  shown: BookingRecord | undefined,
  charge: Generator<unknown, Result>,
  resultOf: (settled: BookingRecord) => Result,
) {
  const { gateway } = rules;
  const { booking: billed } = yield* select(rules.bill);
  const isKnown = !!billed && billed.bookingNumber === shown?.bookingNumber;

  function* attempt() {
    if (!shown) return yield* charge;

    let due = shown;
    if (isKnown || gateway.dropsChanges || (yield* mayDiffer(gateway, shown))) {
      const record = yield* currentRecord(rules, shown);
      if (!record) throw new RequestFailure(SEATS_GONE);
      if (isSettled(gateway, record, shown)) return resultOf(record);
      yield* checkCart(gateway, record, shown);
      due = record;
    }
    try {
      return yield* charge;
    } catch (failure) {
      return resultOf(yield* settledDespite(rules, due, failure));
    }
  }

  yield put(rules.actions.sentBill(shown));
  return yield* orUnpaid(rules, rules.whilePaying(attempt()));
}

/** For a booking with nothing to pay. */
export function confirmBill(
  rules: TillRules,
  shown: BookingRecord | undefined,
  asking: Generator<unknown, ApiResponse<BookingRecord>>,
) {
  function* confirmation() {
    return firmBookingOf(yield* asking);
  }
  return settleBill(rules, shown, confirmation(), settled => settled);
}

const isUnpaid = ({ crcPending, expiryTimestamp, paymentPending }: BookingRecord) =>
  !paymentPending && (!!expiryTimestamp || !!crcPending);

/**
 * Reads the booking for its confirmation, which shows the outcome even if this fails. `keep` stores the
 * record.
 */
export function* readBill(
  { actions, bill }: TillRules,
  reading: Generator<unknown, BookingRecord>,
  keep: (work: Generator<unknown, BookingRecord>) => Generator<unknown, BookingRecord>,
) {
  const { booking: billed, stage } = yield* select(bill);

  function* paidRecord() {
    const record = yield* reading;
    // The bank may tell the traveller before it tells the back end.
    if (stage && isUnpaid(record))
      throw new RequestFailure('unknown', { cause: 'server', mayBeDone: true });
    return record;
  }

  function* note(outcome: Action) {
    const isStillAbout = (yield* select(bill)).booking === billed;
    if (isStillAbout) yield put(outcome);
  }

  try {
    const booking = yield* keep(paidRecord());
    yield* note(actions.readBill(booking));
    return booking;
  } catch (failure) {
    const response = responseIn(failure);
    yield* note(response && isGone(response) ? actions.unpaidBill() : actions.readBill());
    throw failure;
  }
}

export const outcomeOf = ({ paymentPending }: BookingRecord): PaymentResult =>
  paymentPending ? { ...PAID, isPending: true } : PAID;

/** How the last payment has ended. Only for a traveller who can no longer answer the bank. */
export const checkOutcome = (rules: TillRules, isRefused: boolean) =>
  orUnpaid(rules, finalOutcome(rules, isRefused));

function* finalOutcome(rules: TillRules, isRefused: boolean) {
  const { actions, bill, gateway } = rules;
  const due =
    (yield* select(bill)).booking ?? (yield* requireBooking(gateway, noBookingFor('checkPayment')));
  if (isRefused) yield put(actions.refusedBill());

  const record = yield* currentRecord(rules, due);
  if (!record) throw new RequestFailure(SEATS_GONE);
  if (isSettled(gateway, record, due)) return outcomeOf(record);

  yield* checkCart(gateway, record, due);
  throw new RequestFailure(NOT_TAKEN);
}

/** Whether an attempt has gone through after all. Sends nothing if none can. */
export function* lookUp(rules: TillRules) {
  const { actions, bill, gateway } = rules;
  const { booking: billed, mayBePaid } = yield* select(bill);
  if (!billed || !mayBePaid) throw new RequestFailure(NOT_TAKEN);

  // The traveller may have changed the cart since, before the bank was told to pay or after it.
  const { data: held } = yield* select(gateway.slice);
  const isStillDue = !!held?.expiryTimestamp && held.bookingNumber === billed.bookingNumber;
  const due = isStillDue ? held : billed;
  const record = yield* currentRecord(rules, due);

  // The traveller may have gone on meanwhile, to pay again or to another booking.
  const { booking, stage } = yield* select(bill);
  const isStillAbout = booking === billed && stage !== 'preparing';
  const isPaid = !!record && [due, billed].some(cart => isSettled(gateway, record, cart));
  if (!isStillAbout || !isPaid) throw new RequestFailure(NOT_TAKEN);

  const outcome = outcomeOf(record);
  yield put(actions.foundPaid(outcome));
  return outcome;
}
