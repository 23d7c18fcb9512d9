import type { BookingRecord, Direction, Segment, Travel } from '#core/api/records';
import { byDirection, DIRECTIONS } from '#core/booking/directions';
import { getPassengersCard } from '#core/booking/discountCards';
import { getPassengersName } from '#core/booking/passengerInfo';
import { getBookingShareMessage } from '#core/booking/shareMessage';
import { leadingSegmentsOf } from '#core/booking/trains';
import { ttSelector } from '#core/store/locale';
import type { RequestState } from '#core/store/request';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';

export type BookingReader<Failure = unknown> = ReturnType<typeof bookingReaderOf<Failure>>;

/** The base selectors that the sale and the after-sale build on. Not exposed to screens. */
export function bookingReaderOf<Failure>(
  slice: (state: RootState) => RequestState<BookingRecord, Failure>,
) {
  const bookingSelector = (state: RootState) => slice(state).data;

  const bookingField =
    <Name extends keyof BookingRecord>(name: Name) =>
    (state: RootState) =>
      bookingSelector(state)?.[name];

  const travelSelector = (direction: Direction) => (state: RootState) =>
    bookingSelector(state)?.[direction] ?? undefined;

  const segmentSelector = (direction: Direction, segmentIndex: number) => (state: RootState) =>
    bookingSelector(state)?.[direction]?.segments[segmentIndex];

  const fromTrains = <Value>(read: (trains: Segment[]) => Value) =>
    createSelector(bookingSelector, booking =>
      read(DIRECTIONS.flatMap(direction => booking?.[direction]?.segments ?? [])),
    );

  return {
    slice,
    bookingSelector,
    bookingField,
    travelSelector,
    segmentSelector,
    fromTrains,

    /** A selector that reads the same thing of both directions, booked or not. */
    forBothDirections: <Value>(read: (travel?: Travel) => Value) =>
      createSelector(bookingSelector, booking =>
        byDirection(direction => read(booking?.[direction] ?? undefined)),
      ),
    forDirection: <Value>(read: (travel?: Travel) => Value) =>
      selectorFactory((direction: Direction) => createSelector(travelSelector(direction), read)),
    forSegment: <Value>(read: (segment?: Segment) => Value) =>
      selectorFactory((direction: Direction, segmentIndex: number) =>
        createSelector(segmentSelector(direction, segmentIndex), read),
      ),

    leadingSegmentsSelector: createSelector(bookingSelector, booking =>
      [booking?.outbound, booking?.inbound].flatMap(leadingSegmentsOf),
    ),
    bookingAllProductFamilyIds: fromTrains(trains => trains.map(train => train.productFamilyId)),
    contactEmailSelector: (state: RootState) => bookingSelector(state)?.customer?.email,
    passengersNameSelector: createSelector(bookingField('passengers'), getPassengersName),
    passengersCardSelector: createSelector(bookingField('passengers'), getPassengersCard),
    shareMessageSelector: createSelector(bookingSelector, ttSelector, getBookingShareMessage),
  };
}
