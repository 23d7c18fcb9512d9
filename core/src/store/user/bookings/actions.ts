import type { BookingImport } from '../../../api/operations/account';
import type { CustomerBookings } from '../../../api/records';
import type { Refusal } from '../../../api/response';
import { asPayload, createActionWithCallback, createResultAction } from '../../actions';

export type { BookingImport };
export type ImportResult = 'IMPORTED_PAST_BOOKING' | 'IMPORTED_UPCOMING_BOOKING';

/** A failure text, or the back end's record after a refused import. */
export type BookingsFailure = string | Refusal;

export const fetchBookings = createActionWithCallback()('user/bookings/fetchBookings');
export const fetchedBookings = createResultAction<CustomerBookings, BookingsFailure>(
  'user/bookings/fetchedBookings',
);
export const importBooking = createActionWithCallback<ImportResult>()(
  'user/bookings/importBooking',
  asPayload<BookingImport>,
);
