import { parseOption } from '../../../booking/offeredOptions';
import { createSelector } from '../../selectors';
import { offerSelectorsOf } from '../../common/offeredOptions';
import { optionsSlice } from './slices';

export const {
  offerSelector,
  byDirectionSelector,
  optionsStatusSelector,
  productsSelector,
  optionsSelector,
  allOptionsSelector,
  segmentsSeatmapsAvailableSelector,
} = offerSelectorsOf(optionsSlice, parseOption);

export const seatmapAvailableSelector = createSelector(
  offerSelector('outbound'),
  offerSelector('inbound'),
  (outbound, inbound) => ({
    outbound: outbound?.seatmapAvailable,
    inbound: inbound?.seatmapAvailable,
  }),
);
