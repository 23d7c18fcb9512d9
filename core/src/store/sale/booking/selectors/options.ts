import type { Direction } from '../../../../api/records';
import { mergeOptions, OptionIds } from '../../../../booking/bookedOptions';
import { createSelector } from '../../../selectors';
import type { RootState } from '../../../state';
import { forBothDirections } from './record';
import { segmentSelector } from './trains';

/** The options of a whole journey stand on its first train. */
const journeyOptionsSelector = forBothDirections(travel => travel?.segments[0]?.options ?? []);

export const bookingOptionsSelector = createSelector(
  journeyOptionsSelector,
  ({ outbound, inbound }) => ({
    outbound,
    inbound,
    total: mergeOptions([...outbound, ...inbound]),
  }),
);

const requiredOptionsOf = (direction: Direction) =>
  createSelector(segmentSelector(direction, 0), segment => segment?.requiredOptions);

export const saleBookingOutboundRequiredOptionsSelector = requiredOptionsOf('outbound');
export const saleBookingInboundRequiredOptionsSelector = requiredOptionsOf('inbound');

const hasLuggageOn = (direction: Direction) =>
  createSelector(journeyOptionsSelector, options =>
    options[direction].some(
      ({ optionName, quantity }) => optionName === OptionIds.BAG && quantity > 0,
    ),
  );

export const outboundHasLuggageSelector = hasLuggageOn('outbound');
export const inboundHasLuggageSelector = hasLuggageOn('inbound');

export const hasLuggageSelector = (state: RootState) =>
  outboundHasLuggageSelector(state) || inboundHasLuggageSelector(state);
