import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { dataFrom } from '../responses';
import { sagaWithCallback } from '../saga';
import { settle } from '../settle';
import { checkedMail, checkMail } from './actions';

export function* checkMailSaga() {
  yield takeLatest(checkMail.type, sagaWithCallback(checkAddress));
}

function* checkAddress({ payload }: ReturnType<typeof checkMail>) {
  const asking = askPublicly((token, language) => getApi().checkMailAPI(token, payload, language));
  return yield* settle(checkedMail, dataFrom(asking));
}
