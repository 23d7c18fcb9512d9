import { takeLatest } from 'redux-saga/effects';
import { watchFailuresOf } from '../../common/changes/lostAnswers';
import { takeLatestChange } from '../../common/changes/takeLatestChange';
import { forOpenBooking, forOpening, forPendingChange } from '../dropping';
import * as actions from './actions';
import { confirm, readAgain } from './confirmation';
import { afterSaleDesk as desk } from './desk';
import { changeStations, checkIsFull, rebook } from './exchange';
import { cancelJourneys, upgradePackage } from './journeys';
import { watchLateChanges } from './lateChanges';
import { watchStartedChanges } from './leftovers';
import { loadBooking, revertChanges } from './loading';
import { addPassengers, sendContacts, sendOptins } from './people';
import { addVoucher, deleteVoucher } from './vouchers';

export function* watchAfterSaleBooking() {
  yield watchStartedChanges();
  yield takeLatest(actions.fetchBooking.type, forOpening(loadBooking));
  yield takeLatestChange(desk, actions.rebookBooking.type, forPendingChange(rebook));
  yield takeLatestChange(desk, actions.cancelJourneysBooking.type, forOpenBooking(cancelJourneys));
  yield takeLatestChange(
    desk,
    actions.upgradeBookingPackage.type,
    forPendingChange(upgradePackage),
  );
  yield takeLatest(actions.updateBookingContacts.type, forPendingChange(sendContacts));
  yield takeLatestChange(desk, actions.addBookingVoucher.type, forPendingChange(addVoucher));
  yield takeLatestChange(desk, actions.deleteBookingVoucher.type, forPendingChange(deleteVoucher));
  yield takeLatestChange(desk, actions.addBookingPassengers.type, forPendingChange(addPassengers));
  yield takeLatest(actions.confirmBooking.type, forOpenBooking(confirm));
  yield takeLatest(actions.revertAfterSale.type, forOpenBooking(revertChanges));
  yield takeLatest(actions.updateBookingStations.type, forPendingChange(changeStations));
  yield takeLatest(actions.checkIsFullBookingByDirection.type, forPendingChange(checkIsFull));
  yield takeLatest(actions.fetchBookingWithoutRevert.type, forOpenBooking(readAgain));
  yield takeLatest(actions.updateOptins.type, forPendingChange(sendOptins));
  yield watchLateChanges();
  yield watchFailuresOf(desk, actions.updatedBookingSeats);
}
