import { takeLatest } from 'redux-saga/effects';
import { forOpenBooking, forOpening, forPendingChange } from '../dropping';
import * as actions from './actions';
import { confirm, readAgain } from './confirmation';
import { changeStations, checkIsFull, rebook } from './exchange';
import { cancelJourneys, upgradePackage } from './journeys';
import { loadBooking, revertChanges } from './loading';
import { addPassengers, sendContacts, sendOptins } from './people';
import { addVoucher, deleteVoucher } from './vouchers';

export function* watchAfterSaleBooking() {
  yield takeLatest(actions.fetchBooking.type, forOpening(loadBooking));
  yield takeLatest(actions.rebookBooking.type, forPendingChange(rebook));
  yield takeLatest(actions.cancelJourneysBooking.type, forOpenBooking(cancelJourneys));
  yield takeLatest(actions.upgradeBookingPackage.type, forPendingChange(upgradePackage));
  yield takeLatest(actions.updateBookingContacts.type, forPendingChange(sendContacts));
  yield takeLatest(actions.addBookingVoucher.type, forPendingChange(addVoucher));
  yield takeLatest(actions.deleteBookingVoucher.type, forPendingChange(deleteVoucher));
  yield takeLatest(actions.addBookingPassengers.type, forPendingChange(addPassengers));
  yield takeLatest(actions.confirmBooking.type, forOpenBooking(confirm));
  yield takeLatest(actions.revertAfterSale.type, forOpenBooking(revertChanges));
  yield takeLatest(actions.updateBookingStations.type, forPendingChange(changeStations));
  yield takeLatest(actions.checkIsFullBookingByDirection.type, forPendingChange(checkIsFull));
  yield takeLatest(actions.fetchBookingWithoutRevert.type, forOpenBooking(readAgain));
  yield takeLatest(actions.updateOptins.type, forPendingChange(sendOptins));
}
