import type { Day } from './basics';

export interface UserAccount {
  email: string;
  firstName: string;
  lastName: string;
  gender: 'F' | 'M';
  dateOfBirth: Day;
  phoneNumber: string;
  postalCode: string;
  notConfirmed: boolean; // true counts as logged out on most screens
  isPvxAvailable: boolean; // exactly false: outage of single sign-on
  logoutUrl?: string; // a page of the single sign-on
  changePwdUrl?: string; // likewise
  favouriteOrigin: string; // NAME of a station, "" when none
  updatable: {
    gender: boolean;
    firstName: boolean;
    lastName: boolean;
    email: boolean;
    phoneNumber: boolean;
    codePostal: boolean;
    dateOfBirth: boolean;
    isUpdatableRestricted: boolean;
  };
  favouritePassengers: FavouritePassenger[];
  externalReferences: {
    favouriteJourneys: FavouriteJourney[]; // at most 3
    favouritePaymentCards: FavouritePaymentCard[];
    accountStatus?: string; // "MIGRATED" changes one link
    mailOptinPartn: boolean;
    mailOptoutZenta: boolean;
  };
}

export interface FavouritePassenger {
  gender: string;
  firstName: string;
  lastName: string;
  dateOfBirth: Day | '';
  optin?: boolean;
  externalReferences: { optin: string; nickname?: string }; // optin: local date and time, or ""
}

export interface FavouriteJourney {
  name: string;
  origin: string; // station codes
  destination: string;
}

export interface FavouritePaymentCard {
  name: string;
  obfuscatedCardNumber: string; // "############1112"
  expiredDate?: string; // "YYYYMM"
  optin?: boolean;
  cardBrand?: string;
}

export interface BookingSummaryRecord {
  bookingReference: string;
  cancelled: boolean;
  outboundCancelled: boolean;
  inboundCancelled: boolean;
  originSynonyms: string[]; // the first is shown
  destinationSynonyms: string[];
  trainOutboundTravelDate?: Day;
  trainInboundTravelDate?: Day;
}

export interface CheckConnectResult {
  isConnect: boolean;
  needCgu: boolean;
  needWarning: boolean;
  connectUrl?: string;
  createConnectUrl?: string; // with isConnect false it forces the migration: leave it out for ordinary accounts
}

/** Where a new account of the single sign-on is made. */
export interface CreationPage {
  createConnectUrl: string;
}

export interface CustomerBookings {
  bookings: BookingSummaryRecord[]; // upcoming
  oldBookings: BookingSummaryRecord[];
}

export interface CheckMailResult {
  valide: boolean; // spelt so
  message: string;
  mails: string[];
}

export interface NotificationInfo {
  customId: string;
  inboxAuthenticationKeyIos: string;
  inboxAuthenticationKeyAndroid: string;
}
