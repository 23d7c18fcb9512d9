import { createAction } from '@reduxjs/toolkit';
import { createSelector } from './selectors';
import type { RootState } from './state';

export const reset = createAction('errors/reset');

const WATCHED_SLICES = [
  'APIAuth',
  'checkVersion',
  'disabilityTypes',
  'discountCardTypes',
  'displayValues',
  'familyCardInfo',
  'passengerTypes',
  'servicePackages',
  'staticContent',
  'stations',
  'stationsNotServed',
  'checkCard',
  'checkMail',
  'varnConnect',
] as const;

const errorsSelector = createSelector(
  WATCHED_SLICES.map(key => (state: RootState) => state[key].error),
  (...errors) => Object.fromEntries(WATCHED_SLICES.map((key, index) => [key, errors[index]])),
);

const hasServerErrorSelector = createSelector(errorsSelector, errors =>
  Object.values(errors).includes('SERVER_ERROR'),
);

const hasHandledErrorSelector = hasServerErrorSelector;

export const Errors = {
  actions: { reset },
  selectors: { errorsSelector, hasServerErrorSelector, hasHandledErrorSelector },
};
