import type { PivotPrice, PivotQuery } from '../../../api/types';
import { asPayload, createActionWithCallback, createResultAction } from '../../actions';

export const fetchCalendarPivotPrices = createActionWithCallback()(
  'calendarPivotPrices/fetch',
  asPayload<PivotQuery>,
);
export const fetchedCalendarPivotPrices = createResultAction<PivotPrice[]>(
  'calendarPivotPrices/fetched',
);
