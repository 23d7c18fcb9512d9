import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { ensureToken } from '../../APIAuth/ensureToken';
import { ensureLocale } from '../../locale/ensureLocale';
import { putResult } from '../../putResult';
import { call, sagaWithCallback } from '../../saga';
import { fetchedZentaland, fetchZentaland } from './actions';

export function* watchZentaland() {
  yield takeLatest(fetchZentaland.type, sagaWithCallback(loadPriceMap));
}

function* loadPriceMap({ payload: { params } }: ReturnType<typeof fetchZentaland>) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();
  const body = { ...params, origin: params.origin.parent || params.origin.UICStationCode };

  yield* putResult(fetchedZentaland, yield* call(getApi().saleGetZentaland, token, body, language));
}
