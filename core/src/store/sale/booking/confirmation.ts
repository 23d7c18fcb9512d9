/*
 * Reads the held booking again and confirms one that needs no further payment step here, both
 * through the shared till. The work is handed over as generators, which run only once the till or
 * `recordBooking` drives them. Either way the record ends up in the store through `recordBooking`,
 * unless the booking was given up meanwhile.
 */
import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { amountsOf } from '#core/booking/cart/paidAmounts';
import { firmBookingOf } from '#core/store/bookingResponse';
import { confirmBill, readBill } from '#core/store/common/payment/till';
import { RequestFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentReset } from '../payment/actions';
import { saleTill } from '../payment/workers';
import { heldBooking, noBookingFor, recordBooking } from './change';
import { saleGateway } from './gateway';
import { bookingSelector } from './selectors';
import { confirmedBooking, updatedBooking, type confirmBooking } from './state';

export const readAgain = () => readBill(saleTill, read(), keep);

function* keep(work: Generator<unknown, BookingRecord>) {
  return (yield* recordBooking(updatedBooking, work)).booking;
}

function* read() {
  const held = yield* heldBooking('Booking must be retreived from store');
  return firmBookingOf(yield* saleGateway.askForRecord(held));
}

export function* confirm({ payload: bookingNumber }: ReturnType<typeof confirmBooking>) {
  yield put(paymentReset());
  yield* recordBooking(confirmedBooking, confirmed(bookingNumber));
}

function* confirmed(bookingNumber?: string) {
  // Thrown inside the work, so that a missing number is settled like any other failed
  // confirmation.
  if (!bookingNumber) throw new RequestFailure(noBookingFor('confirmedBooking'));

  const before = yield* select(bookingSelector);
  const confirmation = askAsBuyer((token, language) =>
    getApi().saleConfirmBooking(token, bookingNumber, language),
  );
  const booking = yield* confirmBill(saleTill, before, confirmation);
  // The amounts known before the confirmation win over those in its response. Without an earlier
  // record, the response stays as it is.
  return { ...booking, ...(before && amountsOf(before)) };
}
