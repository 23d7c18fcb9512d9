import { createAction, type Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { fork, put, takeEvery } from 'redux-saga/effects';
import type { Creator, Result } from '#core/store/actions';
import { fetchAppCmsData, loadAppBlocks, loadNews } from '#core/store/blockCms';
import { reset } from '#core/store/errors';
import { ensureLocale, setLocale } from '#core/store/locale';
import { resumed } from '#core/store/resume';
import { attempt, take } from '#core/store/saga';
import { fetchedStations, fetchStations } from '#core/store/stations/actions';
import { fetchedStationsNotServed, fetchStationsNotServed } from '#core/store/stationsNotServed';
import { DATE_PARSING_FORMAT } from '#core/constants/general';
import { now } from '#core/utils/time/clock';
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

const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 300_000;

/**
 * May be dispatched at any time: it loads only what is missing, and what has been loaded in another
 * language or on another day. What has failed is loaded again at once if it is named, and otherwise
 * after a pause, which grows with each failure.
 */
export const loadMissing = createAction('referenceData/loadMissing', (...names: Name[]) => ({
  payload: names,
}));

function* loadList(
  fetch: Action,
  fetched: Pick<Creator<never, Action & Result<unknown>>, 'match'>,
) {
  yield put(fetch);
  return !(yield* take(fetched)).error;
}

interface Load {
  edition: string;
  task: Task;
  startedAtMs: number;
  /** From this start to the next one, if it fails. */
  pauseMs: number;
}

export function* watchReferenceData() {
  const loads = new Map<Name, Load>();

  function* load(names: Iterable<Name>, isPatient = false) {
    const edition = `${yield* ensureLocale()} ${inParis().format(DATE_PARSING_FORMAT)}`;
    const startedAtMs = now().getTime();
    for (const name of names) {
      const last = loads.get(name);
      const isSame = last?.edition === edition;
      if (isSame && (last.task.isRunning() || last.task.result())) continue;
      if (isSame && isPatient && startedAtMs < last.startedAtMs + last.pauseMs) continue;

      last?.task.cancel();
      const task: Task = yield fork(() => attempt<unknown>(LOADS[name]()));
      const pauseMs = isSame ? Math.min(2 * last.pauseMs, LONGEST_PAUSE_MS) : FIRST_PAUSE_MS;
      loads.set(name, { edition, task, startedAtMs, pauseMs });
    }
  }

  yield takeEvery(loadMissing, ({ payload }) =>
    payload.length > 0 ? load(payload) : load(NEEDED_EVERYWHERE, true),
  );
  yield takeEvery(fetchAppCmsData, () => load(CONTENTS));
  yield takeEvery([setLocale.type, resumed.type, reset.type], () => load([...loads.keys()]));
}

export const ReferenceData = { actions: { loadMissing } };
