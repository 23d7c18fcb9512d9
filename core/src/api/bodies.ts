// Request bodies that several operations share. The others are declared with their operation.
import type {
  BookingRecord,
  Customer,
  Day,
  Direction,
  Family,
  Instant,
  Option,
  Passenger,
  Service,
  StationRecord,
} from './records';

/** A passenger in a search request: the type, and optional details. */
export type SearchedPassenger = Pick<Passenger, 'type'> & Partial<Passenger>;

export interface Party {
  passengers?: SearchedPassenger[];
  nbAnimal?: number;
  nbBabies?: number;
}

export interface PricesQuery extends Party {
  origin: string;
  destination: string;
  direction: Direction;
  begin: Day;
  end: Day;
}

export interface JourneysQuery extends Party {
  origin: Pick<StationRecord, 'UICStationCode'>;
  destination: Pick<StationRecord, 'UICStationCode'>;
  outboundDate?: Day;
  inboundDate?: Day | null;
  email?: string;
  outboundArrivalTimestamp?: Instant;
  inboundDepartureTimestamp?: Instant;
  vedereviroMatchingId?: string;
}

export interface ProductsQuery {
  direction: Direction;
  passengers: SearchedPassenger[];
  segments: {
    departureTimestamp?: Instant;
    origin: string;
    destination: string;
    comfortZone?: string;
    productFamily?: Family;
    serviceIdentifier: string;
    serviceDate: Day;
    serviceName: string;
    options?: Option[];
  }[];
  vedereviroMatchingId?: string | null;
  isUpgradable?: boolean;
}

export interface ChosenService {
  service: Service;
  package: { productFamilyId: Family };
}

export type BookingReference = Pick<BookingRecord, 'bookingNumber'>;

export interface Contacts extends BookingReference {
  passengers: Partial<Passenger>[];
  customer: Partial<Omit<Customer, 'gender'> & Pick<Passenger, 'gender'>> | null;
  capAdresse?: string;
}

export interface OptionChange {
  optionName: string;
  productCode: string;
  quantity: number;
  minQuantity?: number;
}

export interface Optins {
  mailOptoutZenta: boolean;
  mailOptinPartn: boolean;
}
