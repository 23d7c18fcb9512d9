import { createAction } from '@reduxjs/toolkit';
import { createResultAction } from '../actions';

export const fetchStationsNotServed = createAction('stationsNotServed/fetch', () => ({
  payload: {},
}));
export const fetchedStationsNotServed = createResultAction<{ name: string }[]>(
  'stationsNotServed/fetched',
);
