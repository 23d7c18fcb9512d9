import type { APITypes, AssetsTypes, CommonTypes, Store } from '@zenta/core';
import type { TrackingParams } from './tracking';

type Direction = APITypes.Direction;

/** The parameters that the steps of a change pass to each other. */
export type StepParams = TrackingParams & {
  direction?: Direction;
  segmentIndex?: number;
  /** The headers then use the wording for an exchange. */
  isExchangeTunnel?: boolean;
  /** Both journeys are exchanged. */
  alsoSearchInbound?: boolean;
  /** Names of stations. */
  departure?: string;
  arrival?: string;
};

/** A train of the booking. */
export type TrainParams = { direction: Direction; segmentIndex: number };

type JourneyStepParams = StepParams & { direction: Direction };

type ChosenTrain = {
  packages?: APITypes.Package[];
  serviceInfos?: ReturnType<typeof Store.AfterSale.utils.getServiceInfos>;
  /** Books the train in place of the old one. */
  handlePackageSelection(chosen: APITypes.Package, onDone: CommonTypes.OnComplete<void>): void;
};

/** What the traveller was doing when the train turned out to be full. */
export type FullTrainError = 'changeStationError' | 'confirmStayOverrideError';

export type AfterSalesRoutes = {
  SearchResults: JourneyStepParams;
  PackageSelection: JourneyStepParams & ChosenTrain;
  OptionsSelection: JourneyStepParams & { selectedPackageInfos?: APITypes.Package };
  ContactForm: StepParams | undefined;
  AddPassengers: StepParams | undefined;
  SeatMap: JourneyStepParams & { segmentIndex: number };
  CartSummary: StepParams | undefined;
  Payment: (StepParams & { failed?: boolean }) | undefined;
  BookingConfirmation:
    | (StepParams & { allowBack?: boolean; isPaymentPending?: boolean; isPurchase?: boolean })
    | undefined;

  Booking: { bookingNumber?: string; encryptedData?: string; action?: string } | undefined;
  ForgottenBookingNumber: undefined;
  Vouchers: undefined;
  PreRefundDetails: { token?: string } | undefined;
  RefundSuccess: undefined;
  RefundFailure: undefined;
  AdditionalFeesRefundSuccess: undefined;
  Tickets: { isAfterSale: boolean };
  InternalError: { isAfterSale: boolean };
};

export type AfterSaleModals = {
  CancelAfterSaleModal: undefined;
  TicketExchangeModal: undefined;
  RecreditModal: {
    title: string;
    /** HTML. */
    content: string;
    iconName: AssetsTypes.IconName;
    onClose?: () => void;
  };
  ChangeExpiredModal: undefined;
  PendingPaymentModal: { isExchangeTunnel?: boolean } | undefined;
  FailedAddPassengerModal: undefined;
  TicketResent: { email: string };
  AddPassengersModal: undefined;
  ChangeStationsModal: TrainParams;
  ConfirmStayOverrideModal: TrainParams;
  RefundByVoucherModal: undefined;
  FullServicesModal: TrainParams & { errorType: FullTrainError };
};
