import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { CheckConnectRequest } from '#core/api/operations/account';
import type { CheckConnectResult, CreationPage } from '#core/api/records';
import { askPublicly } from './APIAuth';
import { asPayload, createActionWithCallback, createResultAction } from './actions';
import { loading, settled, type RequestState } from './request';
import { dataFrom } from './responses';
import { sagaWithCallback } from './saga';
import { settle } from './settle';
import type { RootState } from './state';

export type { CheckConnectRequest, CheckConnectResult, CreationPage };

export const checkMailVarnConnect = createActionWithCallback<CheckConnectResult>()(
  'varn-connect/mailCheck',
  asPayload<CheckConnectRequest>,
);
export const checkedMailVarnConnect = createResultAction<CheckConnectResult>(
  'varn-connect/mailChecked',
);

export const getCreateConnectUrl = createActionWithCallback<CreationPage>()(
  'varn-connect/getCreateConnectUrl',
);
export const createdConnectUrl = createResultAction<CreationPage>('varn-connect/createdConnectUrl');

/** Status and error are those of whichever of the two requests ended last. */
type VarnConnectState = Omit<RequestState<never>, 'data'> & {
  data: { checkMailVarnConnect?: CheckConnectResult; createConnectUrl?: string };
};

const INITIAL_STATE: VarnConnectState = { data: {} };

export const varnConnectReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(checkedMailVarnConnect, (state, result) => ({
    ...settled(state, result),
    data: { ...state.data, checkMailVarnConnect: result.error ? undefined : result.payload },
  }));
  builder.addCase(createdConnectUrl, (state, result) => ({
    ...settled(state, result),
    data: {
      ...state.data,
      createConnectUrl: result.error ? undefined : result.payload.createConnectUrl,
    },
  }));
  builder.addMatcher(isAnyOf(checkMailVarnConnect, getCreateConnectUrl), loading);
});

export function* varnConnectSaga() {
  yield takeLatest(checkMailVarnConnect.type, sagaWithCallback(findLoginMethod));
  yield takeLatest(getCreateConnectUrl.type, sagaWithCallback(findCreationPage));
}

function* findLoginMethod({ payload }: ReturnType<typeof checkMailVarnConnect>) {
  const asking = askPublicly((token, language) =>
    getApi().checkMailVarnConnectAPI(token, payload, language),
  );
  return yield* settle(checkedMailVarnConnect, dataFrom(asking));
}

function* findCreationPage() {
  const asking = askPublicly((token, language) =>
    getApi().getCreateConnectUrlAPI(token, undefined, language),
  );
  return yield* settle(createdConnectUrl, dataFrom(asking));
}

const dataSelector = (state: RootState) => state.varnConnect.data;

const check = (state: RootState) => dataSelector(state).checkMailVarnConnect;

const isConnectSelector = (state: RootState) => check(state)?.isConnect;

/** The page that moves an account with a password to the single sign-on, when it must move. */
export const migrateConnectUrlSelector = (state: RootState) =>
  isConnectSelector(state) === false ? check(state)?.createConnectUrl : undefined;

export const VarnConnect = {
  actions: { checkMailVarnConnect, getCreateConnectUrl },
  selectors: {
    statusSelector: (state: RootState) => state.varnConnect.status,
    errorSelector: (state: RootState) => state.varnConnect.error,
    dataSelector,
    isConnectSelector,
    needCguSelector: (state: RootState) => check(state)?.needCgu,
    createdConnectUrlSelector: (state: RootState) => dataSelector(state).createConnectUrl,
    migrateConnectUrlSelector,
  },
};
