import type { Direction } from '../../../api/records';
import { getServiceInfoSummary } from '../../../booking/serviceInfoSummary';
import { createSelector } from '../../selectors';
import type { RootState } from '../../state';
import { serviceInfoSlice } from './slices';

export const getServiceInfoByDirectionSelector = (direction: Direction) => (state: RootState) =>
  serviceInfoSlice(state)[direction].data;

/** A new selector at each call, since the summary changes with the time of day. */
export const getServiceInfoSummaryByDirectionSelector = (direction: Direction) =>
  createSelector(getServiceInfoByDirectionSelector(direction), getServiceInfoSummary);
