import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { firmBookingOf } from '#core/store/bookingResponse';
import { watchFailuresOf } from '#core/store/common/changes/lostResponses';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { RefusedVoucher, withoutVoucher, withVoucher } from '#core/store/common/changes/vouchers';
import { settle } from '#core/store/settle';
import { askForBooking } from '../auth/workers';
import { forOpenBooking, forOpening, forPendingChange } from '../dropping';
import { refreshServiceInfo } from '../serviceInfo';
import { askForChange, changeBooking, heldBooking, noBookingFor } from './change';
import { confirm, readAgain } from './confirmation';
import { changeStations, checkIsFull, rebook } from './exchange';
import { afterSaleGateway, afterSaleGateway as gateway } from './gateway';
import { cancelJourneys, upgradePackage } from './journeys';
import { watchLateChanges } from './lateChanges';
import { discardLeftover, watchStartedChanges } from './leftovers';
import { addPassengers, sendContacts, sendOptins } from './people';
import { bookingStatusSelector } from './selectors/record';
import * as actions from './state';
import {
  fetchedBooking,
  revertedAfterSale,
  updatedBooking,
  type addBookingVoucher,
  type deleteBookingVoucher,
  type fetchBooking,
} from './state';

export function* watchAfterSaleBooking() {
  yield watchStartedChanges();
  yield takeLatest(actions.fetchBooking.type, forOpening(loadBooking));
  yield takeLatestChange(gateway, actions.rebookBooking.type, forPendingChange(rebook));
  yield takeLatestChange(
    gateway,
    actions.cancelJourneysBooking.type,
    forOpenBooking(cancelJourneys),
  );
  yield takeLatestChange(
    gateway,
    actions.upgradeBookingPackage.type,
    forPendingChange(upgradePackage),
  );
  yield takeLatest(actions.updateBookingContacts.type, forPendingChange(sendContacts));
  yield takeLatestChange(gateway, actions.addBookingVoucher.type, forPendingChange(addVoucher));
  yield takeLatestChange(
    gateway,
    actions.deleteBookingVoucher.type,
    forPendingChange(deleteVoucher),
  );
  yield takeLatestChange(
    gateway,
    actions.addBookingPassengers.type,
    forPendingChange(addPassengers),
  );
  yield takeLatest(actions.confirmBooking.type, forOpenBooking(confirm));
  yield takeLatest(actions.revertAfterSale.type, forOpenBooking(revertChanges));
  yield takeLatest(actions.updateBookingStations.type, forPendingChange(changeStations));
  yield takeLatest(actions.checkIsFullBookingByDirection.type, forPendingChange(checkIsFull));
  yield takeLatest(actions.fetchBookingWithoutRevert.type, forOpenBooking(readAgain));
  yield takeLatest(actions.updateOptins.type, forPendingChange(sendOptins));
  yield watchLateChanges();
  yield watchFailuresOf(gateway, actions.updatedBookingSeats);
}

function* loadBooking({ payload: { bookingNumber } }: ReturnType<typeof fetchBooking>) {
  const booking = yield* settle(fetchedBooking, firmBooking(bookingNumber), {
    isAwaited: bookingStatusSelector,
  });
  yield* refreshServiceInfo();
  return booking;
}

function* firmBooking(bookingNumber: string) {
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetBooking(token, bookingNumber, language),
  );
  const booking = firmBookingOf(response);
  yield* discardLeftover(booking);
  return booking;
}

function* revertChanges() {
  yield* changeBooking(fetchedBooking, withoutChanges());
  yield put(revertedAfterSale());
}

function* withoutChanges() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('revertBooking'));
  return yield* askForChange(token => getApi().afterSaleRevertBooking(token, bookingNumber));
}

function* addVoucher({ payload }: ReturnType<typeof addBookingVoucher>) {
  try {
    yield* changeBooking(updatedBooking, added(payload));
  } catch (failure) {
    if (!(failure instanceof RefusedVoucher)) throw failure;
  }
}

function* added(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('addBookingVoucher'));
  return yield* withVoucher(afterSaleGateway, getApi().afterSaleAddVoucher, {
    booking,
    voucherCode,
  });
}

function* deleteVoucher({ payload }: ReturnType<typeof deleteBookingVoucher>) {
  yield* changeBooking(fetchedBooking, deleted(payload));
}

function* deleted(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('deleteBookingVoucher'));
  const change = { booking, voucherCode };
  return yield* withoutVoucher(afterSaleGateway, getApi().afterSaleDeleteVoucher, change);
}
