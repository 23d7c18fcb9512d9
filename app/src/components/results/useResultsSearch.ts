import type { APITypes, SaleTypes } from '@zenta/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from '#app/intl';

type FormValues = SaleTypes.JourneySearchParams;

/** The exchange of a return has no outbound day when the outbound journey is cancelled. */
export type SearchParams = Omit<FormValues, 'outboundDate'> & { outboundDate?: APITypes.Day };

/** A return that would lie before the new outbound day moves with it. */
function withDay<Params extends SearchParams>(
  params: Params,
  direction: APITypes.Direction,
  day: APITypes.Day,
): Params {
  if (direction === 'inbound') return { ...params, inboundDate: day };

  const isReturnPassed = !!params.inboundDate && params.inboundDate < day;
  return { ...params, outboundDate: day, ...(isReturnPassed && { inboundDate: day }) };
}

export type ResultsSearch<Params> = {
  direction: APITypes.Direction;
  /** The parameters of the last search. In an exchange, those of the booked journey. */
  params?: Params;
  status?: 'loading' | 'success' | 'error';
  isAfterSales?: boolean;
  onSearch: (params: Params | FormValues) => void;
};

/** Holds the search behind the results, and requests a new one when it is changed. */
export function useResultsSearch<Params extends SearchParams>(props: ResultsSearch<Params>) {
  const { direction, params, status, isAfterSales, onSearch } = props;
  const { currentLocale } = useIntl();
  const [changedParams, setChangedParams] = useState<Params | FormValues>();
  const [selectedDate, selectDate] = useState<APITypes.Day>();
  const localParams = changedParams ?? params;

  const [seen, setSeen] = useState({ params, status });
  if (seen.params !== params || seen.status !== status) {
    setSeen({ params, status });
    if (seen.params !== params && !isAfterSales) setChangedParams(undefined);
    // So that the same day can be asked for again.
    if (status === 'error') selectDate(undefined);
  }

  const searchDay = useEffectEvent((day: APITypes.Day) => {
    if (localParams) onSearch(withDay(localParams, direction, day));
  });
  useEffect(() => {
    if (selectedDate) searchDay(selectedDate);
  }, [selectedDate, direction, currentLocale]);

  function search(changed: Params | FormValues) {
    selectDate(undefined);
    setChangedParams(changed);
    onSearch(changed);
  }

  return { localParams, selectDate, search };
}
