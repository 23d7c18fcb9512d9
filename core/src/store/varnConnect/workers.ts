import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { putResult } from '../putResult';
import { sagaWithCallback } from '../saga';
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
  const answer = yield* askPublicly((token, language) =>
    getApi().checkMailVarnConnectAPI(token, payload, language),
  );
  return yield* putResult(checkedMailVarnConnect, answer);
}

function* findCreationPage() {
  const answer = yield* askPublicly((token, language) =>
    getApi().getCreateConnectUrlAPI(token, undefined, language),
  );
  return yield* putResult(createdConnectUrl, answer);
}
