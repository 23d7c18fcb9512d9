import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { putResult } from '../putResult';
import { sagaWithCallback } from '../saga';
import { fetchedTrafficInfoAction, fetchTrafficInfoAction } from './actions';

export function* watchTrafficInfo() {
  yield takeLatest(fetchTrafficInfoAction.type, sagaWithCallback(searchTraffic));
}

function* searchTraffic({ payload }: ReturnType<typeof fetchTrafficInfoAction>) {
  const answer = yield* askPublicly((token, language) =>
    getApi().getServicesInfo(payload, language, token),
  );
  // No body means no train.
  yield* putResult(
    fetchedTrafficInfoAction,
    answer.ok ? { ...answer, data: answer.data || [] } : answer,
  );
}
