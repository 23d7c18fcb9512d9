import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TrackingParams } from './tracking';

/** `fromInviteToConnect`: the log-in interrupts a purchase, and returns to it. A link gives a text. */
export type CheckMailParams = TrackingParams & {
  email?: string;
  fromInviteToConnect?: boolean | string;
};

export type LoginParams = TrackingParams & {
  email?: string;
  fromInviteToConnect?: boolean;
  /** The customer logs in on this page of the single sign-on, not by password. */
  varnLoginPopupParams?: { url: string; needCgu: boolean };
};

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
  LoginByEmail: NavigatorScreenParams<BookingsTabsRoutes> | undefined;
};

export type UserModals = {
  VarnConnectMigration: { migrateConnectUrl: string };
  VarnConnectCguApprovals: { onSubmit(optinChoices: OptinChoices): void };
  UserDisconnectModal: undefined;
  ConfirmUpdateUserInfoModal: undefined;
  ConfirmUpdatePasswordModal: undefined;
  CongratulationModal: { fromInviteToConnect?: boolean } | undefined;
  FailedModal: undefined;
  PasswordResetModal: undefined;
  DeleteStationModal: undefined;
  DeletePassengerModal: undefined;
  DeleteTripModal: undefined;
  DeleteCreditCardModal: { index: number };
  SessionExpiryModal: undefined;
  MaintainSessionModal: undefined;
  PravoxCompatibleModal: { handleButton(): void };
  DeleteAccountModal: undefined;
};
