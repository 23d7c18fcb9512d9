import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askForToken } from '../APIAuth/askForToken';
import { isTokenValid } from '../APIAuth/ensureToken';
import { RequestFailure } from '../failure';
import { ensureLocale } from '../locale/ensureLocale';
import { dataFrom } from '../responses';
import { call, guarded, sagaWithCallback, select, take } from '../saga';
import { settle } from '../settle';
import { checkCard, checkedCard, logged, login } from './actions';
import { statusSelector, tokenSelector } from './selectors';

export function* watchCardCheck() {
  yield takeLatest(checkCard.type, sagaWithCallback(check));
  yield takeLeading(login.type, guarded(logIn));
}

/** A failed login has reached the slice already, with its own text. */
function* check({ payload }: ReturnType<typeof checkCard>) {
  const token = yield* ensureCheckCardToken();
  const language = yield* ensureLocale();

  return yield* settle(
    checkedCard,
    dataFrom(call(getApi().checkCardAPI, token, payload, language)),
  );
}

const logIn = () => settle(logged, askForToken(getApi().checkCardLogin));

export function* ensureCheckCardToken() {
  const stored = yield* select(tokenSelector);
  if (stored && isTokenValid(stored)) return stored;

  yield put(login());
  if ((yield* select(statusSelector)) === 'loading') yield* take(logged);

  const token = yield* select(tokenSelector);
  if (!token) throw new RequestFailure('Unable to create a new token');
  return token;
}
