import type { RootState } from '../state';

export const statusSelector = (state: RootState) => state.varnConnect.status;
export const errorSelector = (state: RootState) => state.varnConnect.error;
export const dataSelector = (state: RootState) => state.varnConnect.data;

const check = (state: RootState) => dataSelector(state).checkMailVarnConnect;

export const isConnectSelector = (state: RootState) => check(state)?.isConnect;
export const needCguSelector = (state: RootState) => check(state)?.needCgu;
export const createdConnectUrlSelector = (state: RootState) => dataSelector(state).createConnectUrl;

/** The page that moves an account with a password to the single sign-on, when it must move. */
export const migrateConnectUrlSelector = (state: RootState) =>
  isConnectSelector(state) === false ? check(state)?.createConnectUrl : undefined;
