import { eventChannel } from 'redux-saga';
import { put, takeEvery, takeLeading } from 'redux-saga/effects';
import { getApi } from '../../api';
import type { Token } from '../../api/records';
import { guarded, sagaWithCallback } from '../saga';
import { settle } from '../settle';
import { logged, login, renewIfExpired, tokenRefused } from './actions';
import { ensureToken } from './ensureToken';
import { askForToken } from './askForToken';

export function* watchPublicToken() {
  yield takeLeading(login.type, guarded(logIn));
  yield takeEvery(renewIfExpired.type, sagaWithCallback(ensureToken));
  yield takeEvery(eventChannel(getApi().onRefusedToken), guarded(announceRefusal));
}

const logIn = () => settle(logged, askForToken(getApi().login));

function* announceRefusal(token: Token) {
  yield put(tokenRefused(token));
}
