import { errorCodes } from '../../../constants/general';
import type { RootState } from '../../state';

export const rootSelector = (state: RootState) => state.afterSale.auth;

export const authStatusSelector = (state: RootState) => rootSelector(state).status;
export const authErrorSelector = (state: RootState) => rootSelector(state).error;
export const frontMessageErrorSelector = (state: RootState) => rootSelector(state).frontMessage;
export const tokenSelector = (state: RootState) => rootSelector(state).data?.token;
export const refreshTokenSelector = (state: RootState) => rootSelector(state).data?.refreshToken;

export const hasAuthCancelledErrorSelector = (state: RootState) =>
  authErrorSelector(state) === 'CANCEL_ERROR';
export const hasAuthNetworkErrorSelector = (state: RootState) =>
  authErrorSelector(state) === 'NETWORK_ERROR';

/** A booking made by a tour operator, or for a group. */
export const notAvailableForToOrGroupSelector = (state: RootState) =>
  rootSelector(state).errorCode === errorCodes.UNAUTHORIZED;
