import { createAction, type Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { fork, put, takeEvery } from 'redux-saga/effects';
import type { Creator, Result } from '#core/store/actions';
import { reset } from '#core/store/errors';
import { ensureLocale, setLocale } from '#core/store/locale';
import { resumed } from '#core/store/resume';
import { attempt, take } from '#core/store/saga';
import { fetchAppCmsData, loadAppBlocks, loadNews } from '#core/store/blockCms';
import { fetchedStations, fetchStations } from '#core/store/stations/actions';
import { fetchedStationsNotServed, fetchStationsNotServed } from '#core/store/stationsNotServed';
import { DATE_PARSING_FORMAT } from '#core/constants/general';
import { inParis } from '#core/utils/time/paris';
import {
  fetchDiscountCardTypes,
  fetchedDiscountCardTypes,
  fetchedFamilyCardInfo,
  fetchFamilyCardInfo,
} from './actions';

/** Each returns something if it has succeeded. */
const LOADS = {
  stations: () => loadList(fetchStations(), fetchedStations),
  stationsNotServed: () => loadList(fetchStationsNotServed(), fetchedStationsNotServed),
  discountCardTypes: () => loadList(fetchDiscountCardTypes(), fetchedDiscountCardTypes),
  familyCardInfo: () => loadList(fetchFamilyCardInfo(), fetchedFamilyCardInfo),
  contents: loadAppBlocks,
  news: loadNews,
};

type Name = keyof typeof LOADS;

const CONTENTS: Name[] = ['contents', 'news'];
const NEEDED_EVERYWHERE: Name[] = [
  'stations',
  'stationsNotServed',
  'discountCardTypes',
  ...CONTENTS,
];

/**
 * May be dispatched at any time: it loads only what is missing, and what has been loaded in another
 * language or on another day.
 */
export const loadMissing = createAction('referenceData/loadMissing', (...names: Name[]) => ({
  payload: names.length > 0 ? names : NEEDED_EVERYWHERE,
}));

function* loadList(
  fetch: Action,
  fetched: Pick<Creator<never, Action & Result<unknown>>, 'match'>,
) {
  yield put(fetch);
  return !(yield* take(fetched)).error;
}

export function* watchReferenceData() {
  const loads = new Map<Name, { edition: string; task: Task }>();

  function* load(names: Iterable<Name>) {
    const edition = `${yield* ensureLocale()} ${inParis().format(DATE_PARSING_FORMAT)}`;
    for (const name of names) {
      const last = loads.get(name);
      if (last?.edition === edition && (last.task.isRunning() || last.task.result())) continue;

      last?.task.cancel();
      const task: Task = yield fork(() => attempt<unknown>(LOADS[name]()));
      loads.set(name, { edition, task });
    }
  }

  yield takeEvery(loadMissing, ({ payload }) => load(payload));
  yield takeEvery(fetchAppCmsData, () => load(CONTENTS));
  yield takeEvery([setLocale.type, resumed.type, reset.type], () => load([...loads.keys()]));
}

export const ReferenceData = { actions: { loadMissing } };
