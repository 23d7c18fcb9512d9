import { createAction, createReducer } from '@reduxjs/toolkit';
import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { CardCheckRequest } from '#core/api/operations/data';
import type { CardCheck, Token } from '#core/api/records';
import { causeOfText } from '#core/api/response';
import { askForToken, isTokenValid, tokenRefused } from './APIAuth';
import { asPayload, createActionWithCallback, createResultAction } from './actions';
import { withoutToken } from './failure';
import { ensureLocale } from './locale';
import { loading, restarted, settled, type RequestState } from './request';
import { dataFrom } from './responses';
import { call, guarded, sagaWithCallback, select, take } from './saga';
import { settle } from './settle';
import type { RootState } from './state';

export type { CardCheck, CardCheckRequest };

export const login = createAction('card/login');
export const logged = createResultAction<Token>('card/logged');

export const checkCard = createActionWithCallback<CardCheck>()(
  'card/check',
  asPayload<CardCheckRequest>,
);
export const checkedCard = createResultAction<CardCheck>('card/checked');

/** The service that checks cards has a login of its own. Status and error serve both. */
const INITIAL_STATE: RequestState<CardCheck> & { token?: Token } = {};

export const checkCardReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(login, state => ({ ...restarted(state), token: undefined }));
  builder.addCase(logged, (state, result) => ({
    ...settled(state, result),
    data: state.data,
    token: result.error ? undefined : result.payload,
  }));
  builder.addCase(tokenRefused, (state, { payload }) =>
    state.token?.token === payload.token ? { ...state, token: undefined } : state,
  );
  builder.addCase(checkCard, loading);
  builder.addCase(checkedCard, (state, result) => settled(state, result));
});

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

function* ensureCheckCardToken() {
  const stored = yield* select(tokenSelector);
  if (stored && isTokenValid(stored)) return stored;

  yield put(login());
  if ((yield* select(statusSelector)) === 'loading') yield* take(logged);

  const { token, error } = yield* select(state => state.checkCard);
  if (!token) throw withoutToken('Unable to create a new token', causeOfText(error));
  return token;
}

const statusSelector = (state: RootState) => state.checkCard.status;
const tokenSelector = (state: RootState) => state.checkCard.token;

export const CheckCard = {
  actions: { checkCard },
  selectors: {
    dataSelector: (state: RootState) => state.checkCard.data,
    statusSelector,
    errorSelector: (state: RootState) => state.checkCard.error,
  },
};
