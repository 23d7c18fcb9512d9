import { fork, put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { ContactFormValues } from '#core/booking/contactForm';
import { prepareContactsBookingUpdate } from '#core/booking/contactsUpdate';
import { toOptins, type CommercialOptins } from '#core/booking/optins';
import type { Operation } from '#core/store/ask';
import { saveFavourites } from '#core/store/common/booking/favourites';
import { watchFailuresOf } from '#core/store/common/changes/lostResponses';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { withoutVoucher, withVoucher } from '#core/store/common/changes/vouchers';
import { orAfterPayment } from '#core/store/common/payment/optins';
import { guarded, sagaWithCallback, select } from '#core/store/saga';
import { cancelledSale, cancelSale } from '../actions';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentActions } from '../payment/actions';
import {
  ALL_BUT_TRAINS,
  askForSaleChange,
  changeSale,
  heldBooking,
  IN_CART,
  noBookingFor,
} from './change';
import { confirm, readAgain } from './confirmation';
import { renewHold, watchBookingSaga } from './expiry';
import { saleGateway } from './gateway';
import {
  giveUpSeats,
  release,
  takeOutOptions,
  takeOutTravel,
  watchPackageChoices,
} from './journeys';
import { runSeatReleases } from './seatRelease';
import { bookingNumberSelector } from './selectors';
import {
  addBookingVoucher,
  cancelBooking,
  cancelledBooking,
  confirmBooking,
  deleteBookingVoucher,
  fetchBooking,
  refreshBooking,
  releaseSeats,
  revertOptions,
  revertTravels,
  updateBookingContacts,
  updatedBooking,
  updatedBookingSeats,
  updateOptins,
} from './state';

export function* watchSaleBooking() {
  yield watchPackageChoices();
  yield takeLatestChange(saleGateway, updateBookingContacts.type, sagaWithCallback(sendContacts));
  yield takeLatestChange(saleGateway, addBookingVoucher.type, sagaWithCallback(addVoucher));
  yield takeLatestChange(saleGateway, deleteBookingVoucher.type, sagaWithCallback(deleteVoucher));
  yield takeLatest(fetchBooking.type, sagaWithCallback(readAgain));
  yield takeLatest(cancelSale.type, guarded(cancelWholeSale));
  yield takeLatest(cancelBooking.type, guarded(cancelHeldBooking));
  yield takeLatestChange(saleGateway, confirmBooking.type, sagaWithCallback(confirm));
  yield takeLatest(refreshBooking.type, sagaWithCallback(renewHold));
  yield takeLeading(isOfBooking, watchBookingSaga);
  yield takeLatest(revertOptions.type, sagaWithCallback(takeOutOptions));
  yield fork(runSeatReleases);
  yield takeLatest(releaseSeats.type, sagaWithCallback(giveUpSeats));
  yield takeLatest(revertTravels.type, sagaWithCallback(takeOutTravel));
  yield takeLatest(updateOptins.type, sagaWithCallback(sendOptins));
  yield watchFailuresOf(saleGateway, updatedBookingSeats);
}

const isOfBooking = ({ type }: { type: string }) => type.includes('sale/booking');

function* cancelHeldBooking() {
  const cancelled = yield* select(bookingNumberSelector);
  if (cancelled) yield* release(cancelled);

  const held = yield* select(bookingNumberSelector);
  const hasBookedAgain = !!held && held !== cancelled;
  if (!hasBookedAgain) yield put(cancelledBooking());
  return { hasBookedAgain };
}

function* cancelWholeSale() {
  const { hasBookedAgain } = yield* cancelHeldBooking();
  if (!hasBookedAgain) yield put(cancelledSale());
}

function* sendContacts({ payload }: ReturnType<typeof updateBookingContacts>) {
  yield* changeSale(updatedBooking, withContacts(payload), ALL_BUT_TRAINS);
}

function* withContacts(values: ContactFormValues) {
  const held = yield* heldBooking(noBookingFor('updateBookingContacts'));
  const booking = prepareContactsBookingUpdate(held, values);
  yield* saveFavourites(values);

  return yield* askForSaleChange((token, language) =>
    getApi().saleUpdateContacts(token, { booking }, language),
  );
}

function* sendOptins({ payload }: ReturnType<typeof updateOptins>) {
  yield* changeSale(updatedBooking, withOptins(payload), []);
}

function* withOptins(choice: CommercialOptins) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('updateOptins'));
  const operation: Operation<BookingRecord> = (token, language) =>
    getApi().saleUpdateOptins(token, bookingNumber, toOptins(choice), language);

  return yield* orAfterPayment(
    { bookingNumber, choice, operation, ask: askAsBuyer, actions: paymentActions, updateOptins },
    askForSaleChange(operation),
  );
}

const addVoucher = ({ payload }: ReturnType<typeof addBookingVoucher>) =>
  changeSale(updatedBooking, added(payload), IN_CART);

function* added(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('addBookingVoucher'));
  return yield* withVoucher(saleGateway, getApi().saleAddVoucher, { booking, voucherCode });
}

const deleteVoucher = ({ payload }: ReturnType<typeof deleteBookingVoucher>) =>
  changeSale(updatedBooking, deleted(payload), IN_CART);

function* deleted(voucherCode: string) {
  const booking = yield* heldBooking(noBookingFor('deleteBookingVoucher'));
  return yield* withoutVoucher(saleGateway, getApi().saleDeleteVoucher, { booking, voucherCode });
}
