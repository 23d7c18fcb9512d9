import { takeLatest } from 'redux-saga/effects';
import { watchFailuresOf } from '../../common/changes/lostResponses';
import { takeLatestChange } from '../../common/changes/takeLatestChange';
import { forOpenBooking, forOpening, forPendingChange } from '../dropping';
import * as actions from './actions';
import { confirm, readAgain } from './confirmation';
import { afterSaleGateway as gateway } from './gateway';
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
