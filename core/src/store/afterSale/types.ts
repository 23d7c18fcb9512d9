export type * as AfterSaleAuthTypes from './auth/state';
export type * as TicketTypes from '../../api/records/tickets';

export type { BookedService } from '../../booking/afterSale/bookedJourney';
export type { AfterSaleCartRecap, CartSelection } from '../../booking/afterSale/cartRecap';
export type { DisplayActions } from '../../booking/afterSale/displayActions';
export type { ExchangeSearchParams } from '../../booking/afterSale/exchangeSearch';
export type { StayOverride } from '../../booking/afterSale/overrides';
export type {
  PathStep,
  PathStepKey,
  TicketPathRules,
  TunnelName,
} from '../../booking/afterSale/path/steps';
export type { Rebooking } from './booking/rebookRequest';
export type { BookingRules } from '../../booking/afterSale/rules';
export type { SellerRegistrationStatus } from '../../booking/afterSale/sellerStatus';
export type { SelectedStations } from '../../booking/afterSale/stationChange';
export type { PassengerTotals, StationChange } from './booking/state';
export type { OptionsSubmission } from './actions';
export type { OptionsSelection } from './options/state';
export type { SellerRegistrationEntry, Withdrawal } from '../../api/operations/resale';
export type { RecreditResult, RefundDetails as PreRefundDetailsData } from '../../api/records';
export type { RefundDetailsModal } from './refund';
