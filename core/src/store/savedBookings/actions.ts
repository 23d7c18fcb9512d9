import { createAction } from '@reduxjs/toolkit';
import type { BookingAndTickets, BookingRecord } from '../../api/records';
import type { RequestStatus } from '../request';
import type { TripServiceInfo } from './nextTrip';

export const reset = createAction('savedBookings/reset');
export const saveSaleBooking = createAction<BookingRecord>('savedBookings/saveSaleBooking');

/** Tickets that a change may have replaced. The next load of their booking fetches the valid ones. */
export const dropTickets = createAction<string>('savedBookings/dropTickets');
export const startedChange = createAction<string>('savedBookings/startedChange');
export const discardedChange = createAction<string>('savedBookings/discardedChange');

export const refreshUpcomingBookingsCrm = createAction('savedBookings/refreshUpcomingBookingsCrm');
export const refreshUpcomingBookingsNonCrm = createAction(
  'savedBookings/refreshUpcomingBookingsNonCrm',
);
export const refreshedBookingsAndTickets = createAction<BookingAndTickets[]>(
  'savedBookings/fetchedBookingAndTickets',
);
export const fetchTicketsStatus = createAction<RequestStatus>('savedBookings/fetchTicketsStatus');

export const deleteVeryOldBookings = createAction('savedBookings/deleteVeryOldBookings');
export const deletedVeryOldBookings = createAction('savedBookings/deletedVeryOldBookings');

export const loadSavedBookingInAfterSale = createAction<string | undefined>(
  'savedBookings/loadSavedBookingInAfterSale',
);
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
