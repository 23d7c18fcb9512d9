import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { amountsOf } from '../../../booking/cart/paidAmounts';
import { firmBookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import { select } from '../../saga';
import { checkAmounts } from '../../common/changes/lostAnswers';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentReset } from '../payment/actions';
import { confirmedBooking, setIsBeingPaid, updatedBooking, type confirmBooking } from './actions';
import { heldBooking, noBookingFor, recordBooking } from './change';
import { saleDesk } from './desk';
import { keepingBooking } from './expiry';
import { bookingSelector } from './selectors/record';

export function* readAgain() {
  const { booking } = yield* recordBooking(read(), updatedBooking);
  return booking;
}

function* read() {
  const held = yield* heldBooking('Booking must be retreived from store');
  const answer = yield* saleDesk.askForRecord(held);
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
  if (before) yield* checkAmounts(saleDesk, before);

  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleConfirmBooking(token, bookingNumber, language),
  );
  return { ...firmBookingOf(answer), ...(before && amountsOf(before)) };
}
