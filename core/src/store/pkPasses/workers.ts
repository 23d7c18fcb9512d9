import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { sagaWithCallback } from '../saga';
import { getPkPasses } from './actions';

export function* watchPkPasses() {
  yield takeLatest(getPkPasses.type, sagaWithCallback(fetchPasses));
}

const fetchPasses = ({ payload: { bookingNumber, email } }: ReturnType<typeof getPkPasses>) =>
  askPublicly((token, language) => getApi().getPkPasses(token, bookingNumber, email, language));
