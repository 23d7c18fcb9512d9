export type * as AfterSaleAuthTypes from './auth/state';
export type * as TicketTypes from '#core/api/records/tickets';

export type { BookedService } from '#core/booking/afterSale/bookedJourney';
export type { AfterSaleCartRecap, CartSelection } from '#core/booking/afterSale/cartRecap';
export type { DisplayActions } from '#core/booking/afterSale/displayActions';
export type { ExchangeSearchParams } from '#core/booking/afterSale/exchangeSearch';
export type { StayOverride } from '#core/booking/afterSale/overrides';
export type {
  PathStep,
  PathStepKey,
  TicketPathRules,
  TunnelName,
} from '#core/booking/afterSale/path/steps';
export type { Rebooking } from './booking/rebookRequest';
export type { BookingRules } from '#core/booking/afterSale/rules';
export type { SellerRegistrationStatus } from '#core/booking/afterSale/sellerStatus';
export type { SelectedStations } from '#core/booking/afterSale/stationChange';
export type { PassengerTotals, StationChange } from './booking/state';
export type { OptionsSubmission } from './actions';
export type { OptionsSelection } from './options/state';
export type { SellerRegistrationEntry, Withdrawal } from '#core/api/operations/resale';
export type { RecreditResult, RefundDetails as PreRefundDetailsData } from '#core/api/records';
export type { RefundDetailsModal } from './refundLink';
