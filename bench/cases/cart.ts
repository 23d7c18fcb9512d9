import { Store } from '@zenta/core';
import {
  aBooking,
  aCustomer,
  anOption,
  aParty,
  aProduct,
  aSeat,
  aStation,
  aTravelBy,
  lyon,
  paris,
} from '../../core/src/booking/testing/records';
import { bookingSelectors } from '../../core/src/store/sale/booking/selectors';
import { updatedBooking } from '../../core/src/store/sale/booking/actions';
import { fetchedOptions } from '../../core/src/store/sale/options/actions';
import { stateAfter } from '../../core/src/store/sale/testing/states';
import { fetchedStations } from '../../core/src/store/stations/actions';
import { rootReducer } from '../../core/src/store/rootReducer';
import type { RootState } from '../../core/src/store/state';
import { inTurn, type Case } from '../measure';

const { selectors } = Store.Sale;
const DIRECTIONS = ['outbound', 'inbound'] as const;
const OPTION_NAMES = ['flex', 'luggage', 'pram', 'bike'];

const passengers = aParty(
  ...Array.from({ length: 9 }, (_, index) => ({
    type: index < 6 ? ('A' as const) : ('C' as const),
    birthDate: `${index < 6 ? 1980 : 2020}-03-1${index}`,
    discountCards: index === 0 ? [{ code: 'C01', serialNumber: '2061234567' }] : [],
  })),
);
const options = OPTION_NAMES.map(optionName => anOption({ optionName }));
const seatMapPassengers = passengers.map(({ id }) =>
  aSeat({ passengerId: id, name: 'Solo', seatTypeCode: 'FR_SOLO', seatmapPrice: 8 }),
);

/** Two trains, with a chosen seat for everybody on each. */
const travel = { ...aTravelBy({ seatMapPassengers, options }, { seatMapPassengers }), options };
const booking = aBooking({ customer: aCustomer(), passengers, outbound: travel, inbound: travel });

// Those of the booking come last, where a search by code takes longest.
const stations = [
  ...Array.from({ length: 60 }, (_, index) => aStation({ UICStationCode: `${index}` })),
  paris,
  lyon,
];
const offer = {
  options: OPTION_NAMES.map(optionName => aProduct({ optionName })),
  seatmapAvailable: true,
  seatmapsAvailable: Object.fromEntries(
    travel.segments.map(train => [train.serviceIdentifier, true]),
  ),
};

const {
  bookingHasHighSpeedTrainSelector,
  bookingServiceProductFamilyIdSelector,
  bookingServiceSegmentIsZentaSlowSelector,
  cartInfosSelector,
  ...withoutArguments
} = bookingSelectors;

const viewModels: ((state: RootState) => unknown)[] = [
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

const copy = () => JSON.parse(JSON.stringify(booking));

const measure: Case = async () => {
  const before = stateAfter(
    fetchedStations(stations),
    ...DIRECTIONS.map(direction => fetchedOptions(direction, offer)),
  );
  // Each change brings a whole new record, and a selector remembers only the last.
  const states = [copy(), copy()].map(record => rootReducer(before, updatedBooking(record)));

  function readAfterChange() {
    const [state] = states.reverse();
    return viewModels.map(select => select(state!));
  }

  return [
    {
      name: `all ${viewModels.length} view models of a return booking for nine, after a change`,
      against: 'copying the booking',
      aim: 10,
      ...(await inTurn({ ours: readAfterChange, plain: copy }, 1001)),
    },
  ];
};

export default measure;
