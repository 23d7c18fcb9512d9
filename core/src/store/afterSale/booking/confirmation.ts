import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { withAmountsOfChange } from '#core/booking/cart/paidAmounts';
import type { ResultArgs } from '#core/store/actions';
import type { BookingFailure } from '#core/store/bookingResponse';
import { confirmBill, readBill } from '#core/store/common/payment/till';
import { RequestFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import { askWithBookingToken } from '../auth/workers';
import { afterSaleTill, paymentReset } from '../payment';
import { refreshServiceInfo } from '../serviceInfo';
import { askForRecord, changeBooking, noBookingFor } from './change';
import { bookingSelector } from './selectors/record';
import {
  confirmedBooking,
  fetchedBookingWithoutRevert,
  type confirmBooking,
  type fetchBookingWithoutRevert,
} from './state';

export function* confirm({ payload: bookingNumber }: ReturnType<typeof confirmBooking>) {
  yield put(paymentReset());
  const before = yield* bookingNumbered(bookingNumber);
  yield* changeBooking(keepingAmounts(confirmedBooking, before), confirmed(bookingNumber, before));
}

function* confirmed(bookingNumber?: string, shown?: BookingRecord) {
  if (!bookingNumber) throw new RequestFailure(noBookingFor('confirmedBooking'));

  const confirmation = askWithBookingToken((token, language) =>
    getApi().afterSaleConfirmBooking(token, bookingNumber, language),
  );
  return yield* confirmBill(afterSaleTill, shown, confirmation);
}

/** The slice keeps the amounts of the change that was paid. The caller gets the back end's. */
export function* readAgain({ payload }: ReturnType<typeof fetchBookingWithoutRevert>) {
  const before = yield* bookingNumbered(payload.bookingNumber);
  const reading = askForRecord((token, language) =>
    getApi().afterSaleGetBookingWithoutRevert(token, payload.bookingNumber, language),
  );
  const booking = yield* readBill(afterSaleTill, reading, work =>
    changeBooking(keepingAmounts(fetchedBookingWithoutRevert, before), work),
  );

  if (before) yield* refreshServiceInfo();
  return booking;
}

function* bookingNumbered(bookingNumber?: string) {
  const booking = yield* select(bookingSelector);
  return booking?.bookingNumber === bookingNumber ? booking : undefined;
}

const keepingAmounts =
  (result: typeof confirmedBooking, before?: BookingRecord) =>
  (...outcome: ResultArgs<BookingRecord, BookingFailure>) => {
    const [response] = outcome;
    if (!response || !before) return result(...outcome);
    return { ...result(withAmountsOfChange(response, before)), meta: { unmerged: response } };
  };
