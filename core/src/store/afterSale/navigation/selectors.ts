import { sanitizePath } from '../../../booking/afterSale/path/sanitizePath';
import type { PathStep, PathStepKey } from '../../../booking/afterSale/path/steps';
import {
  checkpointBefore,
  confirmsAssistance,
  stepAfter,
  stepAfterSeatMaps,
} from '../../../booking/afterSale/path/walkPath';
import { createSelector, selectorFactory } from '../../selectors';
import {
  bookingIsCRCPendingSelector,
  bookingIsPaymentPendingSelector,
  common,
} from '../booking/selectors/record';
import {
  directionsToRebookSelector,
  directionsToUpgradeSelector,
  segmentToStayOnSelector,
} from '../journeySearch/state';
import { journeyFactsSelector } from './journeyFacts';
import { navigationSlice } from './state';

export * from './ruleSelectors';

const lastRequestSelector = createSelector(
  directionsToRebookSelector,
  directionsToUpgradeSelector,
  segmentToStayOnSelector,
  (directionsToRebook, directionsToUpgrade, segmentToStayOn) => ({
    directionsToRebook,
    directionsToUpgrade,
    segmentToStayOn,
  }),
);

const duesSelector = createSelector(
  common.bookingPaymentRequiredSelector,
  bookingIsCRCPendingSelector,
  bookingIsPaymentPendingSelector,
  (isPaymentRequired, isCRCPending, isPaymentPending) => ({
    isPaymentRequired,
    isCRCPending,
    isPaymentPending,
  }),
);

export const sanitizedPathSelector = createSelector(
  navigationSlice,
  lastRequestSelector,
  journeyFactsSelector,
  duesSelector,
  sanitizePath,
);

const forKey = <Value>(read: (path: PathStep[], key: PathStepKey) => Value) =>
  selectorFactory((key: PathStepKey) =>
    createSelector(sanitizedPathSelector, path => read(path, key)),
  );

export const nextStepSelector = forKey(stepAfter);
export const lastCheckpointSelector = forKey(checkpointBefore);
export const didConfirmAssistanceSelector = forKey(confirmsAssistance);

export const nextStepAfterSkippedSeatMapSelector = createSelector(
  sanitizedPathSelector,
  stepAfterSeatMaps,
);
