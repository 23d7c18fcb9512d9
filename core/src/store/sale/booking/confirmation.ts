import { put } from 'redux-saga/effects';
import { failureOf, getApi } from '../../../api';
import type { BookingRecord } from '../../../api/records';
import { amountsOf } from '../../../booking/cart/paidAmounts';
import { firmBookingOf, isBooking } from '../../bookingResponse';
import { checkAmounts, isClear } from '../../common/changes/lostResponses';
import { RequestFailure } from '../../failure';
import { select } from '../../saga';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentReset } from '../payment/actions';
import { heldBooking, noBookingFor, recordBooking } from './change';
import { keepingBooking } from './expiry';
import { isFirm, saleGateway } from './gateway';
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
  if (before) yield* checkAmounts(saleGateway, before);

  const response = yield* askAsBuyer((token, language) =>
    getApi().saleConfirmBooking(token, bookingNumber, language),
  );
  const confirmedAnyway = before && !isClear(response) ? yield* firmRecordOf(before) : undefined;
  return { ...(confirmedAnyway ?? firmBookingOf(response)), ...(before && amountsOf(before)) };
}

/**
 * A confirmation may have been applied although its response was lost or damaged. Without a
 * connection the outcome stays unknown, and the failure says so.
 */
function* firmRecordOf(held: BookingRecord) {
  const response = yield* saleGateway.askForRecord(held);
  if (!response.status) throw new RequestFailure(failureOf(response));
  return isBooking(response) && isFirm(response.data) ? response.data : undefined;
}
