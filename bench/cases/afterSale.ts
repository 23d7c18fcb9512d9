import { Store } from '@zenta/core';
import { buildPath } from '../../core/src/booking/afterSale/path/buildPath';
import { DIRECTIONS } from '../../core/src/booking/directions';
import { updatedBooking } from '../../core/src/store/afterSale/booking/state';
import { journeyFactsSelector } from '../../core/src/store/afterSale/navigation/followedPath';
import { fetchedOptions } from '../../core/src/store/afterSale/options/state';
import { rootReducer } from '../../core/src/store/rootReducer';
import { stateAfter } from '../../core/src/store/sale/testing/states';
import { fetchedStations } from '../../core/src/store/stations/actions';
import { afterEachChange, booking, offer, stations, type ViewModel } from '../largeBooking';
import type { Case } from '../measure';

const { actions, selectors } = Store.AfterSale;

const travel = { ...booking.outbound, canChangeSeat: true, canUpgrade: true, newPrice: 450 };
const sold = { ...booking, isAftersale: true, canModify: true, outbound: travel, inbound: travel };
const rules = {
  requiresOutboundModification: true,
  requiresInboundModification: true,
  requiresSeatsChange: true,
};

const viewModels: ViewModel[] = [
  selectors.cartRecapSelector,
  selectors.bookingOptionsSelector,
  selectors.addedBookingOptionsSelector,
  selectors.contactFormSelector,
  selectors.bookingConfirmationInfos,
  selectors.bookingRulesSelector,
  selectors.displayActionsSelector,
  selectors.sellerRegistrationStatusSelector,
  selectors.cancelOverridesSelector,
  selectors.rebookOverridesSelector,
  selectors.stayOverrideSelector,
  selectors.bookingParamsSelector,
  selectors.sanitizedPathSelector,
  selectors.nextStepSelector('options-inbound'),
  selectors.nextStepAfterSkippedSeatMapSelector,
  ...DIRECTIONS.flatMap(direction => [
    selectors.cartInfosSelector(direction, { options: [{ id: 'luggage', quantity: 2 }] }),
    ...[0, 1].flatMap(train => [
      selectors.seatMapParametersSelector(direction, train),
      selectors.previousSegmentsSeatRecapSelector(direction, train),
      selectors.nextSegmentsSeatRecapSelector(direction, train),
    ]),
  ]),
];

const measure: Case = async () => {
  const opened = stateAfter(
    fetchedStations(stations),
    updatedBooking(sold),
    ...DIRECTIONS.map(direction => fetchedOptions(direction, offer)),
  );
  const { path, tunnel } = buildPath(rules, [], journeyFactsSelector(opened));
  const changing = rootReducer(opened, actions.appliedPath(path, tunnel));

  return [
    {
      name: `${viewModels.length} view models of cart, path and rules for nine, after a change after the sale`,
      ...(await afterEachChange(viewModels, changing, sold, updatedBooking)),
    },
  ];
};

export default measure;
