import type { PricesQuery } from '../../../api/bodies';
import { isSameData } from '../../../utils/isSameData';

/** After the sale a request also names its booking. */
export type CalendarPricesParams = PricesQuery & { bookingNumber?: string };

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
