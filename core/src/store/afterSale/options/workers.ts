import { put, takeEvery, takeLatest } from 'redux-saga/effects';
import { DIRECTIONS } from '#core/booking/directions';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { followTries } from '#core/store/common/changes/tries';
import { guarded } from '#core/store/saga';
import { submitOptions } from '../actions';
import { afterSaleGateway } from '../booking/gateway';
import { fetchedBooking } from '../booking/state';
import { forOpenBooking, forPendingChange } from '../dropping';
import { fetchOptionsSaga } from './loading';
import { fetchOptions } from './state';
import { submit } from './submit';

export function* watchAfterSaleOptions() {
  yield takeEvery(fetchOptions.type, forOpenBooking(fetchOptionsSaga));

  const tries = followTries(afterSaleGateway);
  yield takeLatestChange(afterSaleGateway, submitOptions.type, forPendingChange(submit(tries)));
}

export function* watchFetchedAfterSaleBooking() {
  yield takeLatest(fetchedBooking.type, guarded(askForOffers));
}

function* askForOffers({ payload: booking, error }: ReturnType<typeof fetchedBooking>) {
  if (error) return;
  for (const direction of DIRECTIONS) if (booking[direction]) yield put(fetchOptions(direction));
}
