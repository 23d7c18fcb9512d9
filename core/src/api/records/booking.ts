import type { Day, Direction, Family, Instant } from './basics';
import type { Option } from './options';
import type { ServiceType } from './search';
import type { BookedStation } from './stations';

export interface BookingRecord {
  error: null; // always present
  bookingNumber: string;
  isAftersale: boolean;
  createTimestamp: string;
  lastModified: string;
  expiryTimestamp?: Instant; // only while something is provisional
  customer: Customer | null;
  passengers: Passenger[];
  nbAnimal: number;
  nbBabies: number;
  outbound: Travel;
  inbound: Travel | null;
  price: number;
  originalPrice: number;
  totalPriceToBePaid?: number;
  totalDiscount: number;
  totalVoucher: number; // singular
  vouchers: { code: string; amount: number; type: string }[]; // type "DISCOUNT" marks a promo code
  isTicketAvailable: boolean;
  ticketAvailableFrom: string | null;
  ticketUrl?: string;
  messageTicketConditions: string | null;
  isStale?: boolean; // set by the store alone: the response to a later change was lost
  seatRelease?: Direction; // set by the store alone: this journey's seats are being given up

  // Only after the sale:
  totalOldPrice?: number;
  totalNewOptions?: number;
  totalExchangeProvisionalFees?: number;
  totalProvisionalCompensationFees?: number;
  updatedCustomer?: boolean; // a pending change of contacts
  crcPending?: boolean; // customer care has asked for a payment
  paymentPending?: boolean; // a payment is not settled
  canModify?: boolean;
  canChangeName?: boolean;
  canAddChildren?: boolean;
  canAddAnimal?: boolean;
  isChangeInfoFree?: boolean;
  changeInfoText?: string;
  canCancelOutound?: boolean; // spelt so
  canCancelInbound?: boolean;
  canCancelBooking?: boolean;
  cancelOverride?: { messageButton: string; messageCancelModalContent: string };
  isOpenday?: boolean;
  isBlockedTooManyItems?: boolean;
  messageExchangeButton?: string; // HTML
}

export interface Customer {
  email: string;
  gender: 'F' | 'M';
  firstName: string;
  lastName: string;
  birthDate: Day | null;
  phoneNumber: string;
  postCode: string;
  customerRef: string | null;
  crmCustomerId: string | null;
}

export interface Passenger {
  id: string; // "passenger_1" ...
  type: 'A' | 'C';
  gender: 'F' | 'M' | null;
  firstName: string;
  lastName: string;
  birthDate: Day | null;
  email: string | null;
  phoneNumber: string | null;
  disabilityType: 'WH' | 'DCH' | 'ACC' | 'NH' | null;
  discountCards: { code: string; serialNumber?: string }[];
  communityCode: string | null;
  idDocument: string | null;
  idDocumentType: string | number | null;
  optinWhatsapp: boolean;
  protectPrivacy: null;
}

/** One direction. */
export interface Travel {
  serviceDate: Day;
  state: 'Cancelled' | null;
  cancellationReason: 'VEDEREVIRO' | null;
  departureStation: BookedStation;
  arrivalStation: BookedStation;
  segments: Segment[];
  options: Option[]; // all options of the direction
  price?: number;
  originalPrice?: number;
  discount: number;
  priceToBePaid: number | null;
  totalAdultPrice: number;
  totalChildrenPrice: number;
  animalPrice: number | null; // null hides the pets: a number whenever nbAnimal is above 0
  messageCo2: string | null;
  prr: string | null; // legal text on compensation for delays
  assistances?: { passengerId: string }[]; // absent when nobody asked
  vedereviro: { canVedereviro: boolean; waitingSlot: number | null };

  // Only after the sale:
  oldPrice?: number;
  newPrice?: number;
  ticketDifference?: number;
  provisionalCompensationFees?: number;
  ticketsPrice?: number; // without options
  ticketsOldPrice?: number;
  aftersaleFee?: number | null;
  rebook?: boolean;
  canAddOption?: boolean;
  canUpgrade?: boolean;
  canChangeSeat?: boolean;
  canChangeAssistances?: boolean;
  // ABSENT when there is none: [] already moves a button
  rebookOverrides?: {
    herited: boolean;
    maintainPrice: boolean;
    messageModal?: string;
    messageResult?: string;
    circulationStartDate: Day;
    circulationEndDate: Day;
  }[];
  addedAnimalProvisionalCount?: number;
  animalProvisionalCount?: number;
  animalProvisionalPrice?: number; // total price
  addedPassengers?: { passengers: { passengerId: string }[]; unitPrice: number };
  upgradeProvisionalTotalPrice?: number;
  seatmapPriceDifference?: number;
}

/** One train of a booking. */
export interface Segment {
  serviceIdentifier: string;
  serviceName: string;
  serviceDate: Day;
  name: string; // the package's name
  productFamilyId: Family; // without it the options never load after the sale
  comfortZoneCode: string;
  serviceType: ServiceType;
  departureStation: BookedStation;
  arrivalStation: BookedStation;
  packPrice: number; // for one adult: that of the whole direction on its first segment
  state: 'Cancelled' | null;
  options: Option[]; // those of the direction on its first segment; "Seatmap" on its own segment
  requiredOptions: Option[]; // optionName BAGC, BAGM, BAG+, Seatmap+, WIFI+, Coupe-file+
  seatMapPassengers: SeatMapPassenger[];
  boardingInfo: string | null;
  statusSeparated: 'SAME_CAR' | 'DIFFERENT_CAR' | null;

  // Only after the sale:
  stayOverride?: { isTrainFull: boolean; mustChangeStations: boolean };
  cancelOverrides?: {
    herited: boolean;
    displayPinkTitle?: string;
    displayPinkMessage?: string;
    messageCancelModal?: string;
    messageCancelTravel?: string;
    messageButton?: string;
  }[];
  serviceCrossedOut?: boolean;
  stationsCrossedOut?: string[];
}

export interface SeatMapPassenger {
  passengerId: string;
  itemRef: string; // comes back in chooseSeats
  seat?: { carriage: number; number: string; description: string }; // absent: no seat yet
  seatPrice: number; // what this passenger pays for this train, discounts taken off
  name: string | null;
  seatTypeCode: string | null;
  productCode: string | null;
  seatmapPrice: number | null;
  isSeatProvisional: boolean;
}
