import { Store } from '@zenta/core';
import { DIRECTIONS } from '../../core/src/booking/directions';
import { bookingSelectors } from '../../core/src/store/sale/booking/selectors';
import { updatedBooking } from '../../core/src/store/sale/booking/state';
import { fetchedOptions } from '../../core/src/store/sale/options/state';
import { stateAfter } from '../../core/src/store/sale/testing/states';
import { fetchedStations } from '../../core/src/store/stations/actions';
import { afterEachChange, booking, offer, stations, type ViewModel } from '../largeBooking';
import type { Case } from '../measure';

const { selectors } = Store.Sale;

const {
  bookingHasHighSpeedTrainSelector,
  bookingServiceProductFamilyIdSelector,
  bookingServiceSegmentIsZentaSlowSelector,
  cartInfosSelector,
  ...withoutArguments
} = bookingSelectors;

const viewModels: ViewModel[] = [
  ...Object.values(withoutArguments),
  selectors.isSeatMapEnabledSelector,
  selectors.isBookingMixedSelector,
  ...DIRECTIONS.flatMap(direction => [
    cartInfosSelector(direction),
    cartInfosSelector(direction, { options: [{ id: 'luggage', quantity: 2 }] }),
    bookingHasHighSpeedTrainSelector(direction),
    selectors.shouldDisplaySeatMapSelector(direction),
    ...[0, 1].flatMap(train => [
      bookingServiceProductFamilyIdSelector(direction, train),
      bookingServiceSegmentIsZentaSlowSelector(direction, train),
      selectors.seatMapParametersSelector(direction, train),
      selectors.previousSegmentsSeatRecapSelector(direction, train),
      selectors.nextSegmentsSeatRecapSelector(direction, train),
    ]),
  ]),
];

const measure: Case = async () => {
  const before = stateAfter(
    fetchedStations(stations),
    ...DIRECTIONS.map(direction => fetchedOptions(direction, offer)),
  );

  return [
    {
      name: `all ${viewModels.length} view models of a return booking for nine, after a change`,
      ...(await afterEachChange(viewModels, before, booking, updatedBooking)),
    },
  ];
};

export default measure;
