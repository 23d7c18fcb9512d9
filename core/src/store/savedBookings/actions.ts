import { createAction } from '@reduxjs/toolkit';
import type { BookingAndTickets, BookingRecord } from '#core/api/records';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import type { RequestStatus } from '#core/store/request';
import type { TripServiceInfo } from './nextTrip';

export const reset = createAction('savedBookings/reset');
export const saveSaleBooking = createAction<BookingRecord>('savedBookings/saveSaleBooking');

/** A payment, a confirmation or a cancellation is being sent. Its outcome may never be known. */
export const submittedChange = createAction<string>('savedBookings/submittedChange');
export const refusedChange = createAction<string>('savedBookings/refusedChange');
/** Takes a booking as it was when it was paid, until the firm one can be read. */
export const savePaidBooking = createAction<BookingRecord>('savedBookings/savePaidBooking');
/**
 * Takes the end of its hold or, while that is unknown, when it was sent. Without either, this device
 * has no change pending.
 */
export const notedChange = createAction(
  'savedBookings/notedChange',
  (bookingNumber: string, hold?: string | number) => ({ payload: { bookingNumber, hold } }),
);

/** Something has changed, or may have: unlike the two below, it does not wait for the next minute. */
export const refreshBookings = createAction('savedBookings/refresh');
/**
 * Brings one booking with its tickets, for the page that shows them. Without an e-mail, only the
 * customer's session can open it.
 */
export const fetchTrip = createActionWithCallback()(
  'savedBookings/fetchTrip',
  asPayload<{ bookingNumber: string; email?: string }>,
);
export const refreshUpcomingBookingsCrm = createAction('savedBookings/refreshUpcomingBookingsCrm');
export const refreshUpcomingBookingsNonCrm = createAction(
  'savedBookings/refreshUpcomingBookingsNonCrm',
);
/** Takes the language of a request for all bookings. */
export const refreshedBookingsAndTickets = createAction(
  'savedBookings/fetchedBookingAndTickets',
  (payload: BookingAndTickets[], language?: string) => ({ payload, meta: { language } }),
);
export const fetchTicketsStatus = createAction<RequestStatus>('savedBookings/fetchTicketsStatus');

export const deleteVeryOldBookings = createAction('savedBookings/deleteVeryOldBookings');
export const deletedVeryOldBookings = createAction('savedBookings/deletedVeryOldBookings');

export const loadSavedBookingInAfterSale = createAction<string | undefined>(
  'savedBookings/loadSavedBookingInAfterSale',
);
/** The copy on the device is all that could be shown of this booking. */
export const showedCopy = createAction<string>('savedBookings/showedCopy');
export const loadSavedTicketsInAfterSale = createAction<string | undefined>(
  'savedBookings/loadSavedTicketsInAfterSale',
);

export const refreshNextTripVedereviroEligibility = createAction(
  'savedBookings/refreshNextTripVedereviroEligibility',
);
export const refreshedNextTripVedereviroEligibility = createAction<BookingRecord>(
  'savedBookings/refreshedNextTripVedereviroEligibility',
);

export const getServiceInfo = createAction('savedBookings/getServiceInfo');
export const fetchedServiceInfo = createAction<TripServiceInfo>('savedBookings/fetchedServiceInfo');
