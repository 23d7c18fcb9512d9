import { type APITypes, type SaleTypes, Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { pivotRequestOf, windowsAround } from '#app/components/compare-prices/pivotRules';
import { hasFailed } from '#app/components/requests/requestResult';
import { useCause } from '#app/components/failures/useCause';
import { needsPriceTable } from '#app/components/search/searchFormModel';
import { useEffectOnChange } from '#app/Hooks';

const { actions, selectors } = Store.Sale;

type Search = SaleTypes.JourneySearchParams;

/** Loads the prices around each new search, and those of other days on demand. */
export function usePivotPrices(params?: Search) {
  const dispatch = useDispatch();
  const status = useSelector(selectors.calendarPivotPricesStatusSelector);
  const cause = useCause(selectors.calendarPivotPricesErrorSelector);
  const records = useSelector(selectors.calendarPivotPricesDataSelector);
  const [requested, setRequested] = useState<{ search: Search; isLoaded: boolean }>();
  const newest = useRef<APITypes.PivotQuery>(undefined);

  /** The store keeps only the response to the newest request, so no other may move the table. */
  function getCalendarPivotPrices(request: APITypes.PivotQuery, onSuccess: () => void) {
    newest.current = request;
    dispatch(
      actions.fetchCalendarPivotPrices(request, result => {
        if (request === newest.current && !hasFailed(result)) onSuccess();
      }),
    );
  }

  const search = params && needsPriceTable(params) ? params : undefined;

  function load() {
    newest.current = undefined;
    if (!search) return;

    setRequested({ search, isLoaded: false });
    getCalendarPivotPrices(pivotRequestOf(search, windowsAround(search)), () =>
      setRequested({ search, isLoaded: true }),
    );
  }
  useEffectOnChange(search, load);

  // Until this search is requested, the store still holds the previous one.
  const isRequested = requested?.search === search;
  const isFirstLoad = !!search && !(isRequested && requested?.isLoaded);
  const isFailed = isRequested && status === 'error';
  const failedRequest = isFirstLoad ? ('firstLoad' as const) : ('shift' as const);

  return {
    isFirstLoadRunning: isFirstLoad && !isFailed,
    isPivotPricesLoading: status === 'loading',
    calendarPivotPricesData: records,
    failure: isFailed ? failedRequest : undefined,
    cause,
    getCalendarPivotPrices,
    onRetry: load,
  };
}
