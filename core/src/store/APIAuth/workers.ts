import { eventChannel } from 'redux-saga';
import { put, takeEvery, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi } from '../../api';
import type { Token } from '../../api/records';
import { call, guarded } from '../saga';
import { logged, login, tokenRefused } from './actions';

export function* watchPublicToken() {
  yield takeLeading(login.type, guarded(logIn));
  yield takeEvery(eventChannel(getApi().onRefusedToken), guarded(announceRefusal));
}

function* logIn() {
  const answer = yield* call(getApi().login);
  yield put(
    answer.ok && answer.data?.token ? logged(answer.data) : logged(undefined, failureOf(answer)),
  );
}

function* announceRefusal(token: Token) {
  yield put(tokenRefused(token));
}
