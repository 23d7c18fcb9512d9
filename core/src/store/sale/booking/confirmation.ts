import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { BookingRecord } from '../../../api/records';
import { amountsOf } from '../../../booking/cart/paidAmounts';
import { firmBookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import { select } from '../../saga';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentReset } from '../payment/actions';
import { confirmedBooking, setIsBeingPaid, updatedBooking, type confirmBooking } from './actions';
import { heldBooking, noBookingFor, recordBooking } from './change';
import { keepingBooking } from './expiry';
import { bookingSelector } from './selectors/record';

export const askForRecord = ({ bookingNumber, customer }: BookingRecord) =>
  askAsBuyer((token, language) =>
    getApi().saleGetBooking(token, { bookingNumber, contactEmail: customer?.email }, language),
  );

export function* readAgain() {
  const { booking } = yield* recordBooking(read(), updatedBooking);
  return booking;
}

function* read() {
  const answer = yield* askForRecord(yield* heldBooking('Booking must be retreived from store'));
  yield put(setIsBeingPaid(false));
  return firmBookingOf(answer);
}

export function* confirm({ payload: bookingNumber }: ReturnType<typeof confirmBooking>) {
  yield put(paymentReset());
  yield* recordBooking(keepingBooking(confirmed(bookingNumber)), confirmedBooking);
}

function* confirmed(bookingNumber?: string) {
  if (!bookingNumber) throw new RequestFailure(noBookingFor('confirmedBooking'));

  const before = yield* select(bookingSelector);
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleConfirmBooking(token, bookingNumber, language),
  );
  return { ...firmBookingOf(answer), ...(before && amountsOf(before)) };
}
