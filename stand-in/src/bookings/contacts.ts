import {
  day,
  email,
  filledText,
  flag,
  keyOf,
  listOf,
  oneOf,
  optional,
  orNull,
  record,
  text,
  withDefault,
  type Check,
} from '../frame/input';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';
import type { Booking, Cart } from './booking';

// The app's forms also accept "boy" and "girl", which a booking does not distinguish from adults.
const GENDERS = { F: 'F', M: 'M', G: 'F', B: 'M' } as const;

const gender: Check<'F' | 'M'> = (value, name) => GENDERS[keyOf(GENDERS)(value, name)];
const maybeText = withDefault(text, '');

/** The app compares the addresses of a booking letter by letter, so they stay as they were typed. */
const address: Check<string> = (value, name) => email(value, name) && text(value, name).trim();

const documentType: Check<string | number> = (value, name) =>
  typeof value === 'number' ? value : text(value, name);

const customer = record({
  email: address,
  gender,
  firstName: filledText,
  lastName: filledText,
  birthDate: orNull(day),
  phoneNumber: maybeText,
  postCode: maybeText,
});

// Type, cards and disability cannot be changed: the price depends on them.
const passenger = record({
  id: text,
  gender: orNull(gender),
  firstName: maybeText,
  lastName: maybeText,
  birthDate: orNull(day),
  email: orNull(address),
  phoneNumber: orNull(text),
  communityCode: orNull(text),
  idDocument: orNull(text),
  idDocumentType: orNull(documentType),
  optinWhatsapp: withDefault(flag, false),
});

export function updateContacts(call: Call, cart: Cart) {
  const contacts = call.body({
    customer,
    passengers: listOf(passenger),
    capAdresse: optional(oneOf('valide', 'non vérifié')),
  });

  cart.customer = { ...contacts.customer, customerRef: null, crmCustomerId: null };
  for (const details of contacts.passengers) {
    const known = cart.passengers.find(({ id }) => id === details.id);
    Object.assign(known ?? refuse(400, 'The booking has no such passenger'), details);
  }
}

export function updateOptins(call: Call, booking: Booking) {
  booking.optins = call.body({ mailOptoutZenta: flag, mailOptinPartn: flag });
}
