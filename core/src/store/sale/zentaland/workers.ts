import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { askPublicly } from '../../APIAuth';
import { dataFrom } from '../../responses';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { fetchedZentaland, fetchZentaland } from './state';

export function* watchZentaland() {
  yield takeLatest(fetchZentaland.type, sagaWithCallback(loadPriceMap));
}

function* loadPriceMap({ payload: { params } }: ReturnType<typeof fetchZentaland>) {
  const body = { ...params, origin: params.origin.parent || params.origin.UICStationCode };
  const asking = askPublicly((token, language) => getApi().saleGetZentaland(token, body, language));
  yield* settle(fetchedZentaland, dataFrom(asking));
}
