import type { Direction } from '#core/api/records';
import { getDisplayActions } from '#core/booking/afterSale/displayActions';
import { getCancelOverrides, getStayOverrides } from '#core/booking/afterSale/overrides';
import { getBookingRules } from '#core/booking/afterSale/rules';
import { getSellerRegistrationStatus } from '#core/booking/afterSale/sellerStatus';
import { byDirection } from '#core/booking/directions';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsSelector } from '#core/store/stations/selectors';
import { getTodayFormatted } from '#core/utils/time/date';
import { optionChangeSeatAvailableSelector } from '../../options/state';
import { bookingSelector, reader } from './record';

/** They change with the day, since a trip may be over. */
const bookingRulesSelector = createSelector(bookingSelector, getTodayFormatted, booking =>
  getBookingRules(booking),
);

const displayActionsSelector = createSelector(
  bookingSelector,
  bookingRulesSelector,
  optionChangeSeatAvailableSelector,
  getDisplayActions,
);

function bookingCanBeCancelledSelector(state: RootState) {
  const booking = bookingSelector(state);
  return booking?.canCancelOutound || booking?.canCancelInbound;
}

const bookingCanUpgradeSelector = reader.forDirection(travel => travel?.canUpgrade);

const isBookingOpendaySelector = reader.bookingField('isOpenday');
const messageExchangeButtonSelector = reader.bookingField('messageExchangeButton');

const bookingVedereviroSelector = reader.forBothDirections(travel => travel?.vedereviro);

const sellerRegistrationStatusSelector = createSelector(
  bookingSelector,
  getSellerRegistrationStatus,
);

const cancelOverridesSelector = createSelector(bookingSelector, booking => ({
  ...byDirection(direction => getCancelOverrides(booking?.[direction])),
  booking: booking?.cancelOverride,
}));

const cancelOverridesByDirectionSelector = reader.forDirection(getCancelOverrides);

const rebookOverridesSelector = reader.forBothDirections(travel => travel?.rebookOverrides);

const rebookOverridesByDirectionSelector = reader.forDirection(travel => travel?.rebookOverrides);

const maintainPriceByDirectionSelector = reader.forDirection(travel =>
  travel?.rebookOverrides?.map(({ maintainPrice }) => maintainPrice),
);

const hasRebookOverrideInfosByDirection = reader.forDirection(
  travel => !!travel?.rebookOverrides?.length,
);

const stayOverrideSelector = createSelector(
  bookingSelector,
  stationsSelector,
  (booking, stations) => byDirection(direction => getStayOverrides(booking?.[direction], stations)),
);

const stayOverrideByDirectionSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => stayOverrideSelector(state)[direction],
);

export const rulesSelectors = {
  bookingRulesSelector,
  displayActionsSelector,
  bookingCanBeCancelledSelector,
  bookingCanUpgradeSelector,
  isBlockedTooManyItemsSelector: (state: RootState) =>
    !!bookingSelector(state)?.isBlockedTooManyItems,
  isBookingOpendaySelector,
  messageExchangeButtonSelector,
  messageTicketConditionsSelector: (state: RootState) =>
    isBookingOpendaySelector(state) ? undefined : bookingSelector(state)?.messageTicketConditions,
  bookingVedereviroSelector,
  sellerRegistrationStatusSelector,
  cancelOverridesSelector,
  cancelOverridesByDirectionSelector,
  rebookOverridesSelector,
  rebookOverridesByDirectionSelector,
  maintainPriceByDirectionSelector,
  hasRebookOverrideInfosByDirection,
  stayOverrideSelector,
  stayOverrideByDirectionSelector,
};
