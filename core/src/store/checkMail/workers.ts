import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { ensureToken } from '../APIAuth/ensureToken';
import { ensureLocale } from '../locale/ensureLocale';
import { putResult } from '../putResult';
import { call, sagaWithCallback } from '../saga';
import { checkedMail, checkMail } from './actions';

export function* checkMailSaga() {
  yield takeLatest(checkMail.type, sagaWithCallback(checkAddress));
}

function* checkAddress({ payload }: ReturnType<typeof checkMail>) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();

  const answer = yield* call(getApi().checkMailAPI, token, payload, language);
  return yield* putResult(checkedMail, answer);
}
