import { createAction } from '@reduxjs/toolkit';
import type { Direction } from '../../../api/records';
import { createActionWithCallback } from '../../actions';
import type { FoundJourneys, VireloMessage } from '../../common/journeySearch/results';
import { createSearchResultAction } from '../../common/searchResult';
import type { JourneySearchParams } from './params';

export const fetchJourneys = createActionWithCallback()(
  'journeySearch/fetch',
  ({ params, saveInHistory }: { params: JourneySearchParams; saveInHistory?: boolean }) => ({
    payload: params,
    meta: { saveInHistory },
  }),
);
export const fetchedJourneys = createSearchResultAction<JourneySearchParams, FoundJourneys>(
  'journeySearch/fetched',
);

export const fetchedVireloMessage = createAction(
  'journeySearch/fetchedVireloMessage',
  (data: VireloMessage | undefined, direction: Direction) => ({ payload: { data, direction } }),
);

export const setJourneyParams = createAction(
  'journeySearch/setParams',
  (params: JourneySearchParams, military?: boolean) => ({ payload: { params, military } }),
);

export const bookOneWayTicket = createAction('journeySearch/bookOneWayTicket');
