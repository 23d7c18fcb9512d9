export type * as UserAuthTypes from './auth/state';
export type * as UserAccountTypes from './account/state';
export * as UserBookingsTypes from './bookingsTypes';
export type * as UserVouchersTypes from '#core/api/records/payment';
