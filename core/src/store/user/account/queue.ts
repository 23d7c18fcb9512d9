// Each update sends the whole account, and each response replaces it. Concurrent updates would lose
// one.
import { buffers, channel, type Channel } from 'redux-saga';
import * as effects from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { UserAccount } from '../../../api/records';
import { createActionWithCallback, type CompletionResult } from '../../actions';
import { RequestFailure } from '../../failure';
import { dataOf } from '../../responses';
import { call, sagaWithCallback, select } from '../../saga';
import { askAsCustomer } from '../auth/crmToken';
import { dataSelector } from './selectors';
import { setAccountData } from './state';

const enqueue = createActionWithCallback<unknown>()(
  'user/account/enqueue',
  (job: { work: () => unknown }) => ({ payload: job }),
);
type Job = ReturnType<typeof enqueue>;

export function* runAccountQueue(): Generator<unknown, never> {
  const jobs: Channel<Job> = yield effects.actionChannel(enqueue.type, buffers.expanding());
  const run = sagaWithCallback(({ payload }: Job) => payload.work());
  while (true) yield* call(run, yield effects.take(jobs));
}

/** Runs once all earlier work on the account has ended, and to its end even if the caller is cancelled. */
export function* inTurn<Value>(work: () => Generator<unknown, Value>): Generator<unknown, Value> {
  const reply = channel<CompletionResult>();
  yield effects.put(enqueue({ work }, reply.put));

  const { data, error }: CompletionResult<Value> = yield effects.take(reply);
  if (error) throw error.content;
  return data as Value;
}

/** Returns a changed copy, or undefined when there is nothing to send. */
type AccountChange = (account: UserAccount) => UserAccount | undefined;

/** For workers of other slices: a failure is thrown, and leaves the account's state as it is. */
export const changeAccount = (change: AccountChange) => inTurn(() => saveAccount(change));

/** Updates send the whole account, so none is sent before it has loaded. */
export function* heldAccount() {
  const account = yield* select(dataSelector);
  if (!account) throw new RequestFailure('unknown');
  return account;
}

/** Must only run inside the queue. */
export function* saveAccount(change: AccountChange) {
  const changed = change(yield* heldAccount());
  if (!changed) return;

  const response = yield* askAsCustomer((token, language) =>
    getApi().updateAccount(token, changed, language),
  );
  yield effects.put(setAccountData(dataOf(response)));
}
