import type { TrackingParams } from './tracking';
import type { APITypes, JourneySearchTypes, SaleTypes } from '@zenta/core';

type Day = APITypes.Day;
type StationRecord = APITypes.StationRecord;
type Traveler = JourneySearchTypes.Traveler;

export type SearchDeepLinkParams = {
  target?: string;
  origin?: string;
  destination?: string;
  outboundDate?: string;
  inboundDate?: string;
  passengers?: { type?: string; disabilityType?: string }[];
  nbBabies: number;
  animalCount: number;
  military: boolean;
  deeplinkOpenTimestamp: number;
};

/** Set by a search link, or by a favourite journey. */
export type SearchEngineParams = Partial<SearchDeepLinkParams> & {
  originStation?: StationRecord;
  destinationStation?: StationRecord;
};

type PickerParams = {
  /** The picker has closed: the field that opened it takes the screen reader's focus back. */
  handleReturn?(): void;
};

export type StationSelectParams = PickerParams & {
  type: 'origin' | 'destination';
  originStation?: StationRecord;
  selectedStation?: Pick<StationRecord, 'name'> & Partial<StationRecord>;
  hideAgglomeration?: boolean;
  hideGeolocation?: boolean;
  hideTopStations?: boolean;
  isFavoriteOrigin?: boolean;
  /** Lists the stations of the booked train in place of the whole network. */
  mustChangeStations?: boolean;
  shouldShowSearchHistory?: boolean;
  shouldShowSearchAnywhere?: boolean;
  handleStationChange(station: StationRecord): void;
  handleSelectSearchHistory?(item: SaleTypes.SearchHistoryItem): void;
};

export type TravelDates = Partial<Record<APITypes.Direction, Day>>;

export type CalendarSearchParams = {
  origin: string;
  destination: string;
  passengers: Traveler[];
  nbAnimal: number;
  nbBabies: number;
  bookingNumber?: string;
};

export type CalendarModalParams = PickerParams & {
  direction: APITypes.Direction;
  /** Without it the days have no prices. */
  searchParams?: CalendarSearchParams;
  selectedDate?: TravelDates;
  /** The fixed end of the range while the return is picked. */
  outboundDate?: Day;
  /** The fixed end of the range while the outbound day is picked. */
  inboundDate?: Day;
  isComparePrices?: boolean;
  isAfterSales?: boolean;
  allowPastDate?: boolean;
  displayInputs?: boolean;
  isOutboundInputLocked?: boolean;
  isInboundInputEditable?: boolean;
  handleDateChange(dates: TravelDates): void;
  handleComparePricesCheckBoxChange?(isComparePrices: boolean): void;
};

export type TravelersSelectParams = PickerParams & {
  passengers: Traveler[];
  nbAnimal: number;
  nbBabies: number;
  hasMilitaryCard?: boolean;
  handlePassengersChange(passengers: Traveler[], pets: number, babies: number): void;
};

export type DiscountCardRecord = NonNullable<Traveler['discountCards']>[number];

export type TravelersFormValues = {
  adults: number;
  children: number;
  nbBabies: number;
  pets: number;
  wheelchairUser?: JourneySearchTypes.TravelerType;
  disabilityCard: boolean;
  /** The military-card switch. */
  discountCard: boolean;
  /** By the traveller's position among those of the same type. */
  discountCards: JourneySearchTypes.PassengerGroup<(DiscountCardRecord | undefined)[]>;
};

export type DiscountCardModalParams = {
  /** The adult's number, from 1. */
  order: number;
  existingDiscountCards?: (DiscountCardRecord | undefined)[];
  onSubmit(cardType: string, cardNumber: string): void;
};

export type WheelchairUserModalParams = {
  initialValues: TravelersFormValues;
  onSubmit(values: TravelersFormValues): void;
};

export type SearchModals = {
  StationSelectModal: StationSelectParams;
  CalendarModal: CalendarModalParams;
  TravelersSelectModal: TravelersSelectParams;
  DiscountCardModal: DiscountCardModalParams;
  WheelchairUserModal: WheelchairUserModalParams;
  ComparePricesModal: { nextScreen?: 'SearchResults' } | undefined;
  CompareKelmZentaClassic: undefined;
  SalesOpeningRegistrationModal: TrackingParams & {
    service: APITypes.Service;
    setIsRegistered(isRegistered: boolean): void;
  };
  VireloModal: { modalTitle?: string; modalContent?: string; modalImgUrl?: string };
};
