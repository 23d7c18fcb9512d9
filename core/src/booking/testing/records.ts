// Test record builders. Each returns a typical record with the given overrides.
import type {
  BookedStation,
  BookingRecord,
  Customer,
  OfferedProduct,
  Option,
  Package,
  Passenger,
  SeatMapPassenger,
  Segment,
  Service,
  ServiceSegment,
  ServiceType,
  StationRecord,
  Travel,
} from '#core/api/records';

const builder =
  <Built>(ordinary: Built) =>
  (change: Partial<Built> = {}): Built => ({ ...ordinary, ...change });

export const aStation = builder<StationRecord>({
  UICStationCode: '87000001',
  name: 'Paris Sud',
  synonyms: [],
  parent: null,
  isAgglomeration: false,
  connectedStations: [],
  topOrigin: false,
  topDestination: [],
  geoData: null,
});

export const paris = aStation({ synonyms: ['', 'Paris'], connectedStations: ['87000002'] });
export const lyon = aStation({ UICStationCode: '87000002', name: 'Lyon Centre' });

export const aStop = builder<BookedStation>({
  UICStationCode: paris.UICStationCode,
  name: paris.name,
  acces: null,
  accesPlan: null,
  accesUrl: null,
  accesPlanTravaux: false,
});

export const highSpeed: ServiceType = { code: 'ZENTA', modality: 'HIGHSPEED_RAIL', name: 'ZENTA' };
export const classicSpeed: ServiceType = { code: 'ZENTA_LC', modality: 'RAIL', name: 'ZENTA' };

const parisToLyon = {
  serviceDate: '2027-05-01',
  departureStation: aStop({ departureTimestamp: '2027-05-01T00:30:00+02:00' }),
  arrivalStation: aStop({
    UICStationCode: lyon.UICStationCode,
    name: lyon.name,
    arrivalTimestamp: '2027-05-01T02:35:00+02:00',
  }),
};

export const aCustomer = builder<Customer>({
  email: 'ada@example.org',
  gender: 'F',
  firstName: 'Ada',
  lastName: 'Morel',
  birthDate: '1990-03-12',
  phoneNumber: '0639980892',
  postCode: '69001',
  customerRef: null,
  crmCustomerId: null,
});

export const aPassenger = builder<Passenger>({
  id: 'passenger_1',
  type: 'A',
  gender: 'F',
  firstName: 'Ada',
  lastName: 'Morel',
  birthDate: '1990-03-12',
  email: null,
  phoneNumber: null,
  disabilityType: 'NH',
  discountCards: [],
  communityCode: null,
  idDocument: null,
  idDocumentType: null,
  optinWhatsapp: false,
  protectPrivacy: null,
});

/** Passengers with their ids in order. */
export const aParty = (...members: Partial<Passenger>[]) =>
  members.map((member, index) => aPassenger({ id: `passenger_${index + 1}`, ...member }));

export const aSeat = builder<SeatMapPassenger>({
  passengerId: 'passenger_1',
  itemRef: 'item_1',
  seat: { carriage: 3, number: '41', description: 'Window' },
  seatPrice: 50,
  name: null,
  seatTypeCode: null,
  productCode: null,
  seatmapPrice: null,
  isSeatProvisional: false,
});

export const anOption = builder<Option>({
  optionName: 'luggage',
  productCode: 'ADD_BAG',
  name: 'Extra luggage',
  shortname: 'Luggage',
  quantity: 1,
  price: 15,
});

export const aProduct = builder<OfferedProduct>({
  ...anOption({ quantity: 2 }),
  description: 'Up to 30 kg',
  minQuantity: 0,
});

const train = { ...parisToLyon, serviceName: '7801', serviceType: highSpeed };

export const aSegment = builder<Segment>({
  ...train,
  serviceIdentifier: '7801|2027-05-01',
  name: 'Basique',
  productFamilyId: 'NEXT',
  comfortZoneCode: 'STD',
  packPrice: 0,
  state: null,
  options: [],
  requiredOptions: [],
  seatMapPassengers: [aSeat()],
  boardingInfo: null,
  statusSeparated: null,
});

export const aTravel = builder<Travel>({
  ...parisToLyon,
  state: null,
  cancellationReason: null,
  segments: [aSegment()],
  options: [],
  price: 50,
  originalPrice: 50,
  discount: 0,
  priceToBePaid: null,
  totalAdultPrice: 50,
  totalChildrenPrice: 0,
  animalPrice: null,
  messageCo2: null,
  prr: null,
  vedereviro: { canVedereviro: false, waitingSlot: null },
});

/** A journey of several trains. */
export const aTravelBy = (...trains: Partial<Segment>[]) =>
  aTravel({ segments: trains.map(change => aSegment(change)) });

export const aBooking = builder<BookingRecord>({
  error: null,
  bookingNumber: 'AB12CD',
  isAftersale: false,
  createTimestamp: '2027-04-01T10:00:00+02:00',
  lastModified: '2027-04-01T10:00:00+02:00',
  customer: null,
  passengers: [aPassenger()],
  nbAnimal: 0,
  nbBabies: 0,
  outbound: aTravel(),
  inbound: null,
  price: 50,
  originalPrice: 50,
  totalPriceToBePaid: 50,
  totalDiscount: 0,
  totalVoucher: 0,
  vouchers: [],
  isTicketAvailable: false,
  ticketAvailableFrom: null,
  messageTicketConditions: null,
});

export const aPackage = builder<Package>({
  offerId: 'offer_1',
  productFamilyId: 'NEXT',
  name: 'Basique',
  description: [],
  price: 50,
  originalPrice: 50,
  isPackageFull: false,
  requiredOptions: [],
  segmentsDetails: [],
  passengers: [{ type: 'A' }],
});

export const aServiceSegment = builder<ServiceSegment>({
  ...train,
  id: '7801|2027-05-01',
  productFamilyId: 'NEXT',
  travelInfo: [],
  restrictionException: null,
});

export const aService = builder<Service>({
  ...parisToLyon,
  id: '7801',
  price: 50,
  isBestPrice: false,
  isPromo: false,
  promoMessage: null,
  remainingSeats: null,
  full: false,
  packages: [aPackage()],
  segments: [aServiceSegment()],
  kelmSalesOpeningMessage: null,
  registrationSalesOpening: { canRegister: false, isRegistered: false },
  titleUfrKelm: null,
  messageUfrKelm: null,
  resBannerTxt: null,
  resBannerImg: null,
  vedereviro: {
    canVedereviro: false,
    canVedereviroDirect: false,
    scoreMessage: null,
    waitingSlot: null,
    vedereviroPrices: null,
  },
});
