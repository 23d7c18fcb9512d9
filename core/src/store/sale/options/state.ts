import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Direction, ProductSearchResponse } from '#core/api/records';
import type { SelectedOption } from '#core/booking/bookedOptions';
import { parseOption } from '#core/booking/offeredOptions';
import { createActionWithCallback } from '#core/store/actions';
import {
  createOfferResultAction,
  offerSelectorsOf,
  takeOffer,
} from '#core/store/common/offeredOptions';
import type { RequestState } from '#core/store/request';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { cancelledSale } from '../actions';

export const fetchOptions = createAction<Direction>('sale/options/fetch');
export const fetchedOptions = createOfferResultAction('sale/options/fetched');

/** The quantities are changes: they add to what the booking holds. */
export const submitOptions = createActionWithCallback()(
  'sale/options/submit',
  (direction: Direction, options: SelectedOption[]) => ({ payload: { direction, options } }),
);

/**
 * Includes the quantities that the form started from: the same change from other quantities is not
 * a retry.
 */
type OptionChange = SelectedOption & { countedFrom?: number };

export const submitBothDirectionOptions = createActionWithCallback()(
  'sale/options/submitBothDirection',
  (optionsOutbound: OptionChange[], optionsInbound: OptionChange[] | undefined) => ({
    payload: { optionsOutbound, optionsInbound },
  }),
);

type OptionsState = Record<Direction, RequestState<ProductSearchResponse>>;

const INITIAL_STATE: OptionsState = { outbound: {}, inbound: {} };

export const optionsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchOptions, (state, { payload: direction }) => {
    state[direction].status = 'loading';
  });
  builder.addCase(fetchedOptions, takeOffer);
  builder.addCase(cancelledSale, () => INITIAL_STATE);
});

const optionsSlice = (state: RootState) => state.sale.options;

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

export const options = {
  actions: { fetchOptions, submitOptions, submitBothDirectionOptions },
  selectors: {
    allOptionsSelector,
    optionsSelector,
    optionsStatusSelector,
    segmentsSeatmapsAvailableSelector,
    seatmapAvailableSelector,
  },
};
