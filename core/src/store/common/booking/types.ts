import type { OperationalError } from '#core/api/records';

/** A text, but for a refused voucher the back end's own record. */
export type BookingFailure = string | OperationalError;
