import { isAnyOf } from '@reduxjs/toolkit';
import { cancel, put, race, takeLatest, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '#core/api';
import type { RefreshedTokens, TokenPair } from '#core/api/records';
import type { ApiResponse, Token } from '#core/api/types';
import { askPublicly, ensureToken, isTokenValid } from '#core/store/APIAuth';
import { askWith, type Ask, type Operation } from '#core/store/ask';
import { resaleFailureOf } from '#core/store/bookingResponse';
import { isOpen } from '#core/store/common/payment/bill';
import { causeSelectorOf } from '#core/store/errors';
import { messageOf, withoutToken } from '#core/store/failure';
import { dataOf, FailedResponse } from '#core/store/responses';
import { call, guarded, reportIfBug, sagaWithCallback, select, take } from '#core/store/saga';
import { settle } from '#core/store/settle';
import {
  CRM_TOKEN_PLACEHOLDER,
  ensureCrmToken,
  whileLoggedIn,
} from '#core/store/user/auth/crmToken';
import { sessionQueue } from '#core/store/user/auth/logout';
import {
  isAuthenticatedSelector,
  refreshTokenSelector as crmRefreshTokenSelector,
} from '#core/store/user/auth/state';
import { resetAfterSale } from '../actions';
import { fetchBooking } from '../booking/state';
import { forOpening } from '../dropping';
import {
  authErrorSelector,
  authStatusSelector,
  BookingLogin,
  dataReceived,
  loginByBookingNumberAndCrm,
  loginByBookingNumberAndEmail,
  loginByDeeplink,
  refresh,
  refreshTokenSelector,
  repeatableLoginSelector,
  resendTicket,
  tokenSelector,
} from './state';

export function* afterSaleAuthSaga() {
  yield takeLatest(loginByBookingNumberAndEmail.type, forOpening(logInByEmail));
  yield takeLatest(loginByBookingNumberAndCrm.type, forOpening(logInAsCustomer));
  yield takeLatest(resendTicket.type, sagaWithCallback(resendTickets));
  yield takeLeading(refresh.type, guarded(refreshPair));
  yield takeLatest(loginByDeeplink.type, forOpening(logInByLink));
}

type Reason = { text: string; code?: number; messageFront?: string };

/** Stores the token pair of a login, or why it failed. */
function storePair<Data extends RefreshedTokens>(
  asking: Generator<unknown, ApiResponse<Data>>,
  reasonOf: (response: ApiResponse<unknown>) => Reason,
) {
  function* session() {
    const response = yield* asking;
    if (response.ok && response.data) return response.data;
    throw new FailedResponse(response, reasonOf(response).text);
  }

  return settle(received, session(), {
    detailOf: failure =>
      failure instanceof FailedResponse ? reasonOf(failure.response) : undefined,
  });
}

function received(session?: RefreshedTokens, failure?: Reason | string) {
  if (session) return dataReceived(fromApiResponseToBookingToken(session));
  if (typeof failure === 'string') return dataReceived(undefined, failure);
  return dataReceived(undefined, failure?.text, failure?.code, failure?.messageFront);
}

const askForSession = (login: BookingLogin) =>
  askPublicly((token, language) =>
    getApi().getBookingTokenByBookingNumberAndEmail(token, login, language),
  );

function* logInByEmail({ payload }: ReturnType<typeof loginByBookingNumberAndEmail>) {
  yield* storePair(askForSession(payload), response => {
    const { code, messageFront } = refusalOf(response) ?? {};
    return { text: resaleFailureOf(code) ?? failureOf(response), code, messageFront };
  });
  yield* endIfChanging(payload.bookingNumber);
  yield put(fetchBooking(payload.bookingNumber));
}

/**
 * A change of the device's copy may have waited for the login, and loading the booking would take it
 * back. The screen loads it too once the login calls back, so the login ends without a callback.
 */
function* endIfChanging(bookingNumber: string) {
  const { data, status } = yield* select(state => state.afterSale.booking);
  if (status === 'loading' && data?.bookingNumber === bookingNumber) yield cancel();
}

function* logInByLink({ payload }: ReturnType<typeof loginByDeeplink>) {
  const { bookingNumber } = yield* storePair(
    askPublicly(token => getApi().getTokenByEncryptedData(token, payload)),
    response => ({ text: failureOf(response), code: response.status }),
  );
  yield put(fetchBooking(bookingNumber));
}

function* logInAsCustomer({ payload }: ReturnType<typeof loginByBookingNumberAndCrm>) {
  yield* settle(dataReceived, customerPair());
  yield* endIfChanging(payload.bookingNumber);
}

/** The customer's cookies open every booking of the account. */
function* customerPair() {
  const token = yield* ensureCrmToken();
  const refreshToken = yield* select(crmRefreshTokenSelector);
  if (!refreshToken) throw withoutToken('Unable to get token or refresh token');
  return fromCrmTokenToBookingToken({ token, refreshToken });
}

const refreshPair = ({ payload }: ReturnType<typeof refresh>) =>
  settle(
    (pair, failure?) => (pair || failure ? dataReceived(pair, failure) : undefined),
    renewedPair(payload.token),
  );

function* renewedPair(token?: Token): Generator<unknown, TokenPair | undefined> {
  const winner = yield race({ response: askForRenewal(token), end: untilReplaced() });
  const { response } = winner as { response?: ApiResponse<RefreshedTokens> };
  return response && fromApiResponseToBookingToken(dataOf(response));
}

/** Another booking is being opened, whose tokens must stay. Only a payment keeps its session. */
function* untilReplaced() {
  do yield* take({ match: isAnyOf(dataReceived, resetAfterSale) });
  while ((yield* select(authStatusSelector)) === 'loading');
}

function* askForRenewal(token?: Token): Generator<unknown, ApiResponse<RefreshedTokens>> {
  const login = yield* select(repeatableLoginSelector);

  if (token && isTokenValid(token)) {
    const response = yield* renew(token);
    if (!login || response.problem !== 'CLIENT_ERROR') return response;
  }
  if (!login) throw withoutToken('Refresh token expired, please relog ');
  return yield* askForSession(login);
}

/** For a booking of the customer's account, the response replaces the cookies of the session. */
function renew(token: Token) {
  const asking = () => call(getApi().refreshBookingToken, token);
  return token.token === CRM_TOKEN_PLACEHOLDER ? sessionQueue.inTurn(asking) : asking();
}

function* resendTickets({ payload }: ReturnType<typeof resendTicket>) {
  const response = yield* call(getApi().resendTicket, yield* ensureToken(), payload);
  if (response.status !== 204) throw new FailedResponse(response);
}

/**
 * A response after a logout is dropped, or the device would store the booking again. But a payment
 * goes on, and its outcome must still be found out.
 */
export const askWithBookingToken: Ask = function* (operation) {
  const asking = askAgainIfRefused(operation);
  const isPaying = isOpen(yield* select(state => state.afterSale.bill));
  return yield* isPaying ? asking : whileLoggedIn(asking);
};

/** The back end may end a session before its time. The open booking's number and e-mail give it a new one. */
function* askAgainIfRefused<Data>(operation: Operation<Data>) {
  const ask = askWith(ensureBookingToken);
  const response = yield* ask(operation);
  const isRepeatable = response.status === 401 && (yield* select(repeatableLoginSelector));
  return isRepeatable ? yield* ask(operation) : response;
}

export const fromApiResponseToBookingToken = (response: RefreshedTokens): TokenPair => ({
  token: {
    token: response.token ?? CRM_TOKEN_PLACEHOLDER,
    expirationDate: response.expirationDate,
    type: 'BookingToken',
  },
  refreshToken: {
    token: response.refreshToken ?? CRM_TOKEN_PLACEHOLDER,
    expirationDate: response.refreshTokenExpirationDate,
    type: 'BookingRefreshToken',
  },
});

const fromCrmTokenToBookingToken = ({ token, refreshToken }: TokenPair): TokenPair => ({
  token: { ...token, type: 'BookingToken' },
  refreshToken: { ...refreshToken, type: 'BookingRefreshToken' },
});

/** Concurrent workers share one refresh or login. */
export function* ensureBookingToken() {
  const stored = yield* select(tokenSelector);
  if (stored && isTokenValid(stored)) return stored;

  const status = yield* select(authStatusSelector);
  const canRetry = status === 'error' && !!(yield* select(repeatableLoginSelector));
  if (canRetry || (stored && status !== 'loading'))
    yield put(refresh(yield* select(refreshTokenSelector)));
  if ((yield* select(authStatusSelector)) === 'loading') yield* take(dataReceived);

  const token = yield* select(tokenSelector);
  if (token) return token;
  throw withoutToken(
    stored ? 'Unable to refresh token' : 'No bookingToken found, you need to login first',
    yield* select(causeSelectorOf(authErrorSelector)),
  );
}

/** For what a logged-in customer does in the account's name, such as paying with a saved card. */
export function* ensureAfterSaleToken() {
  try {
    if (yield* select(isAuthenticatedSelector)) return yield* ensureCrmToken();
  } catch (failure) {
    yield* reportIfBug(failure);
    console.warn('ensureCrmToken failed', messageOf(failure));
  }
  return yield* ensureBookingToken();
}
