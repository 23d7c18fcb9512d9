import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

const NEITHER = { outbound: false, inbound: false };

export const journeySearchSlice = (state: RootState) => afterSaleSelector(state).journeySearch;

export const directionsToRebookSelector = (state: RootState) =>
  journeySearchSlice(state).directionsToRebook ?? NEITHER;
export const directionsToUpgradeSelector = (state: RootState) =>
  journeySearchSlice(state).directionsToUpgrade ?? NEITHER;
export const segmentToStayOnSelector = (state: RootState) =>
  journeySearchSlice(state).segmentToStayOn;
