import { addedOptions, withTotal } from '../../../booking/bookedOptions';
import { byDirection } from '../../../booking/directions';
import { createSelector } from '../../selectors';
import { common } from '../booking/selectors/record';
import { initialBookingOptionsSlice } from './slices';

export const initialBookingOptionsSelector = initialBookingOptionsSlice;

/** The options added since the booking page was last shown. */
export const addedBookingOptionsSelector = createSelector(
  common.bookingOptionsSelector,
  initialBookingOptionsSlice,
  (current, initial) =>
    withTotal(byDirection(direction => addedOptions(current[direction], initial[direction]))),
);
