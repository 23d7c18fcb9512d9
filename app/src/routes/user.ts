/*
 * Types the navigation around the customer's account: login, bookings, favourites and the modals
 * above them. The login parameters are shared with the sale stack, so that a purchase can pass
 * through the same login screens. Both favourites stacks pick `Features` from `MyAccountRoutes`,
 * which keeps its parameters the same in each.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { APITypes, Store } from '@zenta/core';
import type { TrackingParams } from './tracking';

/**
 * `fromInviteToConnect`: the login interrupts a purchase, and returns to it. From a link it is a
 * string.
 */
export type CheckMailParams = TrackingParams & {
  email?: string;
  /**
   * The string 'false' is truthy, so a reader of this value has to compare it, not just test it.
   */
  fromInviteToConnect?: boolean | string;
};

export type LoginParams = TrackingParams & {
  email?: string;
  /**
   * Boolean alone, so a string that came with a link must be converted before it is passed on to
   * `Login`.
   */
  fromInviteToConnect?: boolean;
  /** The customer logs in on this page of the single sign-on, not by password. */
  varnLoginPopupParams?: { url: string; needCgu: boolean };
};

/**
 * All three answers are required, so `onSubmit` of `VarnConnectCguApprovals` receives a complete
 * set, with a false for what was declined.
 */
export type OptinChoices = {
  mailOptinPartn: boolean;
  mailOptoutZenta: boolean;
  acceptationCGU: boolean;
};

export type MyAccountRoutes = {
  Account: undefined;
  Features: (TrackingParams & { fromInviteToConnect?: boolean }) | undefined;
};

export type UserRoutes = {
  UpdateAccount: undefined;
  CreditCards: undefined;
  UpdatePassword: undefined;
  Vouchers: undefined;
  Favourites: undefined;
  CheckMailVarnConnect: CheckMailParams | undefined;
  Login: LoginParams | undefined;
  ForgottenPassword: { email?: string } | undefined;
  ResetPassword: { e?: string; securityCode?: string } | undefined;
  Loader: undefined;
};

export type BookingsTabsRoutes = { Upcoming: { email?: string } | undefined; Past: undefined };

export type MyBookingsRoutes = {
  /**
   * The nested parameters let a caller choose the tab in the same navigation, for example `{
   * screen: 'Past' }`.
   */
  LoginByEmail: NavigatorScreenParams<BookingsTabsRoutes> | undefined;
};

export type FavouriteTabsRoutes = { Station: undefined; Trips: undefined; Travelers: undefined };

export type MyFavouritesRoutes = Pick<MyAccountRoutes, 'Features'> & {
  FavouriteTabs: NavigatorScreenParams<FavouriteTabsRoutes> | undefined;
};

/**
 * Taken from the selector's result, where `[number]` picks one element of the list, so the type
 * follows the store when the shape of a passenger changes there.
 */
export type ShownPassenger = ReturnType<
  typeof Store.User.selectors.userFavouritePassengersSelector
>[number];

export type FavouritesRoutes = Pick<MyAccountRoutes, 'Features'> & {
  UpdateFavouriteStation: { station: string } | undefined;
  UpdateFavouriteTrip: {
    name: string;
    origin: APITypes.StationRecord;
    destination: APITypes.StationRecord;
    index: number;
  };
  UpdatePassenger: { favouritePassenger: ShownPassenger; index: number };
};

export type UserModals = {
  VarnConnectMigration: { migrateConnectUrl: string };
  VarnConnectCguApprovals: { onSubmit(optinChoices: OptinChoices): void };
  UserDisconnectModal: undefined;
  ConfirmUpdateUserInfoModal: undefined;
  ConfirmUpdatePasswordModal: undefined;
  CongratulationModal: { fromInviteToConnect?: boolean } | undefined;
  FailedModal: { isAccountCreation: boolean } | undefined;
  PasswordResetModal: undefined;
  DeleteStationModal: undefined;
  /**
   * The target is known by its position alone, so the index must still fit the list when the
   * deletion takes place.
   */
  DeletePassengerModal: { index: number };
  DeleteTripModal: { index: number };
  DeleteCreditCardModal: { index: number };
  SessionExpiryModal: undefined;
  MaintainSessionModal: undefined;
  PravoxCompatibleModal: { handleButton(): void };
  DeleteAccountModal: undefined;
};
