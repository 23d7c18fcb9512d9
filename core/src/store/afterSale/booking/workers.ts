import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { bookingOf, firmBookingOf } from '#core/store/bookingResponse';
import { sendChange } from '#core/store/common/changes/lostResponses';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { RefusedVoucher, withoutVoucher, withVoucher } from '#core/store/common/changes/vouchers';
import { sagaWithCallback, select } from '#core/store/saga';
import { notedChange } from '#core/store/savedBookings/actions';
import { isCopyShownSelector } from '#core/store/savedBookings/selectors';
import { settle } from '#core/store/settle';
import { askWithBookingToken } from '../auth/workers';
import { forOpenBooking, forPendingChange, forReading } from '../dropping';
import { refreshServiceInfo } from '../serviceInfo';
import { changeBooking, heldBooking, noBookingFor } from './change';
import { confirm, readAgain } from './confirmation';
import { changeStations, checkIsFull, rebook } from './exchange';
import { afterSaleGateway as gateway } from './gateway';
import { cancelJourneys, upgradePackage } from './journeys';
import { watchLateChanges } from './lateChanges';
import { discardLeftover } from './leftovers';
import { watchOwnSeats } from './ownChanges';
import { addPassengers, sendContacts, sendOptins } from './people';
import { bookingStatusSelector } from './selectors/record';
import {
  addBookingPassengers,
  addBookingVoucher,
  cancelJourneysBooking,
  checkIsFullBookingByDirection,
  confirmBooking,
  deleteBookingVoucher,
  fetchBooking,
  fetchBookingWithoutRevert,
  fetchedBooking,
  rebookBooking,
  revertAfterSale,
  revertedAfterSale,
  updateBookingContacts,
  updateBookingStations,
  updatedBooking,
  updateOptins,
  upgradeBookingPackage,
} from './state';

export function* watchAfterSaleBooking() {
  yield takeLatest(fetchBooking.type, forReading(loadBooking));
  yield takeLatestChange(gateway, rebookBooking.type, forPendingChange(rebook));
  yield takeLatestChange(gateway, cancelJourneysBooking.type, forOpenBooking(cancelJourneys));
  yield takeLatestChange(gateway, upgradeBookingPackage.type, forPendingChange(upgradePackage));
  yield takeLatest(updateBookingContacts.type, forPendingChange(sendContacts));
  yield takeLatestChange(gateway, addBookingVoucher.type, forPendingChange(addVoucher));
  yield takeLatestChange(gateway, deleteBookingVoucher.type, forPendingChange(deleteVoucher));
  yield takeLatestChange(gateway, addBookingPassengers.type, forPendingChange(addPassengers));
  // Nothing drops a confirmation: the traveller would never learn whether the change is firm.
  yield takeLatestChange(gateway, confirmBooking.type, sagaWithCallback(confirm));
  yield takeLatest(revertAfterSale.type, forOpenBooking(revertChanges));
  yield takeLatest(updateBookingStations.type, forPendingChange(changeStations));
  yield takeLatest(checkIsFullBookingByDirection.type, forPendingChange(checkIsFull));
  yield takeLatest(fetchBookingWithoutRevert.type, forOpenBooking(readAgain));
  yield takeLatest(updateOptins.type, forPendingChange(sendOptins));
  yield* watchLateChanges();
  yield watchOwnSeats();
}

function* loadBooking({ payload: { bookingNumber } }: ReturnType<typeof fetchBooking>) {
  const booking = yield* settle(fetchedBooking, firmBooking(bookingNumber), {
    isAwaited: bookingStatusSelector,
  });
  yield* refreshServiceInfo();
  return booking;
}

function* firmBooking(bookingNumber: string) {
  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleGetBooking(token, bookingNumber, language),
  );
  const booking = firmBookingOf(response);
  yield* discardLeftover(booking);
  return booking;
}

function* revertChanges() {
  const wasCopy = yield* select(isCopyShownSelector);
  yield* changeBooking(fetchedBooking, withoutChanges());
  yield put(revertedAfterSale());
  // The change had dropped the loading of the booking.
  if (wasCopy) yield* refreshServiceInfo();
}

function* withoutChanges() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('revertBooking'));
  // A revert leaves nothing of its own pending, even if its response is lost.
  const response = yield* sendChange({ ...gateway, ask: askWithBookingToken }, (token, language) =>
    getApi().afterSaleRevertBooking(token, bookingNumber, language),
  );
  const booking = bookingOf(response);
  yield put(notedChange(bookingNumber));
  return booking;
}

function* addVoucher({ payload }: ReturnType<typeof addBookingVoucher>) {
  try {
    yield* changeBooking(updatedBooking, added(payload), ['amounts']);
  } catch (failure) {
    if (!(failure instanceof RefusedVoucher)) throw failure;
  }
}

function* added(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('addBookingVoucher'));
  return yield* withVoucher(gateway, getApi().afterSaleAddVoucher, {
    booking,
    voucherCode,
  });
}

function* deleteVoucher({ payload }: ReturnType<typeof deleteBookingVoucher>) {
  yield* changeBooking(fetchedBooking, deleted(payload), ['amounts']);
}

function* deleted(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('deleteBookingVoucher'));
  const change = { booking, voucherCode };
  return yield* withoutVoucher(gateway, getApi().afterSaleDeleteVoucher, change);
}
