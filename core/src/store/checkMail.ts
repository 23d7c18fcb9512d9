import { createAction, createReducer } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { CheckMailRequest } from '#core/api/operations/data';
import type { CheckMailResult } from '#core/api/records';
import { askPublicly } from './APIAuth';
import { asPayload, createActionWithCallback, createResultAction } from './actions';
import { loading, settled, type RequestState } from './request';
import { dataFrom } from './responses';
import { sagaWithCallback } from './saga';
import { settle } from './settle';
import type { RootState } from './state';

export type { CheckMailRequest, CheckMailResult };

export const checkMail = createActionWithCallback<CheckMailResult>()(
  'mail/check',
  asPayload<CheckMailRequest>,
);
export const checkedMail = createResultAction<CheckMailResult>('mail/checked');
export const reset = createAction('mail/reset');

const INITIAL_STATE: RequestState<CheckMailResult> = {};

export const checkMailReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(checkMail, loading);
  builder.addCase(checkedMail, (_, result) => settled(INITIAL_STATE, result));
  builder.addCase(reset, () => INITIAL_STATE);
});

export function* checkMailSaga() {
  yield takeLatest(checkMail.type, sagaWithCallback(checkAddress));
}

function* checkAddress({ payload }: ReturnType<typeof checkMail>) {
  const asking = askPublicly((token, language) => getApi().checkMailAPI(token, payload, language));
  return yield* settle(checkedMail, dataFrom(asking));
}

const dataSelector = (state: RootState) => state.checkMail.data;

export const CheckMail = {
  actions: { checkMail, reset },
  selectors: {
    statusSelector: (state: RootState) => state.checkMail.status,
    errorSelector: (state: RootState) => state.checkMail.error,
    dataSelector,
    checkMailListSelector: (state: RootState) => dataSelector(state)?.mails,
  },
};
