import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { dataFrom } from '../responses';
import { sagaWithCallback } from '../saga';
import { settle } from '../settle';
import {
  checkedMailVarnConnect,
  checkMailVarnConnect,
  createdConnectUrl,
  getCreateConnectUrl,
} from './actions';

export function* varnConnectSaga() {
  yield takeLatest(checkMailVarnConnect.type, sagaWithCallback(findLoginMethod));
  yield takeLatest(getCreateConnectUrl.type, sagaWithCallback(findCreationPage));
}

function* findLoginMethod({ payload }: ReturnType<typeof checkMailVarnConnect>) {
  const asking = askPublicly((token, language) =>
    getApi().checkMailVarnConnectAPI(token, payload, language),
  );
  return yield* settle(checkedMailVarnConnect, dataFrom(asking));
}

function* findCreationPage() {
  const asking = askPublicly((token, language) =>
    getApi().getCreateConnectUrlAPI(token, undefined, language),
  );
  return yield* settle(createdConnectUrl, dataFrom(asking));
}
