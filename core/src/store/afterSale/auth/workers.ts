import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '../../../api';
import { askPublicly } from '../../APIAuth/askPublicly';
import { ensureToken, isTokenValid } from '../../APIAuth/ensureToken';
import { RequestFailure } from '../../failure';
import { call, guarded, sagaWithCallback, select, unless } from '../../saga';
import { ensureCrmToken } from '../../user/auth/ensureCrmToken';
import { refreshTokenSelector as crmRefreshTokenSelector } from '../../user/auth/selectors';
import { fetchBooking } from '../booking/actions';
import { forOpening } from '../dropping';
import { resaleFailureOf } from '../resaleFailure';
import * as actions from './actions';
import { fromApiResponseToBookingToken, fromCrmTokenToBookingToken } from './bookingToken';

export function* afterSaleAuthSaga() {
  yield takeLatest(actions.loginByBookingNumberAndEmail.type, forOpening(logInByEmail));
  yield takeLatest(actions.loginByBookingNumberAndCrm.type, forOpening(logInAsCustomer));
  yield takeLatest(actions.resendTicket.type, sagaWithCallback(resendTickets));
  yield takeLeading(actions.refresh.type, guarded(refreshPair));
  yield takeLatest(actions.loginByDeeplink.type, forOpening(logInByLink));
}

function* logInByEmail({ payload }: ReturnType<typeof actions.loginByBookingNumberAndEmail>) {
  const answer = yield* askPublicly((token, language) =>
    getApi().getBookingTokenByBookingNumberAndEmail(token, payload, language),
  );
  if (!answer.ok || !answer.data) {
    const { code, messageFront } = refusalOf(answer) ?? {};
    const failure = resaleFailureOf(code) ?? failureOf(answer);
    yield put(actions.dataReceived(undefined, failure, code, messageFront));
    throw new RequestFailure(failure);
  }

  yield put(actions.dataReceived(fromApiResponseToBookingToken(answer.data)));
  yield put(fetchBooking(payload.bookingNumber));
}

function* logInByLink({ payload }: ReturnType<typeof actions.loginByDeeplink>) {
  const answer = yield* call(getApi().getTokenByEncryptedData, yield* ensureToken(), payload);
  if (!answer.ok || !answer.data) {
    yield put(actions.dataReceived(undefined, failureOf(answer), answer.status));
    throw new RequestFailure(failureOf(answer));
  }

  yield put(actions.dataReceived(fromApiResponseToBookingToken(answer.data)));
  yield put(fetchBooking(answer.data.bookingNumber));
}

/** The customer's cookies open every booking of the account, so its number plays no part. */
function* logInAsCustomer() {
  const token = yield* ensureCrmToken();
  const refreshToken = yield* select(crmRefreshTokenSelector);
  if (!refreshToken) throw new RequestFailure('Unable to get token or refresh token');

  yield put(actions.dataReceived(fromCrmTokenToBookingToken({ token, refreshToken })));
}

function* refreshPair({ payload: { token } }: ReturnType<typeof actions.refresh>) {
  if (!token || !isTokenValid(token)) {
    yield put(actions.dataReceived(undefined, 'Refresh token expired, please relog '));
    return;
  }

  // A log-in that ends first has opened another booking, whose pair must stay.
  const ended = yield* unless([actions.dataReceived], call(getApi().refreshBookingToken, token));
  if (!ended) return;

  const answer = ended.value;
  yield put(
    answer.ok && answer.data
      ? actions.dataReceived(fromApiResponseToBookingToken(answer.data))
      : actions.dataReceived(undefined, failureOf(answer)),
  );
}

function* resendTickets({ payload }: ReturnType<typeof actions.resendTicket>) {
  const answer = yield* call(getApi().resendTicket, yield* ensureToken(), payload);
  if (answer.status !== 204) throw new RequestFailure(failureOf(answer));
}
