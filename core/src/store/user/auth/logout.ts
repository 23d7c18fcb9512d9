import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { call, deviceService, unless } from '../../saga';
import { loggedOut, resetAuth } from './state';

export function* logoutSaga() {
  try {
    yield* endSession();
  } finally {
    yield put(loggedOut());
  }
}

/** Cookies that the back end has not cleared would log the customer in again at the next start. */
export function* endSession() {
  const { crmLogout, config } = getApi();
  // Stops waiting when the login screen opens, or the timeout would end the next session.
  const ended = yield* unless([resetAuth], call(crmLogout));
  if (ended?.value.ok) return;

  const removeCookies = yield* deviceService('removeCookies');
  try {
    if (removeCookies) yield* call(removeCookies, [config.baseURLs.sales, config.baseURLs.search]);
  } catch {
    console.warn('The cookies of the session could not be removed');
  }
}
