import type { BookingSummaryRecord, CustomerBookings, UserAccount } from '#core/api/records';
import { filledText, listOf, optional, plainRecord, record, text, texts } from './shape';

const traveller = record<UserAccount['favouritePassengers'][number]>({
  gender: text,
  firstName: text,
  lastName: text,
  dateOfBirth: text,
  externalReferences: plainRecord({ optin: text }),
});

export const account = optional(
  record<UserAccount>({
    email: filledText,
    firstName: text,
    lastName: text,
    gender: text,
    dateOfBirth: text,
    phoneNumber: text,
    postalCode: text,
    favouriteOrigin: text,
    updatable: plainRecord({}),
    favouritePassengers: listOf(traveller),
    externalReferences: plainRecord<UserAccount['externalReferences']>({
      favouriteJourneys: listOf(record({ name: text, origin: text, destination: text })),
      favouritePaymentCards: listOf(
        record({ name: text, obfuscatedCardNumber: text, expiredDate: optional(text) }),
      ),
    }),
  }),
);

const summaries = listOf(
  record<BookingSummaryRecord>({
    bookingReference: text,
    originSynonyms: texts,
    destinationSynonyms: texts,
  }),
);

export const customerBookings = optional(
  record<CustomerBookings>({ bookings: summaries, oldBookings: summaries }),
);
