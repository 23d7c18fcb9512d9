import type { Task } from 'redux-saga';
import { fork, take } from 'redux-saga/effects';
import type { OnComplete, RequestAction } from '#core/store/actions';
import { select } from '#core/store/saga';
import { isSameData } from '#core/utils/isSameData';
import type { BookingGateway } from './gateway';

/**
 * The newest request wins, and only its callback is called. A duplicate of the running request
 * shares its response: sending it again would add an option twice, or be refused for a voucher that
 * the first request has just used.
 */
export const takeLatestChange = <Taken extends RequestAction<never>>(
  gateway: BookingGateway,
  type: string,
  worker: (action: Taken) => unknown,
) =>
  fork(function* (): Generator<unknown, never> {
    let newest: Taken | undefined;
    let running: unknown;
    let run: Task | undefined;
    const onComplete: OnComplete<never> = result => newest?.meta?.onComplete?.(result);

    while (true) {
      const action: Taken = yield take(type);
      const change = [action.payload, (yield* select(gateway.slice)).data?.bookingNumber];
      newest = action;
      if (run?.isRunning() && isSameData(change, running)) continue;

      running = change;
      run?.cancel();
      run = yield fork(worker, { ...action, meta: { onComplete } });
    }
  });
