/*
 * Runs the train search for each fetch action and reports the outcome through `settle` and the
 * fetched action.
 */
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { bodyOf } from '../responses';
import { sagaWithCallback } from '../saga';
import { settle } from '../settle';
import { fetchedTrafficInfoAction, fetchTrafficInfoAction } from './actions';

export function* watchTrafficInfo() {
  // `takeLatest` cancels a search still in progress, so its answer cannot arrive after that of a
  // newer one.
  yield takeLatest(fetchTrafficInfoAction.type, sagaWithCallback(searchTraffic));
}

function* searchTraffic(action: ReturnType<typeof fetchTrafficInfoAction>) {
  yield* settle(fetchedTrafficInfoAction, findTrains(action));
}

function* findTrains({ payload }: ReturnType<typeof fetchTrafficInfoAction>) {
  const response = yield* askPublicly((token, language) =>
    getApi().getServicesInfo(payload, language, token),
  );
  // No body means no train.
  return bodyOf(response) || [];
}
