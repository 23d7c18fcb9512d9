import { put } from 'redux-saga/effects';
import { getApi, refusalOf } from '#core/api';
import type { PasswordUpdate } from '#core/api/operations/account';
import type { ApiResponse } from '#core/api/response';
import { askPublicly } from '#core/store/APIAuth';
import { messageOf, RequestFailure } from '#core/store/failure';
import { dataOf, FailedResponse, responseIn } from '#core/store/responses';
import { select } from '#core/store/saga';
import { askAsCustomer } from '../auth/crmToken';
import { logIn, replaceCustomer } from '../auth/login';
import { REFUSED_LOGIN } from '../auth/state';
import { trying } from '../openTries';
import { inTurn } from './queue';
import { userEmailSelector } from './selectors';
import * as actions from './state';

const WRONG_PASSWORD_CODE = 1033;
const WRONG_PASSWORD = 'CURRENT_PASSWORD_INCORRECT';

export function* changePassword({ payload }: ReturnType<typeof actions.updatePassword>) {
  const email = yield* select(userEmailSelector);
  if (!email) throw new RequestFailure('email should be defined');

  try {
    yield* setPassword({ ...payload, email });
  } catch (failure) {
    throw isWrongPassword(responseIn(failure)) ? new RequestFailure(WRONG_PASSWORD) : failure;
  }
}

/** A customer who is logged in stays so until the temporary password has proved to be right. */
export function* replaceTemporaryPassword(
  action: ReturnType<typeof actions.updateTemporaryPassword>,
) {
  const { email, currentPassword: password } = action.payload;
  const customer = yield* select(userEmailSelector);
  if (customer?.toLowerCase() === email.toLowerCase()) return yield* changePassword(action);

  try {
    yield* customer ? replaceCustomer({ email, password }) : logIn({ email, password });
  } catch (failure) {
    throw messageOf(failure) === REFUSED_LOGIN ? new RequestFailure(WRONG_PASSWORD) : failure;
  }
  yield put(actions.setStatus('loading'));
  yield* setPassword(action.payload);
}

const isWrongPassword = (response?: ApiResponse<unknown>) =>
  !!response && refusalOf(response)?.code === WRONG_PASSWORD_CODE;

const setPassword = (update: PasswordUpdate) =>
  trying('password', function* (mayBeDone) {
    const response = yield* sendPassword(update);
    // If an earlier try has set the new password, the back end now accepts it as the current one.
    const isSet =
      mayBeDone &&
      isWrongPassword(response) &&
      (yield* sendPassword({ ...update, currentPassword: update.password })).ok;
    if (!isSet) dataOf(response);
  });

const sendPassword = ({ email, currentPassword, password }: PasswordUpdate) =>
  inTurn(function* () {
    const response = yield* askAsCustomer(token =>
      getApi().crmUpdatePassword(token, { email, currentPassword, password }),
    );
    if (response.ok && response.data) yield put(actions.setAccountData(response.data));
    return response;
  });

export function* askForResetMail({ payload }: ReturnType<typeof actions.newPassword>) {
  const response = yield* askPublicly((token, language) =>
    getApi().newPassword(token, payload, language),
  );
  if (response.status !== 204) throw new FailedResponse(response);
}

/** The link may come from anybody, so the account in the response is not stored. */
export function* confirmResetLink({ payload }: ReturnType<typeof actions.confirmNewPassword>) {
  const response = yield* askPublicly((token, language) =>
    getApi().crmConfirmNewPassword(token, payload, language),
  );
  if (!response.ok) throw new FailedResponse(response);
}
