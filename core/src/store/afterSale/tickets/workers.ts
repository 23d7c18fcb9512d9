import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../responses';
import { RequestFailure } from '../../failure';
import { guarded, select } from '../../saga';
import { needsTickets } from '../../savedBookings/copies';
import { savedBookingsSlice } from '../../savedBookings/slices';
import { settle } from '../../settle';
import { NO_BOOKING_NUMBER } from '../../ticketsResult';
import { askForBooking } from '../auth/askForBooking';
import { type FirmResult, isFirmResult } from '../booking/firmResult';
import { bookingNumberSelector } from '../booking/selectors/record';
import { forOpenBooking } from '../dropping';
import { fetchedTickets, fetchTickets } from './actions';

export function* watchAfterSaleTickets() {
  yield takeLatest(fetchTickets.type, forOpenBooking(loadTickets));
  yield takeLatest(isFirmResult, guarded(renewSavedTickets));
}

/** After a change, the valid tickets must be on the device before it goes offline. */
function* renewSavedTickets({ payload: booking }: FirmResult) {
  const { ticketsByNumber } = yield* select(savedBookingsSlice);
  if (needsTickets(booking, ticketsByNumber[booking.bookingNumber])) yield put(fetchTickets());
}

function* loadTickets() {
  const bookingNumber = yield* select(bookingNumberSelector);
  return yield* settle(
    (...outcome) => fetchedTickets(bookingNumber, ...outcome),
    askForTickets(bookingNumber),
  );
}

function* askForTickets(bookingNumber?: string) {
  if (!bookingNumber) throw new RequestFailure(NO_BOOKING_NUMBER);

  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetTickets(token, bookingNumber, language),
  );
  return dataOf(response);
}
