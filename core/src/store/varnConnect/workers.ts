import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { ensureToken } from '../APIAuth/ensureToken';
import { ensureLocale } from '../locale/ensureLocale';
import { putResult } from '../putResult';
import { call, sagaWithCallback } from '../saga';
import {
  checkedMailVarnConnect,
  checkMailVarnConnect,
  createdConnectUrl,
  getCreateConnectUrl,
} from './actions';

export function* varnConnectSaga() {
  yield takeLatest(checkMailVarnConnect.type, sagaWithCallback(findWayToLogIn));
  yield takeLatest(getCreateConnectUrl.type, sagaWithCallback(findCreationPage));
}

function* findWayToLogIn({ payload }: ReturnType<typeof checkMailVarnConnect>) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();

  const answer = yield* call(getApi().checkMailVarnConnectAPI, token, payload, language);
  return yield* putResult(checkedMailVarnConnect, answer);
}

function* findCreationPage() {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();

  const answer = yield* call(getApi().getCreateConnectUrlAPI, token, undefined, language);
  return yield* putResult(createdConnectUrl, answer);
}
