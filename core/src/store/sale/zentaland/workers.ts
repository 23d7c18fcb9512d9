import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { askPublicly } from '../../APIAuth/askPublicly';
import { putResult } from '../../putResult';
import { sagaWithCallback } from '../../saga';
import { fetchedZentaland, fetchZentaland } from './actions';

export function* watchZentaland() {
  yield takeLatest(fetchZentaland.type, sagaWithCallback(loadPriceMap));
}

function* loadPriceMap({ payload: { params } }: ReturnType<typeof fetchZentaland>) {
  const body = { ...params, origin: params.origin.parent || params.origin.UICStationCode };
  const answer = yield* askPublicly((token, language) =>
    getApi().saleGetZentaland(token, body, language),
  );
  yield* putResult(fetchedZentaland, answer);
}
