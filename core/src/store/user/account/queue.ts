// Each update sends the whole account, and each response replaces it. Concurrent updates would lose
// one.
import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { UserAccount } from '#core/api/records';
import { RequestFailure } from '#core/store/failure';
import { createQueue } from '#core/store/queue';
import { dataOf } from '#core/store/responses';
import { select } from '#core/store/saga';
import { askAsCustomer } from '../auth/crmToken';
import { dataSelector } from './selectors';
import { setAccountData } from './state';

export const { run: runAccountQueue, inTurn } = createQueue('user/account');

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
  yield put(setAccountData(dataOf(response)));
}
