// What can be derived from the stored path alone. The selectors of the booking build on these.
import {
  hasStep,
  isDetailsStep,
  journeyRulesOf,
  type PathStepKey,
} from '../../../booking/afterSale/path/steps';
import { byDirection, DIRECTIONS } from '../../../booking/directions';
import { createSelector } from '../../selectors';
import type { RootState } from '../../state';
import { navigationSlice } from './state';

export const currentTunnelSelector = (state: RootState) => navigationSlice(state).tunnel;
export const pathSelector = createSelector(navigationSlice, ({ path }) => [...path]);

const detailsStepSelector = (state: RootState) => navigationSlice(state).path.find(isDetailsStep);
const rulesSelector = createSelector(detailsStepSelector, step => step?.payload ?? {});

export const exchangeableDirectionsSelector = createSelector(rulesSelector, rules =>
  byDirection(direction => journeyRulesOf(rules, direction).isExchanged),
);

export function isExchangeTunnelSelector(state: RootState) {
  const { outbound, inbound } = exchangeableDirectionsSelector(state);
  return outbound || inbound;
}

export function isOutboundAndInboundExchangeTunnelSelector(state: RootState) {
  const { outbound, inbound } = exchangeableDirectionsSelector(state);
  return outbound && inbound;
}

/** The journeys that are exchanged or get options. */
export const directionSelector = createSelector(rulesSelector, rules => {
  const changed = DIRECTIONS.filter(direction => {
    const { isExchanged, isModified } = journeyRulesOf(rules, direction);
    return isExchanged || isModified;
  });
  return changed.length > 1 ? 'both' : changed[0];
});

export const isChildAddedInNavigationPathSelector = (state: RootState) =>
  !!rulesSelector(state).isChildAdded;

const hasStepSelector = (key: PathStepKey) => (state: RootState) =>
  hasStep(navigationSlice(state).path, key);

export const hasOutboundStepSelector = hasStepSelector('rebook-outbound');
export const hasInboundStepSelector = hasStepSelector('rebook-inbound');
export const hasContactsStepSelector = hasStepSelector('contact');
