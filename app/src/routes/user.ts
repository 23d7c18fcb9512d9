import type { TrackingParams } from './tracking';

export type LoginParams = TrackingParams & {
  email?: string;
  fromInviteToConnect?: boolean | string;
};

export type UserRoutes = {
  CheckMailVarnConnect: LoginParams | undefined;
  ResetPassword: { e?: string; securityCode?: string };
  UpdateAccount: undefined;
};

export type UserModals = {
  VarnConnectMigration: undefined;
  VarnConnectCguApprovals: undefined;
  UserDisconnectModal: undefined;
  ConfirmUpdateUserInfoModal: undefined;
  ConfirmUpdatePasswordModal: undefined;
  CongratulationModal: undefined;
  FailedModal: undefined;
  PasswordResetModal: undefined;
  DeleteStationModal: undefined;
  DeletePassengerModal: undefined;
  DeleteTripModal: undefined;
  DeleteCreditCardModal: undefined;
  SessionExpiryModal: undefined;
  MaintainSessionModal: undefined;
  PravoxCompatibleModal: undefined;
  DeleteAccountModal: undefined;
};
