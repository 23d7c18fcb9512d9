import type { Direction } from '#core/api/records';
import { getCancelOverrides, getStayOverrides } from '#core/booking/afterSale/overrides';
import { byDirection } from '#core/booking/directions';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsSelector } from '#core/store/stations/selectors';
import { bookingSelector, reader } from './record';

export const cancelOverridesSelector = createSelector(bookingSelector, booking => ({
  ...byDirection(direction => getCancelOverrides(booking?.[direction])),
  booking: booking?.cancelOverride,
}));

export const cancelOverridesByDirectionSelector = reader.forDirection(getCancelOverrides);

export const rebookOverridesSelector = reader.forBothDirections(travel => travel?.rebookOverrides);

export const rebookOverridesByDirectionSelector = reader.forDirection(
  travel => travel?.rebookOverrides,
);

export const maintainPriceByDirectionSelector = reader.forDirection(travel =>
  travel?.rebookOverrides?.map(({ maintainPrice }) => maintainPrice),
);

export const hasRebookOverrideInfosByDirection = reader.forDirection(
  travel => !!travel?.rebookOverrides?.length,
);

export const stayOverrideSelector = createSelector(
  bookingSelector,
  stationsSelector,
  (booking, stations) => byDirection(direction => getStayOverrides(booking?.[direction], stations)),
);

export const stayOverrideByDirectionSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => stayOverrideSelector(state)[direction],
);
