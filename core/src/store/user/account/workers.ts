import type { Action } from '@reduxjs/toolkit';
import { fork, put, takeEvery, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { UserAccount } from '#core/api/records';
import { askPublicly } from '#core/store/APIAuth';
import type { Creator, RequestAction } from '#core/store/actions';
import { dataOf, FailedResponse } from '#core/store/responses';
import { call, sagaWithCallback, select } from '#core/store/saga';
import { onFailure, settle } from '#core/store/settle';
import { askAsCustomer, validCrmToken } from '../auth/crmToken';
import { sessionQueue } from '../auth/logout';
import { isSessionOver } from '../auth/session';
import { setAuthenticated } from '../auth/state';
import { trying } from '../openTries';
import { cards, journeys, passengerOf, passengers, withInformation } from './edits';
import {
  askForResetMail,
  changePassword,
  confirmResetLink,
  replaceTemporaryPassword,
} from './passwords';
import { heldAccount, inTurn, readAccount, runAccountQueue, saveAccount } from './queue';
import { userStatusSelector } from './selectors';
import * as actions from './state';

export function* userAccountSaga() {
  yield fork(runAccountQueue);
  yield takeLeading(
    actions.getAccountData.type,
    failingWith(failure => actions.setAccountData(undefined, failure))(fetchAccount),
  );
  yield takeLatest(actions.deleteAccount.type, storingFailure(deleteAccount));

  yield takeLatest(actions.updatePassword.type, storingFailure(changePassword));
  yield takeLatest(actions.newPassword.type, sagaWithCallback(askForResetMail));
  yield takeLatest(actions.confirmNewPassword.type, sagaWithCallback(confirmResetLink));
  yield takeLatest(actions.updateTemporaryPassword.type, storingFailure(replaceTemporaryPassword));

  yield edit(actions.updateUserInformation, withInformation);
  yield edit(actions.updateFavouriteOrigin, (account, { favouriteOrigin }) => ({
    ...account,
    favouriteOrigin,
  }));
  yield edit(actions.deleteFavouriteOrigin, account => ({ ...account, favouriteOrigin: '' }));

  yield edit(actions.addFavouriteJourney, journeys.add);
  yield edit(actions.updateFavouriteJourney, (account, { index, ...journey }, seen) =>
    journeys.replace(account, seen, index, journey),
  );
  yield edit(actions.deleteFavouriteJourney, (account, { index }, seen) =>
    journeys.remove(account, seen, index),
  );

  yield edit(actions.addFavouritePassenger, (account, values) =>
    passengers.add(account, passengerOf(values)),
  );
  yield edit(actions.updateFavouritePassenger, (account, { index, ...values }, seen) =>
    passengers.replace(account, seen, index, passengerOf(values)),
  );
  yield edit(actions.deleteFavouritePassenger, (account, { index }, seen) =>
    passengers.remove(account, seen, index),
  );

  yield takeEvery(actions.addFavouriteCard.type, storingFailure(addCard));
  yield edit(actions.removeFavouriteCard, (account, { index }, seen) =>
    cards.remove(account, seen, index),
  );
}

type Worker<Taken> = (action: Taken) => Generator<unknown, unknown>;

/** The workers store the account themselves: it must be stored before the next queued one runs. */
const failingWith =
  (failed: (failure: string) => Action) =>
  <Taken extends RequestAction<never>>(worker: Worker<Taken>) =>
    sagaWithCallback((action: Taken) =>
      settle(onFailure(failed), worker(action), { isAwaited: userStatusSelector }),
    );

const storingFailure = failingWith(actions.setError);

/** No edit cancels another: each is queued, and each calls back. */
const edit = <Taken extends RequestAction<never>>(
  { type }: Creator<never, Taken>,
  change: (
    account: UserAccount,
    values: Taken['payload'],
    seen: UserAccount,
  ) => UserAccount | undefined,
) =>
  takeEvery(
    type,
    storingFailure(function* ({ payload }: Taken) {
      const seen = yield* heldAccount();
      yield* inTurn(function* () {
        yield* startChange();
        yield* saveAccount(account => change(account, payload, seen));
      });
    }),
  );

/** The previous request's result has already ended the "loading" status. */
function* startChange() {
  yield* heldAccount();
  yield put(actions.setStatus('loading'));
}

/** Queued too, or a slow response would restore the account as it was before a change. */
const fetchAccount = () =>
  inTurn(function* () {
    const account = yield* readAccount();
    yield put(actions.setAccountData(account));
    yield put(setAuthenticated(true));
    return account;
  });

const addCard = ({ payload }: ReturnType<typeof actions.addFavouriteCard>) =>
  inTurn(function* () {
    const { encryptedData, paymentMethod, name, optin } = payload;
    yield* startChange();

    const response = yield* askAsCustomer((token, language) =>
      getApi().crmPaymentToken(token, { encryptedData, paymentMethod }, language),
    );
    const { obfuscatedCardNumber } = dataOf(response);
    yield* saveAccount(account => cards.add(account, { name, obfuscatedCardNumber, optin }));
  });

/** The account stays in the state: the screen needs its logout page, and then logs out. */
function* deleteAccount() {
  yield* trying('deletion', function* (mayBeDone) {
    try {
      yield* sendDeletion();
    } catch (failure) {
      // A deletion ends the session, but a session also ends by itself.
      if (!mayBeDone || !(yield* isSessionOver()) || (yield* isAccountKnown())) throw failure;
    }
  });
  yield put(actions.deletedAccount());
}

/** The first step of a login tells so without a session. The device knows whose it was. */
function* isAccountKnown() {
  const email = (yield* select(state => state.savedBookings.customer?.email)) ?? '';
  const response = yield* askPublicly((token, language) =>
    getApi().checkMailVarnConnectAPI(token, { email }, language),
  );
  const { isConnect, needCgu } = dataOf(response);
  return isConnect || !needCgu;
}

/** A renewal of the session waits for the response, since the deletion ends the session. */
function* sendDeletion() {
  const token = yield* validCrmToken();
  const response = yield* sessionQueue.inTurn(() => call(getApi().deleteAccount, token));
  if (!response.ok) throw new FailedResponse(response);
}
