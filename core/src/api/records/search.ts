import type { CmsBlock, Day, Direction, Family } from './basics';
import type { Option } from './options';
import type { BookedStation } from './stations';

export interface ServiceType {
  code: 'ZENTA' | 'ZENTA_LC';
  modality: string; // "HIGHSPEED_RAIL" or another
  name: string;
}

export interface JourneySearchServices {
  outbound: Service[];
  inbound?: Service[];
  popOffer: boolean; // opens the comparison of packages once
  popOfferLc: boolean;
  blocsCmsOutbound: CmsBlock[]; // the name of the first decides the empty state
  blocsCmsInbound: CmsBlock[];
  nextDepartureOutbound: { label: string; date: Day } | null; // set only when the day has no train
  nextDepartureInbound: { label: string; date: Day } | null;
}

export interface Service {
  id: string;
  serviceDate: Day;
  direction?: Direction;
  departureStation: BookedStation;
  arrivalStation: BookedStation;
  price: number | null; // 0 is a price; null can't be chosen
  originalPrice?: number;
  isBestPrice: boolean;
  isPromo: boolean;
  promoMessage: string | null;
  remainingSeats: number | null; // above 0: "last seats"
  full: boolean;
  packages: Package[]; // there also when empty
  segments: ServiceSegment[]; // in order, one for each train
  kelmSalesOpeningMessage: string | null; // set: not on sale yet
  registrationSalesOpening: { canRegister: boolean; isRegistered: boolean };
  titleUfrKelm: string | null;
  messageUfrKelm: string | null; // a text for wheelchair users in place of the packages
  resBannerTxt: { title: string; content: string } | null;
  resBannerImg: { content: string } | null;
  vedereviro: {
    canVedereviro: boolean;
    canVedereviroDirect: boolean;
    scoreMessage: string | null;
    waitingSlot: number | null; // null exactly: not on the list
    vedereviroPrices: { adults: number; children: number; total: number } | null;
  };
}

export interface ServiceSegment {
  id: string; // the service identifier
  serviceName: string;
  serviceDate: Day;
  productFamilyId: Family;
  serviceType: ServiceType;
  departureStation: BookedStation;
  arrivalStation: BookedStation;
  options?: Option[];
  travelInfo: { content: string }[]; // HTML; a text on every service is shown once above the list
  restrictionException: { message: string } | null; // set: can't be chosen
}

export interface Package {
  offerId: string; // leads back to the search that made the offer
  productFamilyId: Family;
  name: string; // "NEXT" is named "Basique" in both languages, and is compared by that name
  tagline?: string;
  description: string[]; // HTML fragments
  price?: number;
  originalPrice?: number; // the exchange sorts by it
  isPackageFull: boolean;
  physicalRemainingSeats?: number; // 0 is shown too
  color?: string; // "blue" on KELM shows the classic-speed banner
  // codes: BAGC, BAGM, ADD_BAGPLUS_GLOB, ADD_SEATPLUS_GLOB, ADD_DAVROPLUS_GLOB, ADD_WIPLUS_GLOB
  requiredOptions: { name: string; productCode: string; quantity: number }[];
  segmentsDetails: {
    serviceIdentifier: string;
    name: string;
    productFamilyId: Family;
    description: string[];
  }[];
  passengers: { type: 'A' | 'C'; firstName?: string; lastName?: string; birthDate?: Day }[];
}

export interface DayPrice {
  date: Day;
  price: number | null;
  isBestPrice: boolean;
  isPromo: boolean;
}

/** The lowest price of a return trip on these two days. */
export interface PivotPrice extends Omit<DayPrice, 'date'> {
  outboundDate: Day;
  inboundDate: Day;
}

export interface MapPrice {
  typeTrain: 'both_speed' | 'classic_speed' | 'high_speed';
  price: number; // 0: none
  outboundDate: Day;
  inboundDate: Day | null;
}

export interface PriceMap {
  origin: string;
  destinations: {
    destination: string;
    bestPriceMonoSegment: MapPrice[];
    bestPriceMultiSegment: MapPrice[];
  }[];
}
