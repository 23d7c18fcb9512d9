import type { Direction } from '../../../api/records';
import type { JourneyFacts } from '../../../booking/afterSale/path/steps';
import { createSelector } from '../../selectors';
import { common, reader } from '../booking/selectors/record';
import { productsSelector } from '../options/state';
import { bookingJourneyContainsSeatMapOptionSelector, canChangeSeatsSelector } from '../seatMap';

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
