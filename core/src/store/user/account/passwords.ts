import { put } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '#core/api';
import type { PasswordUpdate } from '#core/api/operations/account';
import { askPublicly } from '#core/store/APIAuth';
import { RequestFailure } from '#core/store/failure';
import { dataFrom, dataOf } from '#core/store/responses';
import { select } from '#core/store/saga';
import { onFailure, settle } from '#core/store/settle';
import { askAsCustomer } from '../auth/crmToken';
import { logIn } from '../auth/login';
import { inTurn } from './queue';
import { userEmailSelector } from './selectors';
import * as actions from './state';

const WRONG_CURRENT_PASSWORD = 1033;

export function* changePassword({ payload }: ReturnType<typeof actions.updatePassword>) {
  const email = yield* select(userEmailSelector);
  if (!email) throw new RequestFailure('email should be defined');

  const response = yield* sendPassword({ ...payload, email });
  if (refusalOf(response)?.code === WRONG_CURRENT_PASSWORD)
    throw new RequestFailure('CURRENT_PASSWORD_INCORRECT');
  dataOf(response);
}

export function* replaceTemporaryPassword({
  payload,
}: ReturnType<typeof actions.updateTemporaryPassword>) {
  yield* logIn({ email: payload.email, password: payload.currentPassword });
  yield put(actions.setStatus('loading'));
  dataOf(yield* sendPassword(payload));
}

const sendPassword = ({ email, currentPassword, password }: PasswordUpdate) =>
  inTurn(function* () {
    const response = yield* askAsCustomer(token =>
      getApi().crmUpdatePassword(token, { email, currentPassword, password }),
    );
    if (response.ok && response.data) yield put(actions.setAccountData(response.data));
    return response;
  });

export const askForResetMail = (action: ReturnType<typeof actions.newPassword>) =>
  settle(
    onFailure(failure => actions.setAccountData(undefined, failure)),
    sendResetMail(action),
  );

function* sendResetMail({ payload }: ReturnType<typeof actions.newPassword>) {
  const response = yield* askPublicly((token, language) =>
    getApi().newPassword(token, payload, language),
  );
  if (response.status !== 204) throw new RequestFailure(failureOf(response));
}

export function* confirmResetLink({ payload }: ReturnType<typeof actions.confirmNewPassword>) {
  const asking = askPublicly((token, language) =>
    getApi().crmConfirmNewPassword(token, payload, language),
  );
  yield* settle(actions.setAccountData, dataFrom(asking));
}
