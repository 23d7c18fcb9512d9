import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi } from '../../api';
import { isTokenValid } from '../APIAuth/ensureToken';
import { ensureLocale } from '../locale/ensureLocale';
import { putResult } from '../putResult';
import { call, guarded, sagaWithCallback, select, take } from '../saga';
import { checkCard, checkedCard, logged, login } from './actions';
import { statusSelector, tokenSelector } from './selectors';

export function* watchCardCheck() {
  yield takeLatest(checkCard.type, sagaWithCallback(check));
  yield takeLeading(login.type, guarded(logIn));
}

function* check({ payload }: ReturnType<typeof checkCard>) {
  const token = yield* ensureCheckCardToken();
  const language = yield* ensureLocale();

  const answer = yield* call(getApi().checkCardAPI, token, payload, language);
  return yield* putResult(checkedCard, answer);
}

function* logIn() {
  const answer = yield* call(getApi().checkCardLogin);
  yield put(
    answer.ok && answer.data?.token ? logged(answer.data) : logged(undefined, failureOf(answer)),
  );
}

export function* ensureCheckCardToken() {
  const stored = yield* select(tokenSelector);
  if (stored && isTokenValid(stored)) return stored;

  yield put(login());
  if ((yield* select(statusSelector)) === 'loading') yield* take(logged);

  const token = yield* select(tokenSelector);
  if (!token) throw new Error('Unable to create a new token');
  return token;
}
