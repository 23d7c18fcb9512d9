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

/** The days shown and the pair chosen, which start from those of the search. */
export function usePivotTable(search: Search | undefined, getPrices: GetPivotPrices) {
  const [table, setTable] = useState(() => centredOn(search));
  if (table.search !== search) setTable(centredOn(search));

  /** The days move only once their prices have arrived. */
  function shift(direction: APITypes.Direction, move: (day: APITypes.Day) => APITypes.Day) {
    if (!search) return;

    const windows = withWindowMoved(table.windows, direction, move);
    getPrices(pivotRequestOf(search, windows), () => setTable({ search, windows, selected: {} }));
  }

  const select = ({ outboundDate, inboundDate }: Partial<DatePair>) =>
    setTable(current => ({ ...current, selected: { outboundDate, inboundDate } }));

  return { ...table, shift, select };
}
