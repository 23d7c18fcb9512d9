import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { putResult } from '../putResult';
import { sagaWithCallback } from '../saga';
import { checkedMail, checkMail } from './actions';

export function* checkMailSaga() {
  yield takeLatest(checkMail.type, sagaWithCallback(checkAddress));
}

function* checkAddress({ payload }: ReturnType<typeof checkMail>) {
  const answer = yield* askPublicly((token, language) =>
    getApi().checkMailAPI(token, payload, language),
  );
  return yield* putResult(checkedMail, answer);
}
