import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { askPublicly } from '../../APIAuth/askPublicly';
import { guarded } from '../../saga';
import { calendarPricesWorkersOf } from '../../common/calendarPrices/workers';
import * as actions from './actions';

const { loadDayPrices, loadPromoMessages } = calendarPricesWorkersOf(actions, params =>
  askPublicly(token => getApi().saleGetCalendarPrices(token, params)),
);

export function* watchSaleCalendarPrices() {
  yield takeEvery(actions.fetchCalendarPrices.type, guarded(loadDayPrices));
  yield takeEvery(actions.fetchCalendarPrices.type, guarded(loadPromoMessages));
}
