import { put, takeEvery, takeLatest } from 'redux-saga/effects';
import { DIRECTIONS } from '../../../booking/directions';
import { guarded } from '../../saga';
import { fetchedBooking } from '../booking/actions';
import { forOpenBooking } from '../dropping';
import { fetchOptions } from './actions';
import { fetchOptionsSaga } from './loading';

export function* watchAfterSaleOptions() {
  yield takeEvery(fetchOptions.type, forOpenBooking(fetchOptionsSaga));
}

export function* watchFetchedAfterSaleBooking() {
  yield takeLatest(fetchedBooking.type, guarded(askForOffers));
}

function* askForOffers({ payload: booking, error }: ReturnType<typeof fetchedBooking>) {
  if (error) return;
  for (const direction of DIRECTIONS) if (booking[direction]) yield put(fetchOptions(direction));
}
