export type * as UserAuthTypes from './auth/actions';
export type * as UserAccountTypes from './account/actions';
export * as UserBookingsTypes from './bookings/types';
export type * as UserVouchersTypes from '../../api/records/payment';
