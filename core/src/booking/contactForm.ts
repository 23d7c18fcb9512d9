import type {
  BookingRecord,
  Customer,
  DiscountCardType,
  Passenger,
  UserAccount,
} from '#core/api/records';
import { formatToInternationalPhone } from '#core/utils/text';
import { largeFamilyCardOf } from './discountCards';
import { getBirthdate } from './passengerInfo';
import { groupPassengersByTypes } from './passengers';
import type { PassengerGroup } from './travelers';

interface ContactPerson {
  /** "DD/MM/YYYY" */
  birthdate: string;
  email: string;
  firstName: string;
  gender: Passenger['gender'];
  lastName: string;
  phoneNumber: string;
}

export interface ContactCustomer extends ContactPerson {
  postCode: string;
}

export interface ContactPassenger
  extends ContactPerson, Pick<Passenger, 'id' | 'type' | 'disabilityType'> {
  allowsWhatsApp: boolean;
  communityCode?: string;
  discountCardDesc?: string;
  /** The serial number of a large-family card. */
  familyCard?: string;
  idDocument?: string;
  idDocumentType?: string | number;
  isCustomer: boolean;
  needAssistance?: boolean;
  toBeSaved: boolean;
}

export interface ContactFormValues {
  customer: ContactCustomer;
  passengers: PassengerGroup<ContactPassenger[]>;
  /** What the check of the e-mail address said; set when the form is submitted. */
  capAdresse?: string;
}

type CardTypes = Partial<Record<string, Pick<DiscountCardType, 'name'>>>;

/** Its `dateOfBirth` is written "DD/MM/YYYY" already. */
type Account = Partial<
  Pick<UserAccount, 'email' | 'firstName' | 'lastName' | 'gender' | 'phoneNumber' | 'postalCode'>
> & { dateOfBirth?: string | null };

export const getContactInfoFromBooking = (
  booking: BookingRecord,
  cardTypes: CardTypes,
  savedCustomer?: Partial<ContactCustomer> | null,
  account?: Account | null,
): ContactFormValues => ({
  customer: customerValues(bestKnownCustomer(booking.customer, account) ?? savedCustomer ?? {}),
  passengers: groupPassengersByTypes(booking.passengers, members =>
    members.map(passenger => passengerValues(passenger, booking, cardTypes)),
  ),
});

function bestKnownCustomer(customer: Customer | null, account?: Account | null) {
  const accountBirthdate = account?.dateOfBirth ?? undefined;
  if (customer) {
    return {
      ...customer,
      birthdate: customer.birthDate ? getBirthdate(customer) : accountBirthdate,
    };
  }
  return account && { ...account, birthdate: accountBirthdate, postCode: account.postalCode };
}

const customerValues = (source: Partial<ContactCustomer>): ContactCustomer => ({
  birthdate: source.birthdate ?? '',
  email: source.email ?? '',
  firstName: source.firstName ?? '',
  gender: source.gender ?? null,
  lastName: source.lastName ?? '',
  phoneNumber: formatToInternationalPhone(source.phoneNumber ?? ''),
  postCode: source.postCode ?? '',
});

function passengerValues(
  passenger: Passenger,
  booking: BookingRecord,
  cardTypes: CardTypes,
): ContactPassenger {
  const { customer } = booking;
  const isCustomer = !!customer && isSamePerson(customer, passenger);

  return {
    allowsWhatsApp: passenger.optinWhatsapp ?? false,
    birthdate: getBirthdate(passenger) ?? '',
    disabilityType: passenger.disabilityType,
    email: passenger.email ?? '',
    firstName: passenger.firstName ?? '',
    gender: passenger.gender ?? null,
    id: passenger.id,
    isCustomer,
    lastName: passenger.lastName ?? '',
    phoneNumber: isCustomer
      ? customer.phoneNumber
      : formatToInternationalPhone(passenger.phoneNumber ?? ''),
    type: passenger.type,
    toBeSaved: false,
    ...withoutAbsent({
      communityCode: passenger.communityCode || undefined,
      discountCardDesc: describeFirstCard(passenger, cardTypes),
      familyCard: largeFamilyCardOf(passenger)?.serialNumber ?? undefined,
      idDocument: passenger.idDocument || undefined,
      idDocumentType: passenger.idDocumentType || undefined,
      needAssistance: needsAssistance(passenger, booking),
    }),
  };
}

const isSamePerson = (customer: Customer, passenger: Passenger) =>
  customer.email === passenger.email &&
  customer.gender === passenger.gender &&
  customer.firstName === passenger.firstName &&
  customer.lastName === passenger.lastName;

function describeFirstCard({ discountCards }: Passenger, cardTypes: CardTypes) {
  const card = discountCards?.[0];
  const name = card && cardTypes[card.code]?.name;
  if (!name) return undefined;
  return card.serialNumber ? `${name} / ${card.serialNumber}` : name;
}

/** Unknown until somebody of the booking has asked for assistance. */
function needsAssistance({ id }: Passenger, { outbound, inbound }: BookingRecord) {
  const assistances = [outbound, inbound].flatMap(travel => travel?.assistances ?? []);
  if (assistances.length === 0) return undefined;
  return assistances.some(({ passengerId }) => passengerId === id);
}

function withoutAbsent<Fields extends object>(fields: Fields) {
  const present: Partial<Fields> = {};
  for (const key in fields) if (fields[key] !== undefined) present[key] = fields[key];
  return present;
}
