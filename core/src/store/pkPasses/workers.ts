import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { bodyOf } from '../responses';
import { sagaWithCallback } from '../saga';
import { getPkPasses } from './actions';

export function* watchPkPasses() {
  yield takeLatest(getPkPasses.type, sagaWithCallback(fetchPasses));
}

function* fetchPasses({ payload: { bookingNumber, email } }: ReturnType<typeof getPkPasses>) {
  const response = yield* askPublicly((token, language) =>
    getApi().getPkPasses(token, bookingNumber, email, language),
  );
  return bodyOf(response);
}
