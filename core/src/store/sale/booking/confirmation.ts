import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { amountsOf } from '#core/booking/cart/paidAmounts';
import { firmBookingOf } from '#core/store/bookingResponse';
import { confirmBill } from '#core/store/common/payment/till';
import { RequestFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentReset } from '../payment/actions';
import { heldBooking, noBookingFor, recordBooking } from './change';
import { keepingBooking } from './expiry';
import { saleGateway } from './gateway';
import { bookingSelector } from './selectors';
import { confirmedBooking, setIsBeingPaid, updatedBooking, type confirmBooking } from './state';

export function* readAgain() {
  const { booking } = yield* recordBooking(read(), updatedBooking);
  return booking;
}

function* read() {
  const held = yield* heldBooking('Booking must be retreived from store');
  const response = yield* saleGateway.askForRecord(held);
  yield put(setIsBeingPaid(false));
  return firmBookingOf(response);
}

export function* confirm({ payload: bookingNumber }: ReturnType<typeof confirmBooking>) {
  yield put(paymentReset());
  yield* recordBooking(keepingBooking(confirmed(bookingNumber)), confirmedBooking);
}

function* confirmed(bookingNumber?: string) {
  if (!bookingNumber) throw new RequestFailure(noBookingFor('confirmedBooking'));

  const before = yield* select(bookingSelector);
  const confirmation = askAsBuyer((token, language) =>
    getApi().saleConfirmBooking(token, bookingNumber, language),
  );
  const booking = yield* confirmBill(saleGateway, before, confirmation);
  return { ...booking, ...(before && amountsOf(before)) };
}
