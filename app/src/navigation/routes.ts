// Every route's name and parameters. Any floor may import this file, so it imports no code.
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { APITypes, AssetsTypes } from '@zenta/core';

type Direction = APITypes.Direction;

/** Read by the screen-view tracking, of whichever route is shown. */
export type TrackingParams = { trackingSubKey?: string; funnelType?: string };

export type SearchDeepLinkParams = {
  target?: string;
  origin?: string;
  destination?: string;
  outboundDate?: string;
  inboundDate?: string;
  passengers?: Record<string, string>[];
  nbBabies: number;
  animalCount: number;
  military: boolean;
  deeplinkOpenTimestamp: number;
};

export type WebViewModalParams = {
  uri: string;
  title?: string;
  titleKey?: string;
  openOtherLinksInBrowser?: boolean;
  withGoBackIcon?: boolean;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onError?: (event: unknown) => void;
};

export type RootTabsRoutes = {
  SearchEngine: Partial<SearchDeepLinkParams> | undefined;
  MyBookings: undefined;
  TrafficInfo: undefined;
  MyAccount: undefined;
  More: undefined;
};

type LoginParams = TrackingParams & { email?: string; fromInviteToConnect?: boolean | string };

export type SalesRoutes = {
  InternalError: { isAfterSale: boolean };
  SearchResults: TrackingParams & { direction: Direction; isCalendarView?: boolean };
  Zentaland: undefined;
  PackageSelection: TrackingParams & { direction: Direction };
  OptionsSelection: TrackingParams & { direction: Direction };
  CheckMailVarnConnect: LoginParams | undefined;
  Login: LoginParams | undefined;
  ContactForm: TrackingParams | undefined;
  SeatMap: TrackingParams & { direction: Direction; segmentIndex: number };
  CartSummary: TrackingParams | undefined;
  Payment: TrackingParams | undefined;
  BookingConfirmation: TrackingParams & { isPaymentPending: boolean; isPurchase: boolean };
  Tickets: { isAfterSale: boolean };
  VedereviroProposal: { matching_id?: string; token?: string };
  VedereviroRefusalConfirmation: undefined;
  UnavailableTicket: undefined;
  TrafficInfoResults: undefined;
  Notifications: TrackingParams | undefined;
};

export type AfterSalesRoutes = {
  Booking: { encryptedData?: string; action?: string } | undefined;
  PreRefundDetails: { token?: string };
  Tickets: { isAfterSale: boolean };
  InternalError: { isAfterSale: boolean };
};

export type UserRoutes = {
  CheckMailVarnConnect: LoginParams | undefined;
  ResetPassword: { e?: string; securityCode?: string };
};

export type TicketsRoutes = Record<'Outbound' | 'Inbound', { direction: Direction }>;

export type TrafficInfoRoutes = { TrafficInfo: undefined };

export type MoresRoutes = {
  MoreView: undefined;
  Notification: undefined;
};

export type ModalRoutes = {
  StationSelectModal: undefined;
  CalendarModal: undefined;
  TravelersSelectModal: undefined;
  CcaaSelectModal: undefined;
  WebViewModal: WebViewModalParams;
  ComparePricesModal: undefined;
  ErrorModal: { onClose?: () => void } | undefined;
  PassengerAndOptionInformationsModal: {
    title: string;
    content?: string;
    headIconNames?: AssetsTypes.IconName[];
  };
  LegalMentionsModal: undefined;
  CancelSaleModal: undefined;
  UpdateWithoutForcingModal: undefined;
  DiscountCardModal: undefined;
  WheelchairUserModal: undefined;
  ChooseSeatModal: undefined;
  ExchangeConditionsModal: undefined;
  SeatMapNearlyFull: undefined;
  NeedAssistanceInStationModal: undefined;
  AskAssistanceModal: undefined;
  ProhibitedLuggageModal: undefined;
  ProhibitedBikeModal: undefined;
  RefreshBookingModal: undefined;
  SuggestAddLuggageModal: undefined;
  ComparePackageModal: undefined;
  CompareKelmZentaClassic: undefined;
  AddAdditionalOptions: undefined;
  PaymentFailed: undefined;
  PaymentNetworkErrorModal: undefined;
  PaymentInitFailedModal: undefined;
  PaymentFetchCardBrandsFailedModal: undefined;
  AisleSeatInfoModal: undefined;
  SalesOpeningRegistrationModal: undefined;
  LuggageAndBikeInformationModal: undefined;
  FlexInformationModal: undefined;
  VireloModal: undefined;
  CancelAfterSaleModal: undefined;
  TicketExchangeModal: undefined;
  RecreditModal: undefined;
  PendingPaymentModal: undefined;
  FailedAddPassengerModal: undefined;
  TicketResent: undefined;
  AddPassengersModal: undefined;
  ChangeStationsModal: undefined;
  ConfirmStayOverrideModal: undefined;
  RefundByVoucherModal: undefined;
  FullServicesModal: undefined;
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
  VedereviroInfosModal: undefined;
  RegistrationErrorModal: undefined;
  ConfirmSellerRegistrationModal: undefined;
  SellerRegistrationFormModal: undefined;
  VedereviroBuyerRegistrationModal: undefined;
  BuyerWaitingListRegistrationModal: undefined;
  RefusalPurchaseModal: undefined;
  BuyerPaymentErrorModal: undefined;
  ConfirmSellerExchangeModal: undefined;
  SellerCancelRegistrationModal: undefined;
  SellerConfirmCancelRegistrationModal: undefined;
  BuyerUnavailableResaleDirectModal: undefined;
};

export type RootRoutes = ModalRoutes & {
  UpdateScreen: undefined;
  RootTabs: NavigatorScreenParams<RootTabsRoutes> | undefined;
  Sales: NavigatorScreenParams<SalesRoutes>;
  AfterSales: NavigatorScreenParams<AfterSalesRoutes>;
  User: NavigatorScreenParams<UserRoutes>;
  Favourites: NavigatorScreenParams<Record<string, object | undefined>>;
  MyFavourites: NavigatorScreenParams<Record<string, object | undefined>>;
  Mores: NavigatorScreenParams<MoresRoutes>;
  TrafficInfo: undefined;
};

export type ModalProps<Name extends keyof ModalRoutes> = StackScreenProps<RootRoutes, Name>;
export type SalesScreenProps<Name extends keyof SalesRoutes> = StackScreenProps<SalesRoutes, Name>;
