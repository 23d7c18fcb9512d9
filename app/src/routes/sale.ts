/*
 * Types the navigation of a purchase: the screens of the sale stack, and the modals that the root
 * navigator can open above them. Steps that treat one journey at a time require its direction,
 * while the later ones, such as the cart and the payment, need no more than optional tracking.
 * Some of the modals also serve changes to a booking, and a flag in their parameters tells them
 * which case they are in.
 */
import type { APITypes } from '@zenta/core';
import type { ResaleParams } from './resale';
import type { TrackingParams } from './tracking';
import type { CheckMailParams, LoginParams } from './user';

type Direction = APITypes.Direction;

/**
 * Many names, such as `SearchResults`, `SeatMap` and `Payment`, exist in the after-sale stack too,
 * with other parameters. Take the props from `SalesScreenProps` or `AfterSalesScreenProps`
 * according to the stack in which the screen is mounted.
 */
export type SalesRoutes = {
  InternalError: { isAfterSale: boolean };
  SearchResults: TrackingParams & {
    direction: Direction;
    isCalendarView?: boolean;
    hadComparePrices?: boolean;
  };
  Zentaland: undefined;
  PackageSelection: TrackingParams & { direction: Direction };
  OptionsSelection: TrackingParams & { direction: Direction };
  CheckMailVarnConnect: CheckMailParams | undefined;
  Login: LoginParams | undefined;
  ContactForm: TrackingParams | undefined;
  SeatMap: TrackingParams & { direction: Direction; segmentIndex: number };
  CartSummary: TrackingParams | undefined;
  Payment: (TrackingParams & { failed?: boolean }) | undefined;
  /**
   * `isPaymentPending` is required here, whereas the after-sale route of the same name leaves it
   * optional and may have no parameters at all.
   */
  BookingConfirmation: TrackingParams & { isPaymentPending: boolean; isPurchase?: boolean };
  Tickets: { isAfterSale: boolean };
  VedereviroProposal: (ResaleParams & { matching_id?: string; token?: string }) | undefined;
  VedereviroRefusalConfirmation: ResaleParams;
  UnavailableTicket: ResaleParams;
  TrafficInfoResults: undefined;
  Notifications: TrackingParams | undefined;
};

export type TicketsRoutes = Record<'Outbound' | 'Inbound', { direction: Direction }>;

export type CommunityCode = { name: string; code: string };

export type SaleModals = {
  ChooseSeatModal: TrackingParams & {
    direction: Direction;
    isAfterSale: boolean;
    isExchangeTunnel: boolean;
  };
  CcaaSelectModal: {
    selectedCode?: CommunityCode;
    /**
     * Gets the name together with the code, so the caller can show the choice without looking it
     * up.
     */
    handleCodeChange(community: CommunityCode): void;
  };
  ExchangeConditionsModal: undefined;
  SeatMapNearlyFull: { isAfterSale: boolean };
  NeedAssistanceInStationModal: undefined;
  AskAssistanceModal: undefined;
  ProhibitedLuggageModal: undefined;
  /**
   * The flag is `isAfterSales` here, with a final s, unlike `isAfterSale` on the neighbouring
   * modals.
   */
  ProhibitedBikeModal: { direction: Direction; isAfterSales?: boolean };
  RefreshBookingModal: undefined;
  SuggestAddLuggageModal: TrackingParams | undefined;
  ComparePackageModal: undefined;
  AddAdditionalOptions: TrackingParams | undefined;
  PaymentFailed: undefined;
  PaymentNetworkErrorModal: { isAfterSale: boolean };
  /** Without `isAfterSale`, it opens above the cart itself. */
  CartChangedModal: { isAfterSale?: boolean };
  SeatsGoneModal: undefined;
  PaymentInitFailedModal: undefined;
  PaymentFetchCardBrandsFailedModal: undefined;
  AisleSeatInfoModal: undefined;
  LuggageAndBikeInformationModal: undefined;
  FlexInformationModal: undefined;
};
