// What the app gives up after 30 seconds, the back end may still do. It then refuses every further try.
import { createAction, createReducer } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import { fateOfFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import { emptiesPages, login } from './auth/state';

const started = createAction<string>('openTries/started');
const ended = createAction<string>('openTries/ended');

/** The requests that the back end may have done, or may still do, without the app knowing. */
export const openTriesReducer = createReducer<string[]>([], builder => {
  builder.addCase(started, (tries, { payload }) => [...tries, payload]);
  builder.addCase(ended, (tries, { payload }) => tries.filter(request => request !== payload));
  builder.addCase(login, () => []);
  builder.addMatcher(emptiesPages, () => []);
});

/**
 * For a request that can be done only once. `work` learns whether an earlier try may have done it: a
 * refusal then says nothing, and `work` must find out how things stand.
 */
export function* trying<Value>(
  request: string,
  work: (mayBeDone: boolean) => Generator<unknown, Value>,
) {
  const mayBeDone = (yield* select(state => state.user.openTries)).includes(request);
  yield put(started(request));
  try {
    const value = yield* work(mayBeDone);
    yield put(ended(request));
    return value;
  } catch (failure) {
    if (!mayBeDone && !fateOfFailure(failure).mayBeDone) yield put(ended(request));
    throw failure;
  }
}
