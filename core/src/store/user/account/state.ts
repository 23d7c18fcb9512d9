import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { CardToSave, PasswordUpdate } from '#core/api/operations/account';
import type { FavouriteJourney, UserAccount } from '#core/api/records';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import { restarted, renewed, type RequestState, type RequestStatus } from '#core/store/request';
import { hasLeft } from '../auth/state';

export type UserInformation = Partial<
  Pick<UserAccount, 'gender' | 'firstName' | 'lastName' | 'phoneNumber' | 'postalCode'>
> & {
  /** "DD/MM/YYYY" */
  dateOfBirth?: string | null;
  mailOptinPartn?: boolean | null;
  mailOptoutZenta?: boolean | null;
};

export interface PassengerValues {
  gender: string;
  firstName: string;
  lastName: string;
  /** "DD/MM/YYYY" */
  dateOfBirth?: string | null;
  optin?: boolean;
  nickname?: string;
}

export interface CardValues extends CardToSave {
  name: string;
  optin?: boolean;
}

type PasswordChange = Omit<PasswordUpdate, 'email'>;

/** An index into the list that the customer sees. */
type Position = { index: number };

const request = <Payload>(name: string) =>
  createActionWithCallback()(`user/account/${name}`, asPayload<Payload>);

export const getAccountData = createActionWithCallback<UserAccount>()(
  'user/account/getAccountData',
);
export const setAccountData = createResultAction<UserAccount>('user/account/setAccountData');
export const setError = createAction<string>('user/account/setError');
export const setStatus = createAction<RequestStatus | undefined>('user/account/setStatus');
export const deleteAccount = createActionWithCallback()('user/account/deleteAccount');
export const deletedAccount = createAction('user/account/deletedAccount');

export const updateUserInformation = request<UserInformation>('updateUserInformation');

export const updatePassword = request<PasswordChange>('updatePassword');
export const newPassword = request<{ email: string }>('newPassword');
export const confirmNewPassword = request<{ securityCode: string }>('confirmNewPassword');
export const updateTemporaryPassword = request<PasswordUpdate>('updateTemporaryPassword');

export const updateFavouriteOrigin = request<{ favouriteOrigin: string }>('updateFavouriteOrigin');
export const deleteFavouriteOrigin = createActionWithCallback()(
  'user/account/deleteFavouriteOrigin',
);

export const addFavouriteJourney = request<FavouriteJourney>('addFavouriteJourney');
export const updateFavouriteJourney = request<FavouriteJourney & Position>(
  'updateFavouriteJourney',
);
export const deleteFavouriteJourney = request<Position>('deleteFavouriteJourney');

export const addFavouritePassenger = request<PassengerValues>('addFavouritePassenger');
export const updateFavouritePassenger = request<PassengerValues & Position>(
  'updateFavouritePassenger',
);
export const deleteFavouritePassenger = request<Position>('deleteFavouritePassenger');

export const addFavouriteCard = request<CardValues>('addFavouriteCard');
export const removeFavouriteCard = request<Position>('removeFavouriteCard');

export const INITIAL_STATE: RequestState<UserAccount> = {};

/** These set the status to "loading". The two about a forgotten password do not. */
const requests = {
  getAccountData,
  deleteAccount,
  updateUserInformation,
  updatePassword,
  updateTemporaryPassword,
  updateFavouriteOrigin,
  deleteFavouriteOrigin,
  addFavouriteJourney,
  updateFavouriteJourney,
  deleteFavouriteJourney,
  addFavouritePassenger,
  updateFavouritePassenger,
  deleteFavouritePassenger,
  addFavouriteCard,
  removeFavouriteCard,
};

export const accountReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(setAccountData, renewed<RequestState<UserAccount>, UserAccount, string>);
  builder.addCase(setError, (state, { payload }) => ({
    ...state,
    status: 'error',
    error: payload,
  }));
  builder.addCase(setStatus, (state, { payload }) => ({ ...state, status: payload }));
  builder.addCase(deletedAccount, state => ({ ...state, status: 'success' }));
  builder.addMatcher(hasLeft, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(...Object.values(requests)), restarted);
});

export const accountActions = { ...requests, newPassword, confirmNewPassword };
