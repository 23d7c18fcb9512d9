// Nine travellers on a return trip with a change of trains each way.
import type { Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '../core/src/api/records';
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
} from '../core/src/booking/testing/records';
import { rootReducer } from '../core/src/store/rootReducer';
import type { RootState } from '../core/src/store/state';
import { inTurn } from './measure';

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
export const booking = aBooking({
  customer: aCustomer(),
  passengers,
  outbound: travel,
  inbound: travel,
});

// Those of the booking come last, where a search by code takes longest.
export const stations = [
  ...Array.from({ length: 60 }, (_, index) => aStation({ UICStationCode: `${index}` })),
  paris,
  lyon,
];
export const offer = {
  options: OPTION_NAMES.map(optionName => aProduct({ optionName })),
  seatmapAvailable: true,
  seatmapsAvailable: Object.fromEntries(
    travel.segments.map(train => [train.serviceIdentifier, true]),
  ),
};

export type ViewModel = (state: RootState) => unknown;

/** Reads the view models after each change of the booking, against copying that booking. */
export async function afterEachChange(
  viewModels: ViewModel[],
  before: RootState,
  record: BookingRecord,
  changed: (record: BookingRecord) => Action,
) {
  const copy = (): BookingRecord => JSON.parse(JSON.stringify(record));
  // Each change creates a new record, and a selector memoises only the last.
  const states = [copy(), copy()].map(each => rootReducer(before, changed(each)));

  function readAfterChange() {
    const [state] = states.reverse();
    return viewModels.map(select => select(state!));
  }

  return {
    against: 'copying the booking',
    aim: 10,
    ...(await inTurn({ ours: readAfterChange, plain: copy }, 1001)),
  };
}
