import { addedOptions, withTotal } from '../../../booking/bookedOptions';
import { byDirection } from '../../../booking/directions';
import { createSelector } from '../../selectors';
import { common } from '../booking/selectors/record';
import { initialBookingOptionsSlice } from './slices';

export const initialBookingOptionsSelector = initialBookingOptionsSlice;

/** Since the page of the booking last showed it. */
export const addedBookingOptionsSelector = createSelector(
  common.bookingOptionsSelector,
  initialBookingOptionsSlice,
  (current, initial) =>
    withTotal(byDirection(direction => addedOptions(current[direction], initial[direction]))),
);
