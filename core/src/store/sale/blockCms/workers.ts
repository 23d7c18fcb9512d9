import dayjs from 'dayjs';
import { delay, put, takeEvery, takeLeading } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { CmsBlock } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { APP_CMS_BLOCKS_TO_FETCH, DATE_PARSING_FORMAT } from '../../../constants/general';
import { now } from '../../../utils/time/clock';
import { dataOf } from '../../responses';
import { ensureToken } from '../../APIAuth/ensureToken';
import { ensureLocale } from '../../locale/ensureLocale';
import { attempt, call, guarded } from '../../saga';
import { settle } from '../../settle';
import { fetchAppCmsData, fetchBlocCms, fetchedBlocCms } from './actions';
import { askForBlocks } from '../../common/askForBlocks';

const MAX_TRIES = 5;
const RETRY_DELAY_MS = 2000;

export function* watchBlocCms() {
  yield takeEvery(fetchBlocCms.type, guarded(loadBlocks));
  yield takeLeading(fetchAppCmsData.type, guarded(loadAppBlocks));
  yield takeEvery(fetchAppCmsData.type, guarded(loadNews));
}

function* blocksFrom(asking: Generator<unknown, ApiResponse<CmsBlock[]>>) {
  return Object.fromEntries(dataOf(yield* asking).map(block => [block.name, block]));
}

const loadBlocks = ({ payload: names }: ReturnType<typeof fetchBlocCms>) =>
  settle(fetchedBlocCms, blocksFrom(askForBlocks(names)));

const loadAppBlocks = () => settle(fetchedBlocCms, askWithRetries());

function* askWithRetries() {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();
  const ask = () =>
    blocksFrom(call(getApi().saleGetCms, token, APP_CMS_BLOCKS_TO_FETCH, undefined, language));

  for (let tries = 1; tries < MAX_TRIES; tries++) {
    const blocks = yield* attempt(ask());
    if (blocks) return blocks;
    yield delay(RETRY_DELAY_MS);
  }
  return yield* ask();
}

function* loadNews() {
  const today = dayjs(now()).format(DATE_PARSING_FORMAT);
  const asking = askForBlocks(['ACTU_HP'], { outboundTravelDate: today, daysOfStay: 1 });

  // The news is optional on the home tab, so a failure is not stored.
  const blocks = yield* attempt(blocksFrom(asking));
  if (blocks) yield put(fetchedBlocCms(blocks));
}
