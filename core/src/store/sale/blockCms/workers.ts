import dayjs from 'dayjs';
import { delay, put, takeEvery, takeLeading } from 'redux-saga/effects';
import { failureOf, getApi } from '../../../api';
import type { CmsBlock } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { APP_CMS_BLOCKS_TO_FETCH, DATE_PARSING_FORMAT } from '../../../constants/general';
import { now } from '../../../utils/clock';
import { ensureToken } from '../../APIAuth/ensureToken';
import { ensureLocale } from '../../locale/ensureLocale';
import { call, guarded } from '../../saga';
import { fetchAppCmsData, fetchBlocCms, fetchedBlocCms } from './actions';
import { askForBlocks } from '../../common/askForBlocks';

const MAX_TRIES = 5;
const RETRY_DELAY_MS = 2000;

export function* watchBlocCms() {
  yield takeEvery(fetchBlocCms.type, guarded(loadBlocks));
  yield takeLeading(fetchAppCmsData.type, guarded(loadAppBlocks));
  yield takeEvery(fetchAppCmsData.type, guarded(loadNews));
}

const resultOf = (answer: ApiResponse<CmsBlock[]>) =>
  answer.ok && Array.isArray(answer.data)
    ? fetchedBlocCms(Object.fromEntries(answer.data.map(block => [block.name, block])))
    : fetchedBlocCms(undefined, failureOf(answer));

function* loadBlocks({ payload: names }: ReturnType<typeof fetchBlocCms>) {
  yield put(resultOf(yield* askForBlocks(names)));
}

function* loadAppBlocks() {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();
  const ask = () => call(getApi().saleGetCms, token, APP_CMS_BLOCKS_TO_FETCH, undefined, language);

  let result = resultOf(yield* ask());
  for (let tries = 1; result.error && tries < MAX_TRIES; tries++) {
    yield delay(RETRY_DELAY_MS);
    result = resultOf(yield* ask());
  }
  yield put(result);
}

function* loadNews() {
  const today = dayjs(now()).format(DATE_PARSING_FORMAT);
  const answer = yield* askForBlocks(['ACTU_HP'], { outboundTravelDate: today, daysOfStay: 1 });

  const result = resultOf(answer);
  if (!result.error) yield put(result);
}
