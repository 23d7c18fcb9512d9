import { calendarPricesReducerOf } from '../../common/calendarPrices/reducer';
import * as actions from './actions';

export const calendarPricesReducer = calendarPricesReducerOf(actions);
