import { createAction, createReducer } from '@reduxjs/toolkit';
import { UNTOUCHED } from '#core/booking/afterSale/path/fixedPaths';
import {
  hasStep,
  isDetailsStep,
  journeyRulesOf,
  type PathStep,
  type PathStepKey,
  type TicketPathRules,
  type TunnelName,
} from '#core/booking/afterSale/path/steps';
import { byDirection, DIRECTIONS } from '#core/booking/directions';
import { createActionWithCallback } from '#core/store/actions';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';

/** Its callback gets the path as it is stored, not the one that screens then follow. */
const createPathRequest = createActionWithCallback<PathStep[]>();

/** The rules add up with those of earlier requests, until the navigation is reset. */
export const applyTicketPath = createPathRequest(
  'afterSale/navigation/applyTicketPath',
  (rules: TicketPathRules) => ({ payload: { rules } }),
);
export const applyInitialPath = createPathRequest('afterSale/navigation/applyInitialPath');
export const applyPendingPaymentPath = createPathRequest(
  'afterSale/navigation/applyPendingPaymentPath',
);
export const applyRcPaymentPath = createPathRequest('afterSale/navigation/applyRcPaymentPath');

export const appliedPath = createAction(
  'afterSale/navigation/appliedPath',
  (path: PathStep[], tunnel: TunnelName) => ({ payload: { path, tunnel } }),
);

export const resetNavigation = createAction('afterSale/navigation/reset');

/** Changes nothing: the seat maps of the path follow from the booking. */
export const removeSeatMapFromPath = createAction('afterSale/navigation/removeSeatMapFromPath');

export const navigationReducer = createReducer(UNTOUCHED, builder => {
  builder.addCase(appliedPath, (_, { payload }) => payload);
  builder.addCase(resetNavigation, () => UNTOUCHED);
});

export const navigationSlice = (state: RootState) => state.afterSale.navigation;
const pathSelector = createSelector(navigationSlice, ({ path }) => [...path]);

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
const directionSelector = createSelector(rulesSelector, rules => {
  const changed = DIRECTIONS.filter(direction => {
    const { isExchanged, isModified } = journeyRulesOf(rules, direction);
    return isExchanged || isModified;
  });
  return changed.length > 1 ? 'both' : changed[0];
});

const hasStepSelector = (key: PathStepKey) => (state: RootState) =>
  hasStep(navigationSlice(state).path, key);

const hasOutboundStepSelector = hasStepSelector('rebook-outbound');
const hasInboundStepSelector = hasStepSelector('rebook-inbound');
const hasContactsStepSelector = hasStepSelector('contact');

export const navigation = {
  actions: {
    applyTicketPath,
    applyInitialPath,
    applyPendingPaymentPath,
    applyRcPaymentPath,
    appliedPath,
    resetNavigation,
    removeSeatMapFromPath,
  },
  selectors: {
    currentTunnelSelector: (state: RootState) => navigationSlice(state).tunnel,
    pathSelector,
    exchangeableDirectionsSelector,
    isExchangeTunnelSelector,
    isOutboundAndInboundExchangeTunnelSelector,
    directionSelector,
    isChildAddedInNavigationPathSelector: (state: RootState) => !!rulesSelector(state).isChildAdded,
    hasOutboundStepSelector,
    hasInboundStepSelector,
    hasContactsStepSelector,
  },
};
