import type {
  BookingRecord,
  Customer,
  Passenger,
  Segment,
  SeatMapPassenger,
  ServiceType,
  Travel,
} from '#core/api/records';
import { options } from './options';
import {
  amount,
  asSent,
  count,
  fit,
  isRecord,
  listOf,
  optional,
  optionalRecord,
  orNull,
  plainRecord,
  record,
  type Shape,
  text,
  texts,
  wholeList,
} from './shape';
import { ends } from './stations';

const customer = record<Customer>({
  email: text,
  gender: text,
  firstName: text,
  lastName: text,
  birthDate: orNull(text),
  phoneNumber: text,
  postCode: text,
});

export const passenger = record<Passenger>({
  id: text,
  type: text,
  firstName: text,
  lastName: text,
  birthDate: orNull(text),
  discountCards: listOf(record({ code: text })),
  idDocumentType: asSent,
});

const seat = record<SeatMapPassenger>({
  passengerId: text,
  itemRef: text,
  seat: optionalRecord(record({ carriage: count, number: text, description: text })),
  seatPrice: count,
  seatmapPrice: orNull(amount),
});

export const serviceType = plainRecord<ServiceType>({ code: text, modality: text, name: text });

const segment = record<Segment>({
  ...ends,
  serviceIdentifier: text,
  serviceName: text,
  serviceDate: text,
  name: text,
  productFamilyId: text,
  comfortZoneCode: text,
  serviceType,
  packPrice: count,
  options,
  requiredOptions: options,
  seatMapPassengers: listOf(seat),
  stayOverride: optionalRecord(record({})),
  cancelOverrides: optional(listOf(record({}))),
  stationsCrossedOut: optional(texts),
});

const addedPassenger = record({ passengerId: text<string> });

const rebookOverride = record<NonNullable<Travel['rebookOverrides']>[number]>({
  circulationStartDate: text,
  circulationEndDate: text,
});

const travel = record<Travel>({
  ...ends,
  serviceDate: text,
  segments: wholeList(segment, 1),
  options,
  price: amount,
  originalPrice: amount,
  discount: count,
  priceToBePaid: orNull(amount),
  totalAdultPrice: count,
  totalChildrenPrice: count,
  animalPrice: orNull(amount),
  assistances: optional(listOf(addedPassenger)),
  vedereviro: plainRecord<Travel['vedereviro']>({ waitingSlot: orNull(amount) }),
  oldPrice: amount,
  newPrice: amount,
  ticketDifference: amount,
  provisionalCompensationFees: amount,
  ticketsPrice: amount,
  ticketsOldPrice: amount,
  aftersaleFee: amount,
  rebookOverrides: optional(listOf(rebookOverride)),
  addedAnimalProvisionalCount: amount,
  animalProvisionalCount: amount,
  animalProvisionalPrice: amount,
  addedPassengers: optionalRecord(record({ passengers: listOf(addedPassenger), unitPrice: count })),
  upgradeProvisionalTotalPrice: amount,
  seatmapPriceDifference: amount,
});

const fields = {
  error: () => null,
  bookingNumber: text,
  createTimestamp: text,
  lastModified: text,
  customer: orNull(optionalRecord(customer)),
  passengers: wholeList(passenger),
  nbAnimal: count,
  nbBabies: count,
  outbound: travel,
  inbound: orNull(travel),
  price: count,
  originalPrice: count,
  totalPriceToBePaid: amount,
  totalDiscount: count,
  totalVoucher: count,
  vouchers: listOf(record({ code: text, amount: count, type: text })),
  totalOldPrice: amount,
  totalNewOptions: amount,
  totalExchangeProvisionalFees: amount,
  totalProvisionalCompensationFees: amount,
  cancelOverride: optionalRecord(record({ messageButton: text, messageCancelModalContent: text })),
};

const withOutbound = record<BookingRecord>(fields);
const withReturnOnly = record<BookingRecord>({ ...fields, outbound: asSent, inbound: travel });

/** A sale always has its outbound. Later, the return may be all that is left. */
export const wholeBooking: Shape<BookingRecord> = data =>
  isRecord(data) && data.isAftersale && data.outbound === null
    ? withReturnOnly(data)
    : withOutbound(data);

/** Without `error: null` it is a failure anyway, and may hold the back end's reason. */
export const booking: Shape<BookingRecord> = data =>
  isRecord(data) && data.error === null ? wholeBooking(data) : (data as BookingRecord);

/** For a booking that comes through another client than ours. */
export const bookingFrom = (data: unknown) =>
  isRecord(data) && data.error === null ? fit(wholeBooking, data)?.data : undefined;
