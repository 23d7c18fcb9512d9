import type { BookingSummaryRecord } from '../../../api/records';
import type { RootState } from '../../state';
import { userSelector } from '../slices';

const NONE: BookingSummaryRecord[] = [];

const slice = (state: RootState) => userSelector(state).bookings;

export const userBookingsStatusSelector = (state: RootState) => slice(state).status;
export const userBookingsErrorSelector = (state: RootState) => slice(state).error;
export const upcomingBookingsSelector = (state: RootState) => slice(state).data?.bookings ?? NONE;
export const oldBookingsSelector = (state: RootState) => slice(state).data?.oldBookings ?? NONE;
