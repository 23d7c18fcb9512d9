import { createAction } from '@reduxjs/toolkit';
import { causeOfText, causeWithoutToken } from '#core/api/response';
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

/** Why a request failed, for who knows it only from a slice. */
export const causeSelectorOf =
  (errorSelector: (state: RootState) => unknown) => (state: RootState) => {
    const failure = errorSelector(state);
    // It was never sent, for want of the public token.
    return failure === 'CANCEL_ERROR'
      ? causeWithoutToken(causeOfText(state.APIAuth.error))
      : causeOfText(failure);
  };

export const Errors = {
  causeOfText,
  causeSelectorOf,
  actions: { reset },
  selectors: errorSelectorsOf(errorsSelector),
};
