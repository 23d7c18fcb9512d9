import type { Family } from './basics';

export interface ServicePackage {
  productFamilyId: Family;
  name: string;
}

export interface PassengerType {
  code: 'A' | 'C';
  name: string;
}

export interface DisabilityType {
  code: 'NH' | 'WH' | 'DCH' | 'ACC';
}

export interface DiscountCardType {
  code: string;
  name: string;
}

export interface CardCheck {
  result: boolean; // true of a valid discount card
}

export interface StaticContent {
  principal: { title: string; url: string }[];
}

/** 1 mandatory, 2 optional, 3 disabled. */
export type Display = 1 | 2 | 3;

export interface DisplayValues {
  emailDisplay: Display;
  idDocumentDisplay: Display;
  phoneNumberDisplay: Display;
}

export interface FamilyCardInfo {
  documentTypes: { code: string | number; label: string }[];
  communityCodes: { code: string; label: string }[];
}

export interface VersionCheckResult {
  updatable: boolean;
  required: boolean;
  url: string; // the store's page
  message: string; // HTML
}
