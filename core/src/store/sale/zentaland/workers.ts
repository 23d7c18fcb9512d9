import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { askPublicly } from '#core/store/APIAuth';
import { dataFrom } from '#core/store/responses';
import { sagaWithCallback } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { fetchedZentaland, fetchZentaland } from './state';

export function* watchZentaland() {
  yield takeLatest(fetchZentaland.type, sagaWithCallback(loadPriceMap));
}

function* loadPriceMap({ payload: { params } }: ReturnType<typeof fetchZentaland>) {
  const body = { ...params, origin: params.origin.parent || params.origin.UICStationCode };
  const asking = askPublicly((token, language) => getApi().saleGetZentaland(token, body, language));
  yield* settle(fetchedZentaland, dataFrom(asking));
}
