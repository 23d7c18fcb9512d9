import type { APITypes, SaleTypes } from '@zenta/core';
import { useState } from 'react';
import { type DatePair, pivotRequestOf, windowsAround, withWindowMoved } from './pivotRules';

type Search = SaleTypes.JourneySearchParams;

export type GetPivotPrices = (request: APITypes.PivotQuery, onSuccess: () => void) => void;

export type PivotTableState = ReturnType<typeof usePivotTable>;

function centredOn(search?: Search) {
  const selected: Partial<DatePair> = {
    outboundDate: search?.outboundDate,
    inboundDate: search?.inboundDate ?? undefined,
  };
  return { search, windows: windowsAround(search), selected };
}

/** The search, the days shown and the pair chosen. They outlive a reset of the sale. */
export function usePivotTable(params: Search | undefined, getPrices: GetPivotPrices) {
  const [table, setTable] = useState(() => centredOn(params));
  const restart = (search: Search) => setTable(centredOn(search));

  // A link can bring another search while the table is open.
  const [seenParams, setSeenParams] = useState(params);
  if (params !== seenParams) {
    setSeenParams(params);
    if (params) restart(params);
  }

  /** The days move only once their prices have arrived. */
  function shift(direction: APITypes.Direction, move: (day: APITypes.Day) => APITypes.Day) {
    const { search } = table;
    if (!search) return;

    const windows = withWindowMoved(table.windows, direction, move);
    getPrices(pivotRequestOf(search, windows), () => setTable({ search, windows, selected: {} }));
  }

  const select = ({ outboundDate, inboundDate }: Partial<DatePair>) =>
    setTable(current => ({ ...current, selected: { outboundDate, inboundDate } }));

  return { ...table, restart, shift, select };
}
