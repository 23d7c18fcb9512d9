import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Direction, ProductSearchResponse } from '#core/api/records';
import type { SelectedOption } from '#core/booking/bookedOptions';
import { byDirection } from '#core/booking/directions';
import { parseAfterSaleOption } from '#core/booking/offeredOptions';
import { createActionWithCallback } from '#core/store/actions';
import {
  createOfferResultAction,
  offerSelectorsOf,
  takeOffer,
} from '#core/store/common/offeredOptions';
import type { RequestState, RequestStatus } from '#core/store/request';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { confirmedBooking, revertedAfterSale } from '../booking/state';
import { resetNavigation } from '../navigation/state';

/** What has been chosen for one direction and not sent yet. */
export interface OptionsSelection {
  selectedOptions?: SelectedOption[];
  upgradeIsSelected?: boolean;
  changeSeatIsSelected?: boolean;
}

export const fetchOptions = createActionWithCallback()(
  'afterSale/options/fetch',
  (direction: Direction) => ({ payload: { direction } }),
);
export const fetchedOptions = createOfferResultAction('afterSale/options/fetched');

export const setSelectedOptions = createAction<OptionsSelection & { direction: Direction }>(
  'afterSale/options/setSelectedOptions',
);

type JourneyOptions = RequestState<ProductSearchResponse> & OptionsSelection;

const INITIAL_STATE: Record<Direction, JourneyOptions> = { outbound: {}, inbound: {} };

const withSelection = ({ status, error, data }: JourneyOptions, selection?: OptionsSelection) => ({
  status,
  error,
  data,
  ...selection,
});

export const optionsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchOptions, (state, { payload: { direction } }) => {
    state[direction].status = 'loading';
  });
  builder.addCase(fetchedOptions, takeOffer);
  builder.addCase(setSelectedOptions, (state, { payload: { direction, ...selection } }) => {
    state[direction] = withSelection(state[direction], selection);
  });
  builder.addCase(confirmedBooking, (state, { error }) => {
    if (!error) state.outbound = withSelection(state.outbound);
  });
  // A change also ends by a payment or an expiry, and the next one must not send its choices.
  builder.addCase(resetNavigation, state => {
    state.outbound = withSelection(state.outbound);
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
});

const optionsSlice = (state: RootState) => state.afterSale.options;

export const {
  offerSelector,
  productsSelector,
  optionsSelector,
  allOptionsSelector,
  optionsStatusSelector,
  segmentsSeatmapsAvailableSelector,
} = offerSelectorsOf(optionsSlice, parseAfterSaleOption);

/** Never "success" for a one-way booking, whose inbound is not asked for. */
function allOptionsStatusSelector(state: RootState): RequestStatus | undefined {
  const statuses = Object.values(optionsSlice(state)).map(({ status }) => status);
  if (statuses.includes('error')) return 'error';
  if (statuses.includes('loading')) return 'loading';
  return statuses.every(status => status === 'success') ? 'success' : undefined;
}

const upgradeOptionSelector = selectorFactory((direction: Direction, childrenCount?: number) =>
  createSelector(offerSelector(direction), offer =>
    offer?.optionUpgrade ? parseAfterSaleOption(offer.optionUpgrade, childrenCount) : null,
  ),
);

export const zentaPlusUpgradePriceSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => {
    const upgrade = offerSelector(direction)(state)?.optionUpgrade;
    return upgrade?.price === undefined ? undefined : upgrade.price * upgrade.quantity;
  },
);

const forBothDirections = <Value>(read: (options: JourneyOptions) => Value) =>
  createSelector(optionsSlice, options => byDirection(direction => read(options[direction])));

export const optionChangeSeatAvailableSelector = forBothDirections(
  ({ data }) => !!data?.seatmapAvailable,
);
const selectedOptionsSelector = forBothDirections(options => options.selectedOptions ?? []);
const upgradeIsSelectedSelector = forBothDirections(options => !!options.upgradeIsSelected);
const changeSeatIsSelectedSelector = forBothDirections(options => !!options.changeSeatIsSelected);

export const options = {
  actions: { fetchOptions, setSelectedOptions },
  selectors: {
    allOptionsSelector,
    optionsSelector,
    optionsStatusSelector,
    segmentsSeatmapsAvailableSelector,
    allOptionsStatusSelector,
    upgradeOptionSelector,
    zentaPlusUpgradePriceSelector,
    optionChangeSeatAvailableSelector,
    selectedOptionsSelector,
    upgradeIsSelectedSelector,
    changeSeatIsSelectedSelector,
  },
};
