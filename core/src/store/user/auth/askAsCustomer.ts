import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { ensureLocale } from '../../locale/ensureLocale';
import type { RequestStatus } from '../../request';
import { call, messageOf, select, unless } from '../../saga';
import type { RootState } from '../../state';
import { loggedOut, logout } from './actions';
import { ensureCrmToken } from './ensureCrmToken';

/** What comes after a log-out is dropped: it would bring the customer's data back. */
export function* whileLoggedIn<Value>(work: Generator<unknown, Value>) {
  const ended = yield* unless([logout, loggedOut], work);
  if (!ended) throw new Error('CANCEL_ERROR');
  return ended.value;
}

/** The wait for the token ends at a log-out too: the one that came might be the next customer's. */
export function* askAsCustomer<Data>(
  operation: (token: Token, language?: string) => Promise<ApiResponse<Data>>,
) {
  const token = yield* whileLoggedIn(ensureCrmToken());
  const language = yield* ensureLocale();
  return yield* whileLoggedIn(call(operation, token, language));
}

/** Lets a slice hear of whatever its worker throws, unless a log-out has emptied it meanwhile. */
export const reportingTo =
  (statusSelector: (state: RootState) => RequestStatus | undefined) =>
  <Args extends unknown[], Value>(
    failed: (failure: string) => Action,
    worker: (...args: Args) => Generator<unknown, Value>,
  ) =>
    function* (...args: Args) {
      try {
        return yield* worker(...args);
      } catch (failure) {
        if (yield* select(statusSelector)) yield put(failed(messageOf(failure)));
        throw failure;
      }
    };
