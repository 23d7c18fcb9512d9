import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { UserAccount } from '../../../api/records';
import { formatISOToBirthdate } from '../../../utils/time/date';
import { ensureToken } from '../../APIAuth';
import { RequestFailure } from '../../failure';
import { ensureLocale } from '../../locale';
import { dataOf } from '../../responses';
import { call, select, take } from '../../saga';
import { onFailure, settle } from '../../settle';
import { migrateConnectUrlSelector } from '../../varnConnect';
import { getAccountData, setAccountData, updateUserInformation } from '../account/state';
import { fromApiResponseToCrmToken, whileLoggedIn } from './crmToken';
import { linkBooking } from './linkBooking';
import { endSession } from './logout';
import { login, resetAuth, setAuthData, type LoginValues, type SingleSignOnLogin } from './state';

export function* loginSaga({ payload: values }: ReturnType<typeof login>) {
  const mustMigrate = !('code' in values) && (yield* select(migrateConnectUrlSelector));
  if (!mustMigrate) return yield* logIn(values);

  // The password is still checked: only the account's owner is sent to the migration.
  yield* droppingSession(askForSession({ ...values, rememberMe: false }));
  // Not a logout, which would erase the guest's purchase in progress and their stored tickets.
  yield* endSession();
  yield put(resetAuth());
  return null;
}

export const logIn = (values: LoginValues) => droppingSession(openSession(values));

function* openSession(values: LoginValues) {
  const session = yield* askForSession(values);
  const rememberMe = (!('code' in values) && values.rememberMe) || session.rememberMe;
  yield put(setAuthData(fromApiResponseToCrmToken(session), rememberMe));
  // As a task of its own: under `yield*`, a cancelled login would go on after its `finally`.
  yield* call(linkBooking, values.email);

  yield put(getAccountData());
  const result = yield* whileLoggedIn(take(setAccountData));
  if (result.error) throw new RequestFailure(result.payload);

  if ('code' in values && values.optinChoices)
    yield put(withOptins(result.payload, values.optinChoices));
  return result.payload;
}

function* askForSession(values: LoginValues) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();
  const { getCrmToken, getVarnConnectCrmToken } = getApi();

  if ('code' in values) {
    const { code, email } = values;
    return dataOf(yield* call(getVarnConnectCrmToken, token, { code, email }, language));
  }
  const { email, password, rememberMe = false } = values;
  return dataOf(yield* call(getCrmToken, token, { email, password, rememberMe }, language));
}

/** If any step fails, such as loading the account, the whole login fails. */
const droppingSession = <Value>(work: Generator<unknown, Value>) =>
  settle(
    onFailure(failure => setAuthData(undefined, undefined, failure)),
    work,
  );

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
