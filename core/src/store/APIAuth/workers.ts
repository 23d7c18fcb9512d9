import { eventChannel } from 'redux-saga';
import { put, takeEvery, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi } from '../../api';
import type { Token } from '../../api/records';
import { call, guarded, select } from '../saga';
import { logged, login, logout } from './actions';
import { dataSelector } from './selectors';

export function* watchPublicToken() {
  yield takeLeading(login.type, guarded(logIn));
  yield takeEvery(eventChannel(getApi().onRefusedToken), guarded(forgetRefusedToken));
}

function* logIn() {
  const answer = yield* call(getApi().login);
  yield put(
    answer.ok && answer.data?.token ? logged(answer.data) : logged(undefined, failureOf(answer)),
  );
}

/** It is stored across runs: kept, it would fail every request until it ran out. */
function* forgetRefusedToken({ token }: Token) {
  if (token === (yield* select(dataSelector))?.token) yield put(logout());
}
