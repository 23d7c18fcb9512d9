// Each update sends the whole account, and each response replaces it. Concurrent updates would lose
// one.
import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { UserAccount } from '#core/api/records';
import { RequestFailure } from '#core/store/failure';
import { createQueue } from '#core/store/queue';
import { dataFrom, dataOf } from '#core/store/responses';
import { select } from '#core/store/saga';
import { askAsCustomer } from '../auth/crmToken';
import { fetchNewTokenOrLogout } from '../auth/state';
import { dataSelector } from './selectors';
import { setAccountData } from './state';

export const { run: runAccountQueue, inTurn } = createQueue('user/account');

/** Returns a changed copy, or undefined when there is nothing to send. */
type AccountChange = (account: UserAccount) => UserAccount | undefined;

/** For workers of other slices: a failure is thrown, and leaves the account's state as it is. */
export const changeAccount = (change: AccountChange) => inTurn(() => saveAccount(change));

export function* heldAccount() {
  const account = yield* select(dataSelector);
  if (!account) throw new RequestFailure('unknown');
  return account;
}

export function* readAccount() {
  const response = yield* askAsCustomer(token => getApi().getAccount(token));
  if (response.status === 401) yield put(fetchNewTokenOrLogout());
  return dataOf(response);
}

/**
 * Must only run inside the queue. The change is made to the account as it is now, or it would undo
 * what the customer has changed on another device.
 */
export function* saveAccount(change: AccountChange) {
  const account = yield* readAccount();
  let changed: UserAccount | undefined;
  try {
    changed = change(account);
  } catch (failure) {
    // The customer sees why it cannot be made.
    yield put(setAccountData(account));
    throw failure;
  }
  yield put(setAccountData(changed ? yield* sendAccount(changed) : account));
}

const sendAccount = (account: UserAccount) =>
  dataFrom(askAsCustomer((token, language) => getApi().updateAccount(token, account, language)));
