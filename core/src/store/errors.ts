import { createAction } from '@reduxjs/toolkit';
import { causeOfText } from '#core/api/response';
import { createSelector } from './selectors';
import type { RootState } from './state';

export const reset = createAction('errors/reset');

/** The sale, the after-sale and the rest of the store name these alike. */
export function errorSelectorsOf<Errors extends object>(
  errorsSelector: (state: RootState) => Errors,
) {
  const hasServerErrorSelector = createSelector(errorsSelector, errors =>
    Object.values(errors).includes('SERVER_ERROR'),
  );
  return {
    errorsSelector,
    hasServerErrorSelector,
    hasHandledErrorSelector: hasServerErrorSelector,
  };
}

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

export const Errors = {
  causeOfText,
  actions: { reset },
  selectors: errorSelectorsOf(errorsSelector),
};
