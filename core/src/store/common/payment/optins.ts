import { call, delay, race, spawn } from 'redux-saga/effects';
import type { BookingRecord } from '#core/api/records';
import type { CommercialOptins } from '#core/booking/optins';
import type { Ask, Operation } from '#core/store/ask';
import { LOST, RequestFailure } from '#core/store/failure';
import { guarded, take, unless } from '#core/store/saga';
import type { PaymentActions } from './state';

interface Sending {
  bookingNumber: string;
  choice: CommercialOptins;
  operation: Operation<BookingRecord>;
  ask: Ask;
  actions: PaymentActions;
  /** The request of a newer choice. */
  updateOptins: { type: string };
}

/** Nobody waits with a payment for opt-ins that cannot be saved. They are sent once more after it. */
export function* orAfterPayment<Result>(sending: Sending, work: Generator<unknown, Result>) {
  const { acceptedCommercialInfos, refusedCommercialInfos } = sending.choice;
  try {
    return yield* inTime(work);
  } catch (failure) {
    if (acceptedCommercialInfos || refusedCommercialInfos)
      yield spawn(guarded(sendAfterPayment), sending);
    throw failure;
  }
}

const PATIENCE_MS = 5000;

function* inTime<Result>(work: Generator<unknown, Result>): Generator<unknown, Result> {
  const winner = yield race({ result: call(() => work), late: delay(PATIENCE_MS) });
  if ('late' in winner) throw new RequestFailure('TIMEOUT_ERROR', LOST);
  return winner.result;
}

function* sendAfterPayment({ actions, ask, bookingNumber, operation, updateOptins }: Sending) {
  function* untilPaid() {
    while ((yield* take(actions.readBill)).payload?.bookingNumber !== bookingNumber);
  }
  if (yield* unless([updateOptins], untilPaid())) yield* ask(operation);
}
