export { RequestErrorCodeImportBooking } from '#core/api/types';
export type { BookingImport, BookingsFailure, ImportResult } from './bookings';
