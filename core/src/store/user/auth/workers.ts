import { fork, takeLatest, takeLeading } from 'redux-saga/effects';
import { guarded, sagaWithCallback } from '#core/store/saga';
import { loginSaga } from './login';
import { logoutSaga, sessionQueue } from './logout';
import {
  fetchNewTokenOrLogoutSaga,
  refreshAccountDataWithCookiesOrLogoutSaga,
  refreshCrmTokenSaga,
  refreshTokenAndRememberMeSaga,
  shortSessionSaga,
} from './session';
import * as actions from './state';

export function* userAuthSaga() {
  yield fork(sessionQueue.run);
  yield takeLatest(actions.login.type, sagaWithCallback(loginSaga));
  yield takeLatest(
    [actions.extendShortSession.type, actions.checkShortSession.type],
    guarded(shortSessionSaga),
  );
  yield takeLeading(actions.logout.type, sagaWithCallback(logoutSaga));
  yield takeLatest(actions.fetchNewTokenOrLogout.type, guarded(fetchNewTokenOrLogoutSaga));
  yield takeLeading(actions.refresh.type, guarded(refreshCrmTokenSaga));
  yield takeLeading(
    actions.refreshAccountDataWithCookiesOrLogout.type,
    sagaWithCallback(refreshAccountDataWithCookiesOrLogoutSaga),
  );
  yield takeLeading(actions.refreshTokenAndRememberMe.type, guarded(refreshTokenAndRememberMeSaga));
}
