import { createAction } from '@reduxjs/toolkit';
import type { BookingRecord, Direction } from '../../../api/records';
import type { ContactFormValues } from '../../../booking/contactForm';
import type { CommercialOptins } from '../../../booking/optins';
import { asPayload, createActionWithCallback, createResultAction } from '../../actions';
import type { BookingFailure } from '../../common/booking/types';
import { createStaleActions } from '../../common/changes/staleBooking';

export type ExpiryStatus = 'valid' | 'nearlyExpired' | 'expired';

const createBookingResult = createResultAction<BookingRecord, BookingFailure>;
const ofDirection = (direction: Direction) => ({ payload: { direction } });

export const createdBooking = createBookingResult('sale/booking/created');
export const updatedBooking = createBookingResult('sale/booking/updated');

export const staleActions = createStaleActions('sale');

/** Reads the booking again once it is paid. */
export const fetchBooking = createActionWithCallback<BookingRecord>()('sale/booking/fetch');

export const updateBookingContacts = createActionWithCallback()(
  'sale/booking/updateContacts',
  asPayload<ContactFormValues>,
);
export const updateOptins = createActionWithCallback()(
  'sale/booking/updateOptins',
  asPayload<CommercialOptins>,
);

export const addBookingVoucher = createAction<string>('sale/booking/addVoucher');
export const deleteBookingVoucher = createAction<string>('sale/booking/deleteVoucher');

/** For a booking with nothing left to pay. */
export const confirmBooking = createActionWithCallback()(
  'sale/booking/confirmBooking',
  asPayload<string | undefined>,
);
export const confirmedBooking = createBookingResult('sale/booking/confirmed');

// The seat map sends the chosen seats itself, and reports the progress to the store.
export const updateBookingSeats = createAction('sale/booking/updateSeats');
export const updatedBookingSeats = createBookingResult('sale/booking/updatedSeats');
export const bypassedUpdateBookingSeats = createAction('sale/booking/bypassBookingSeats');

export const revertOptions = createActionWithCallback()('sale/booking/revertOptions', ofDirection);
export const revertTravels = createActionWithCallback()('sale/booking/revertTravels', ofDirection);

export const watchBooking = createAction('sale/booking/watch');
export const updateExpiryStatus = createAction<ExpiryStatus>('sale/booking/updateExpiryStatus');
export const setIsBeingPaid = createAction<boolean>('sale/booking/setIsBeingPaid');

/** Asks for a new hold. */
export const refreshBooking = createActionWithCallback()('sale/booking/refresh');
export const refreshedBooking = createBookingResult('sale/booking/refreshed');

export const cancelBooking = createAction('sale/booking/cancelBooking');
export const cancelledBooking = createAction('sale/booking/cancelledBooking');

/** Clears the booking without calling the back end. */
export const resetBooking = createAction('sale/booking/reset');
