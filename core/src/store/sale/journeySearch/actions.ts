import { createAction } from '@reduxjs/toolkit';
import type { DayPrice, Direction, JourneySearchServices } from '../../../api/records';
import { createActionWithCallback } from '../../actions';
import { createSearchResultAction } from '../searchResult';
import type { JourneySearchParams } from './params';

export type BestPrices = Partial<Record<Direction, DayPrice[]>>;

export interface VireloMessage {
  /** The card, as a JSON text. */
  message: string;
  modalImgUrl: string;
  modalContent: string;
  modalTitle: string;
}

export const fetchJourneys = createActionWithCallback()(
  'journeySearch/fetch',
  ({ params, saveInHistory }: { params: JourneySearchParams; saveInHistory?: boolean }) => ({
    payload: params,
    meta: { saveInHistory },
  }),
);
export const fetchedJourneys = createSearchResultAction<
  JourneySearchParams,
  { services: Partial<JourneySearchServices>; bestPrices: BestPrices }
>('journeySearch/fetched');

export const fetchedVireloMessage = createAction(
  'journeySearch/fetchedVireloMessage',
  (data: VireloMessage | undefined, direction: Direction) => ({ payload: { data, direction } }),
);

export const setJourneyParams = createAction(
  'journeySearch/setParams',
  (params: JourneySearchParams, military?: boolean) => ({ payload: { params, military } }),
);

export const bookOneWayTicket = createAction('journeySearch/bookOneWayTicket');
