import dayjs from 'dayjs';
import { put, takeEvery } from 'redux-saga/effects';
import { failureOf, getApi } from '../../../api';
import { DATE_PARSING_FORMAT, MONTH_PARSING_FORMAT } from '../../../constants/general';
import { askPublicly } from '../../APIAuth/askPublicly';
import { guarded } from '../../saga';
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

function* loadDayPrices({ payload: params }: ReturnType<typeof fetchCalendarPrices>) {
  const answer = yield* askPublicly(token => getApi().saleGetCalendarPrices(token, params));
  yield put(
    answer.ok
      ? fetchedCalendarPrices(params, answer.data ?? [])
      : fetchedCalendarPrices(params, undefined, failureOf(answer)),
  );
}

function* loadPromoMessages({ payload }: ReturnType<typeof fetchCalendarPrices>) {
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
