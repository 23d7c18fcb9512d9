import * as account from './account/actions';
import * as accountSelectors from './account/selectors';
import * as auth from './auth/actions';
import * as authSelectors from './auth/selectors';
import { fetchBookings, importBooking } from './bookings/actions';
import * as bookingsSelectors from './bookings/selectors';
import { fetchVouchers } from './vouchers/actions';
import * as vouchersSelectors from './vouchers/selectors';

const { setAccountData: _set, setError: _error, setStatus: _status, ...accountActions } = account;
const { dataSelector: _data, ...publicAccountSelectors } = accountSelectors;

export const User = {
  actions: {
    login: auth.login,
    logout: auth.logout,
    loggedOut: auth.loggedOut,
    resetAuth: auth.resetAuth,
    setAuthenticated: auth.setAuthenticated,
    setResumeSaleTunnel: auth.setResumeSaleTunnel,
    refreshTokenAndRememberMe: auth.refreshTokenAndRememberMe,
    extendShortSession: auth.extendShortSession,
    checkShortSession: auth.checkShortSession,
    refreshAccountDataWithCookiesOrLogout: auth.refreshAccountDataWithCookiesOrLogout,
    ...accountActions,
    fetchBookings,
    importBooking,
    fetchVouchers,
  },
  selectors: {
    authStatusSelector: authSelectors.authStatusSelector,
    authErrorSelector: authSelectors.authErrorSelector,
    hasTokenSelector: authSelectors.hasTokenSelector,
    isSessionNearlyExpiredSelector: authSelectors.isSessionNearlyExpiredSelector,
    expiryLogoutSelector: authSelectors.expiryLogoutSelector,
    isAuthenticatedSelector: authSelectors.isAuthenticatedSelector,
    rememberMeSelector: authSelectors.rememberMeSelector,
    tokenExpirySelector: authSelectors.tokenExpirySelector,
    getResumeSaleTunnelSelector: authSelectors.getResumeSaleTunnelSelector,
    wasDisconnectedSelector: authSelectors.wasDisconnectedSelector,
    ...publicAccountSelectors,
    ...bookingsSelectors,
    ...vouchersSelectors,
  },
};
