import type { Direction } from '../../../../api/records';
import { OptionIds } from '../../../../booking/bookedOptions';
import { createSelector } from '../../../selectors';
import type { RootState } from '../../../state';
import { common, reader } from './record';

const requiredOptionsOf = reader.forSegment(segment => segment?.requiredOptions);

export const saleBookingOutboundRequiredOptionsSelector = requiredOptionsOf('outbound', 0);
export const saleBookingInboundRequiredOptionsSelector = requiredOptionsOf('inbound', 0);

const hasLuggageOn = (direction: Direction) =>
  createSelector(common.bookingOptionsSelector, options =>
    options[direction].some(
      ({ optionName, quantity }) => optionName === OptionIds.BAG && quantity > 0,
    ),
  );

export const outboundHasLuggageSelector = hasLuggageOn('outbound');
export const inboundHasLuggageSelector = hasLuggageOn('inbound');

export const hasLuggageSelector = (state: RootState) =>
  outboundHasLuggageSelector(state) || inboundHasLuggageSelector(state);
