import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { BookingRecord } from '../../../api/records';
import { firmBookingOf } from '../../bookingAnswer';
import { select } from '../../saga';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentReset } from '../payment/actions';
import { confirmedBooking, setIsBeingPaid, type confirmBooking } from './actions';
import { changeBooking, heldBooking, noBookingFor } from './change';
import { keepingBooking } from './expiry';
import { bookingSelector } from './selectors/record';

export const readAgain = () => changeBooking(read());

function* read() {
  const { bookingNumber, customer } = yield* heldBooking('Booking must be retreived from store');
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleGetBooking(token, { bookingNumber, contactEmail: customer?.email }, language),
  );

  yield put(setIsBeingPaid(false));
  return firmBookingOf(answer);
}

export function* confirm({ payload: bookingNumber }: ReturnType<typeof confirmBooking>) {
  yield put(paymentReset());
  yield* changeBooking(keepingBooking(confirmed(bookingNumber)), confirmedBooking);
}

function* confirmed(bookingNumber?: string) {
  if (!bookingNumber) throw new Error(noBookingFor('confirmedBooking'));

  const before = yield* select(bookingSelector);
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleConfirmBooking(token, bookingNumber, language),
  );
  return { ...firmBookingOf(answer), ...(before && amountsOf(before)) };
}

/** The confirmation shows how the trip was paid for, which a firm booking no longer tells. */
const amountsOf = (booking: BookingRecord) => ({
  totalDiscount: booking.totalDiscount,
  totalPriceToBePaid: booking.totalPriceToBePaid,
  totalVoucher: booking.totalVoucher,
  vouchers: booking.vouchers,
  price: booking.price,
  originalPrice: booking.originalPrice,
});
