import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { CustomerSession, UserAccount } from '#core/api/records';
import { askPublicly } from '#core/store/APIAuth';
import { resetAfterSale } from '#core/store/afterSale/actions';
import { fateOfFailure, LOST, messageOf, RequestFailure, retold } from '#core/store/failure';
import { dataOf } from '#core/store/responses';
import { call, select, take, unless } from '#core/store/saga';
import { migrateConnectUrlSelector } from '#core/store/varnConnect';
import { formatISOToBirthdate } from '#core/utils/time/date';
import { getAccountData, setAccountData, updateUserInformation } from '../account/state';
import { fromApiResponseToCrmToken } from './crmToken';
import { linkBooking } from './linkBooking';
import { dropSession, endSession, sessionQueue } from './logout';
import {
  logout,
  REFUSED_LOGIN,
  resetAuth,
  setAuthData,
  type login,
  type LoginValues,
  type PasswordLogin,
  type SingleSignOnLogin,
} from './state';

export function* loginSaga({ payload: values }: ReturnType<typeof login>) {
  const mustMigrate = !('code' in values) && (yield* select(migrateConnectUrlSelector));
  if (!mustMigrate) return yield* logIn(values);

  // The password is still checked: only the account's owner is sent to the migration.
  yield* endingOnFailure(askForSession({ ...values, rememberMe: false }));
  // Not a logout, which would erase the guest's purchase in progress and their stored tickets.
  yield put(resetAuth());
  yield* sessionQueue.inTurn(endSession);
  return null;
}

/** In place of a customer who is logged in, and who stays so if the password is refused. */
export function* replaceCustomer(values: PasswordLogin) {
  yield* askForSession(values);
  yield* dropSession({ keepsPages: false });
  return yield* logIn(values);
}

/** Given up when the login screen opens again. */
export function* logIn(values: LoginValues) {
  const ended = yield* unless([logout, resetAuth], endingOnFailure(openSession(values)));
  if (ended) return ended.value;

  yield sessionQueue.later(endSession);
  throw new RequestFailure('CANCEL_ERROR', LOST);
}

/** If any step fails, such as loading the account, the whole login fails. */
function* endingOnFailure<Value>(work: Generator<unknown, Value>) {
  try {
    return yield* work;
  } catch (failure) {
    yield put(setAuthData(undefined, undefined, messageOf(failure)));
    yield sessionQueue.later(endSession);
    throw failure;
  }
}

function* openSession(values: LoginValues) {
  const session = yield* askForSession(values);
  try {
    return yield* enter(session, values);
  } catch (failure) {
    // A refusal of a later step would read as a wrong password.
    throw messageOf(failure) === REFUSED_LOGIN
      ? new RequestFailure('unknown', fateOfFailure(failure))
      : failure;
  }
}

function* enter(session: CustomerSession, values: LoginValues) {
  const rememberMe = (!('code' in values) && values.rememberMe) || session.rememberMe;
  yield put(setAuthData(fromApiResponseToCrmToken(session), rememberMe));
  // As a task of its own: under `yield*`, a cancelled login would go on after its `finally`.
  yield* call(linkBooking, values.email);

  const { customer: last } = yield* select(state => state.savedBookings);
  yield put(getAccountData());
  const result = yield* take(setAccountData);
  if (result.error) throw retold(result.payload);

  // A session that ends by itself leaves its booking open for whoever is still there, but the next
  // customer is somebody else.
  const openNumber = yield* select(state => state.afterSale.booking.data?.bookingNumber);
  if (openNumber && last?.email !== result.payload.email && last?.numbers.includes(openNumber))
    yield put(resetAfterSale());

  if ('code' in values && values.optinChoices)
    yield put(withOptins(result.payload, values.optinChoices));
  return result.payload;
}

/** A session that nobody wants any more is ended before the next request of the queue. */
function* askForSession(values: LoginValues) {
  let isWanted = true;
  try {
    return yield* sessionQueue.inTurn(function* () {
      if (!isWanted) throw new RequestFailure('CANCEL_ERROR');
      const response = yield* sendLogin(values);
      if (!isWanted) yield* endSession();
      return dataOf(response);
    });
  } finally {
    isWanted = false;
  }
}

const sendLogin = (values: LoginValues) =>
  askPublicly((token, language) => {
    if ('code' in values) {
      const { code, email } = values;
      return getApi().getVarnConnectCrmToken(token, { code, email }, language);
    }
    const { email, password, rememberMe = false } = values;
    return getApi().getCrmToken(token, { email, password, rememberMe }, language);
  });

const withOptins = (
  { firstName, lastName, gender, phoneNumber, postalCode, dateOfBirth }: UserAccount,
  { mailOptinPartn, mailOptoutZenta }: NonNullable<SingleSignOnLogin['optinChoices']>,
) =>
  updateUserInformation({
    firstName,
    lastName,
    gender,
    phoneNumber,
    postalCode,
    dateOfBirth: formatISOToBirthdate(dateOfBirth),
    mailOptinPartn,
    mailOptoutZenta,
  });
