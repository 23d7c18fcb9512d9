import { getDisplayActions } from '#core/booking/afterSale/displayActions';
import { getBookingRules } from '#core/booking/afterSale/rules';
import { getSellerRegistrationStatus } from '#core/booking/afterSale/sellerStatus';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { optionChangeSeatAvailableSelector } from '../../options/state';
import { bookingSelector, reader } from './record';

export const bookingRulesSelector = createSelector(bookingSelector, getBookingRules);

export const displayActionsSelector = createSelector(
  bookingSelector,
  bookingRulesSelector,
  optionChangeSeatAvailableSelector,
  getDisplayActions,
);

export function bookingCanBeCancelledSelector(state: RootState) {
  const booking = bookingSelector(state);
  return booking?.canCancelOutound || booking?.canCancelInbound;
}

export const bookingCanUpgradeSelector = reader.forDirection(travel => travel?.canUpgrade);

export const isBlockedTooManyItemsSelector = (state: RootState) =>
  !!bookingSelector(state)?.isBlockedTooManyItems;

export const isBookingOpendaySelector = reader.bookingField('isOpenday');
export const messageExchangeButtonSelector = reader.bookingField('messageExchangeButton');

export const messageTicketConditionsSelector = (state: RootState) =>
  isBookingOpendaySelector(state) ? undefined : bookingSelector(state)?.messageTicketConditions;

export const bookingVedereviroSelector = reader.forBothDirections(travel => travel?.vedereviro);

export const sellerRegistrationStatusSelector = createSelector(
  bookingSelector,
  getSellerRegistrationStatus,
);
