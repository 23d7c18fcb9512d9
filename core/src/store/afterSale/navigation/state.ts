import { createAction, createReducer } from '@reduxjs/toolkit';
import { UNTOUCHED } from '../../../booking/afterSale/path/fixedPaths';
import type { PathStep, TicketPathRules, TunnelName } from '../../../booking/afterSale/path/steps';
import { createActionWithCallback } from '../../actions';
import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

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

export const navigationSlice = (state: RootState) => afterSaleSelector(state).navigation;
