import { takeLatest, takeLeading } from 'redux-saga/effects';
import { watchFailuresOf } from '../../common/changes/lostResponses';
import { takeLatestChange } from '../../common/changes/takeLatestChange';
import { guarded, sagaWithCallback } from '../../saga';
import { cancelSale } from '../actions';
import { selectPackage } from '../userSelection';
import * as actions from './actions';
import { cancelHeldBooking, cancelWholeSale } from './cancellation';
import { confirm, readAgain } from './confirmation';
import { sendContacts, sendOptins } from './contacts';
import { renewHold, watchBookingSaga } from './expiry';
import { saleGateway } from './gateway';
import { choosePackage, takeOutOptions, takeOutTravel } from './journeys';
import { addVoucher, deleteVoucher } from './vouchers';

export function* watchSaleBooking() {
  yield takeLeading(selectPackage.type, choosePackage);
  yield takeLatestChange(
    saleGateway,
    actions.updateBookingContacts.type,
    sagaWithCallback(sendContacts),
  );
  yield takeLatestChange(saleGateway, actions.addBookingVoucher.type, sagaWithCallback(addVoucher));
  yield takeLatestChange(
    saleGateway,
    actions.deleteBookingVoucher.type,
    sagaWithCallback(deleteVoucher),
  );
  yield takeLatest(actions.fetchBooking.type, sagaWithCallback(readAgain));
  yield takeLatest(cancelSale.type, guarded(cancelWholeSale));
  yield takeLatest(actions.cancelBooking.type, guarded(cancelHeldBooking));
  yield takeLatestChange(saleGateway, actions.confirmBooking.type, sagaWithCallback(confirm));
  yield takeLatest(actions.refreshBooking.type, sagaWithCallback(renewHold));
  yield takeLeading(isOfBooking, watchBookingSaga);
  yield takeLatest(actions.revertOptions.type, sagaWithCallback(takeOutOptions));
  yield takeLatest(actions.revertTravels.type, sagaWithCallback(takeOutTravel));
  yield takeLatest(actions.updateOptins.type, sagaWithCallback(sendOptins));
  yield watchFailuresOf(saleGateway, actions.updatedBookingSeats);
}

const isOfBooking = ({ type }: { type: string }) => type.includes('sale/booking');
