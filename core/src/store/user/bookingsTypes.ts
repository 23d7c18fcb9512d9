export { RequestErrorCodeImportBooking } from '../../api/types';
export type { BookingImport, BookingsFailure, ImportResult } from './bookings';
