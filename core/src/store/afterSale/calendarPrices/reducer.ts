import { calendarPricesReducerOf } from '../../common/calendarPrices';
import * as actions from './actions';

export const calendarPricesReducer = calendarPricesReducerOf(actions);
