import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { eventChannel } from 'redux-saga';
import { put, takeEvery, takeLeading } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Token } from '#core/api/records';
import { causeOfText, causeWithoutToken, type ApiResponse } from '#core/api/response';
import { TOKEN_NOT_AVAILABLE } from '#core/constants/general';
import { backEndNow } from '#core/utils/time/clock';
import { createActionWithCallback, createResultAction } from './actions';
import { askWith, type Operation } from './ask';
import { reset } from './errors';
import { loading, settled, type RequestState } from './request';
import { dataOf, FailedResponse } from './responses';
import { call, guarded, sagaWithCallback, select, take } from './saga';
import { settle } from './settle';
import type { RootState } from './state';

export const login = createAction('auth/login');
export const logged = createResultAction<Token>('auth/logged');
/** For a client that takes the stored token and cannot renew it. Always calls back. */
export const renewIfExpired = createActionWithCallback()('auth/renewIfExpired');
export const logout = createAction('auth/logout');

/**
 * For any type of token. The slice that holds it drops it, or requests would fail until it expired.
 */
export const tokenRefused = createAction<Token>('auth/tokenRefused');

const INITIAL_STATE: RequestState<Token> = {};

export const APIAuthReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(login, () => loading(INITIAL_STATE));
  builder.addCase(logged, (_, result) => settled(INITIAL_STATE, result));
  builder.addCase(tokenRefused, (state, { payload }) =>
    state.data?.token === payload.token ? INITIAL_STATE : state,
  );
  builder.addMatcher(isAnyOf(logout, reset), () => INITIAL_STATE);
});

export function* watchPublicToken() {
  yield takeLeading(login.type, guarded(logIn));
  yield takeEvery(renewIfExpired.type, sagaWithCallback(ensureToken));
  yield takeEvery(eventChannel(getApi().onRefusedToken), guarded(announceRefusal));
}

const logIn = () => settle(logged, askForToken(getApi().login));

function* announceRefusal(token: Token) {
  yield put(tokenRefused(token));
}

export function* askForToken(logIn: () => Promise<ApiResponse<Token>>) {
  const response = yield* call(logIn);
  const token = dataOf(response);
  if (!token.token) throw new FailedResponse(response, 'unknown');
  return token;
}

export const askPublicly = askWith(ensureToken);

/** For the first requests at startup: the back end may no longer know the persisted token. */
export function* askAtStartup<Data>(operation: Operation<Data>) {
  const response = yield* askPublicly(operation);
  return response.status === 401 ? yield* askPublicly(operation) : response;
}

const EXPIRY_MARGIN_MS = 30_000;

export const isTokenValid = ({ expirationDate = '' }: Partial<Token> = {}) =>
  Date.parse(expirationDate) - backEndNow().getTime() > EXPIRY_MARGIN_MS;

/** The client sends no request that carries it. */
const placeholderToken = (failure?: string): Token => ({
  token: TOKEN_NOT_AVAILABLE,
  type: 'PublicToken',
  expirationDate: backEndNow().toISOString(),
  missingFor: causeWithoutToken(causeOfText(failure)),
});

/** The app's public token. Concurrent workers share one login request. */
export function* ensureToken() {
  const stored = yield* select(dataSelector);
  if (stored && isTokenValid(stored)) return stored;

  if ((yield* select(statusSelector)) !== 'loading') yield put(login());
  // If the result has already been dispatched, `take` would wait forever.
  if ((yield* select(statusSelector)) === 'loading') yield* take(logged);

  const { data, error } = yield* select(rootSelector);
  return data ?? placeholderToken(error);
}

const APIAuthSlice = (state: RootState) => state.APIAuth;

const rootSelector = APIAuthSlice;
const statusSelector = (state: RootState) => APIAuthSlice(state).status;
export const dataSelector = (state: RootState) => APIAuthSlice(state).data;

export const APIAuth = {
  actions: { login, logout, renewIfExpired },
  selectors: {
    rootSelector,
    statusSelector,
    errorSelector: (state: RootState) => APIAuthSlice(state).error,
    dataSelector,
  },
};
