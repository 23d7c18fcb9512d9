import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { ensureToken } from '../APIAuth/ensureToken';
import { ensureLocale } from '../locale/ensureLocale';
import { putResult } from '../putResult';
import { call, sagaWithCallback } from '../saga';
import { fetchedTrafficInfoAction, fetchTrafficInfoAction } from './actions';

export function* watchTrafficInfo() {
  yield takeLatest(fetchTrafficInfoAction.type, sagaWithCallback(searchTraffic));
}

function* searchTraffic({ payload }: ReturnType<typeof fetchTrafficInfoAction>) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();

  const answer = yield* call(getApi().getServicesInfo, payload, language, token);
  // No body means no train.
  yield* putResult(
    fetchedTrafficInfoAction,
    answer.ok ? { ...answer, data: answer.data || [] } : answer,
  );
}
