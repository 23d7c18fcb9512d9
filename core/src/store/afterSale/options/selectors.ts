import type { Direction } from '../../../api/records';
import { byDirection } from '../../../booking/directions';
import { parseAfterSaleOption } from '../../../booking/offeredOptions';
import type { RequestStatus } from '../../request';
import { createSelector, selectorFactory } from '../../selectors';
import { offerSelectorsOf } from '../../common/offeredOptions';
import type { RootState } from '../../state';
import { optionsSlice } from './slices';

export const {
  offerSelector,
  productsSelector,
  optionsSelector,
  allOptionsSelector,
  optionsStatusSelector,
  segmentsSeatmapsAvailableSelector,
} = offerSelectorsOf(optionsSlice, parseAfterSaleOption);

/** Never "success" for a one-way booking, whose inbound is not asked for. */
export function allOptionsStatusSelector(state: RootState): RequestStatus | undefined {
  const statuses = Object.values(optionsSlice(state)).map(({ status }) => status);
  if (statuses.includes('error')) return 'error';
  if (statuses.includes('loading')) return 'loading';
  return statuses.every(status => status === 'success') ? 'success' : undefined;
}

export const upgradeOptionSelector = selectorFactory(
  (direction: Direction, childrenCount?: number) =>
    createSelector(offerSelector(direction), offer =>
      offer?.optionUpgrade ? parseAfterSaleOption(offer.optionUpgrade, childrenCount) : null,
    ),
);

export const zentaPlusUpgradePriceSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => {
    const upgrade = offerSelector(direction)(state)?.optionUpgrade;
    return upgrade ? upgrade.price * upgrade.quantity : undefined;
  },
);

type JourneyOptions = ReturnType<typeof optionsSlice>[Direction];

const forBothDirections = <Value>(read: (options: JourneyOptions) => Value) =>
  createSelector(optionsSlice, options => byDirection(direction => read(options[direction])));

export const optionChangeSeatAvailableSelector = forBothDirections(
  ({ data }) => !!data?.seatmapAvailable,
);
export const selectedOptionsSelector = forBothDirections(options => options.selectedOptions ?? []);
export const upgradeIsSelectedSelector = forBothDirections(options => !!options.upgradeIsSelected);
export const changeSeatIsSelectedSelector = forBothDirections(
  options => !!options.changeSeatIsSelected,
);
