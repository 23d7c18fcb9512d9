import { createAction } from '@reduxjs/toolkit';
import type { Direction } from '../../../api/records';
import type { ExchangeSearchParams } from '../../../booking/afterSale/exchangeSearch';
import { asPayload, createActionWithCallback } from '../../actions';
import type { FoundJourneys, VireloMessage } from '../../common/journeySearch/results';
import { createSearchResultAction } from '../../common/searchResult';

export interface ExchangeSearch {
  parameters: ExchangeSearchParams;
  direction: Direction;
}

export interface BookedJourneySearch {
  direction: Direction;
  /** What differs from the booked journey: other days, other stations. */
  extraParams?: Partial<ExchangeSearchParams>;
}

export const fetchJourneys = createAction(
  'afterSale/journeySearch/fetch',
  (parameters: ExchangeSearchParams, direction: Direction) => ({
    payload: { parameters, direction },
  }),
);
export const fetchBookingJourneys = createActionWithCallback()(
  'afterSale/journeySearch/fetchWithBooking',
  asPayload<BookedJourneySearch>,
);
export const fetchedJourneys = createSearchResultAction<
  ExchangeSearchParams | undefined,
  FoundJourneys
>('afterSale/journeySearch/fetched');

export const fetchedVireloMessage = createAction(
  'afterSale/journeySearch/fetchedVireloMessage',
  (data: VireloMessage | undefined, direction: Direction) => ({ payload: { data, direction } }),
);
