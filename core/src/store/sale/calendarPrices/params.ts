import type { PricesQuery } from '../../../api/bodies';
import { isSameData } from '../../../utils/isSameData';

export type CalendarPricesParams = PricesQuery;

const searchOf = (params: CalendarPricesParams) => ({
  ...params,
  nbBabies: params.nbBabies ?? 0,
  begin: undefined,
  end: undefined,
});

/** Whether two requests belong to one search, whatever days they ask for. */
export const isSameParams = (
  stored: CalendarPricesParams | undefined,
  given: CalendarPricesParams,
) => !!stored && isSameData(searchOf(stored), searchOf(given));
