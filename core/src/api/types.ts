import type { SalesBackApi } from './client';
import type { ApiResponse } from './response';

export type * from './bodies';
export type * from './config';
export type { ServicesQuery } from './operations/data';
export type { ApplePayPayment, CardPayment, SavedCardPayment } from './operations/payment';
export type { WantedSeats } from './operations/resale';
export type { PivotQuery } from './operations/search';
export type * from './records';
export type { ApiResponse, Cause, Fate, Problem, Refusal } from './response';
export type { SalesBackApi };

export type OperationName = Exclude<keyof SalesBackApi, 'config' | 'onRefusedToken'>;

/** The data that an operation returns on success. */
export type DataOf<Name extends OperationName> =
  Awaited<ReturnType<SalesBackApi[Name]>> extends ApiResponse<infer Data> ? Data : never;

export enum RequestErrorCodeImportBooking {
  BOOKING_NOT_FOUND = 2101,
  BOOKING_ALREADY_LINKED = 2102,
  BOOKING_ALREADY_LINKED_TO_ANOTHER_ACCOUNT = 2103,
  BOOKING_CANCELED = 3036,
}
