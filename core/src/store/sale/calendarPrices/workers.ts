import dayjs from 'dayjs';
import { put, takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { DATE_PARSING_FORMAT, MONTH_PARSING_FORMAT } from '../../../constants/general';
import { bodyOf } from '../../answers';
import { askPublicly } from '../../APIAuth/askPublicly';
import { guarded } from '../../saga';
import { settle } from '../../settle';
import { askForBlocks } from '../blockCms/askForBlocks';
import {
  fetchCalendarPrices,
  fetchedCalendarPrices,
  fetchedCalendarPromoMessages,
} from './actions';

export function* watchSaleCalendarPrices() {
  yield takeEvery(fetchCalendarPrices.type, guarded(loadDayPrices));
  yield takeEvery(fetchCalendarPrices.type, guarded(loadPromoMessages));
}

type Request = ReturnType<typeof fetchCalendarPrices>;

const loadDayPrices = (request: Request) =>
  settle((...outcome) => fetchedCalendarPrices(request.payload, ...outcome), askForPrices(request));

function* askForPrices({ payload: params }: Request) {
  const answer = yield* askPublicly(token => getApi().saleGetCalendarPrices(token, params));
  return bodyOf(answer) ?? [];
}

function* loadPromoMessages({ payload }: Request) {
  const { begin, end, direction } = payload;
  if (!dayjs(begin).isBefore(end)) return;

  const dateField = direction === 'outbound' ? 'outboundTravelDate' : 'inboundTravelDate';
  for (
    let month = dayjs(begin).startOf('month');
    !month.isAfter(end);
    month = month.add(1, 'month')
  ) {
    const query = { [dateField]: month.format(DATE_PARSING_FORMAT), daysOfStay: 31 };
    const answer = yield* askForBlocks(['PROMO_MESSAGE_CALENDAR'], query);
    if (!answer.ok) continue;

    const message = answer.data?.[0]?.content;
    yield put(fetchedCalendarPromoMessages(month.format(MONTH_PARSING_FORMAT), message));
  }
}
