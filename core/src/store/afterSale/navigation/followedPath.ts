import type { Direction } from '#core/api/records';
import { sanitizePath } from '#core/booking/afterSale/path/sanitizePath';
import type { JourneyFacts, PathStep, PathStepKey } from '#core/booking/afterSale/path/steps';
import {
  checkpointBefore,
  confirmsAssistance,
  stepAfter,
  stepAfterSeatMaps,
} from '#core/booking/afterSale/path/walkPath';
import { createSelector, selectorFactory } from '#core/store/selectors';
import {
  bookingIsCRCPendingSelector,
  bookingIsPaymentPendingSelector,
  common,
  reader,
} from '../booking/selectors/record';
import {
  directionsToRebookSelector,
  directionsToUpgradeSelector,
  segmentToStayOnSelector,
} from '../journeySearch/state';
import { productsSelector } from '../options/state';
import { bookingJourneyContainsSeatMapOptionSelector, canChangeSeatsSelector } from '../seatMap';
import { navigationSlice } from './state';

const factsSelector = (direction: Direction) =>
  createSelector(
    reader.travelSelector(direction),
    canChangeSeatsSelector(direction),
    bookingJourneyContainsSeatMapOptionSelector(direction),
    common.bookingHasZentaPlusPackageSelector,
    productsSelector(direction),
    (travel, seatMaps, holdsSeatOption, hasPlus, products): JourneyFacts => ({
      seatMaps,
      canChangeSeat: !!travel?.canChangeSeat,
      holdsSeatOption,
      hasPlusPackage: hasPlus[direction],
      hasOptionsOnOffer: products.length > 0,
    }),
  );

export const journeyFactsSelector = createSelector(
  factsSelector('outbound'),
  factsSelector('inbound'),
  (outbound, inbound) => ({ outbound, inbound }),
);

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

const nextStepSelector = forKey(stepAfter);
const lastCheckpointSelector = forKey(checkpointBefore);
const didConfirmAssistanceSelector = forKey(confirmsAssistance);

const nextStepAfterSkippedSeatMapSelector = createSelector(
  sanitizedPathSelector,
  stepAfterSeatMaps,
);

export const followedPath = {
  selectors: {
    sanitizedPathSelector,
    nextStepSelector,
    lastCheckpointSelector,
    didConfirmAssistanceSelector,
    nextStepAfterSkippedSeatMapSelector,
  },
};
