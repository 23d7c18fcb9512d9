import { createReducer } from '@reduxjs/toolkit';
import type { Direction, ProductSearchResponse } from '../../../api/records';
import { withoutDirection } from '../../common/offeredOptions';
import { settled, type RequestState } from '../../request';
import { confirmedBooking, revertedAfterSale } from '../booking/actions';
import { resetNavigation } from '../navigation/state';
import { fetchedOptions, fetchOptions, setSelectedOptions, type OptionsSelection } from './actions';

type JourneyOptions = RequestState<ProductSearchResponse> & OptionsSelection;

export const INITIAL_STATE: Record<Direction, JourneyOptions> = { outbound: {}, inbound: {} };

const withSelection = ({ status, error, data }: JourneyOptions, selection?: OptionsSelection) => ({
  status,
  error,
  data,
  ...selection,
});

export const optionsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchOptions, (state, { payload: { direction } }) => {
    state[direction].status = 'loading';
  });
  builder.addCase(fetchedOptions, (state, result) => {
    const { direction } = result.payload;
    state[direction] = settled(state[direction], withoutDirection(result));
  });
  builder.addCase(setSelectedOptions, (state, { payload: { direction, ...selection } }) => {
    state[direction] = withSelection(state[direction], selection);
  });
  builder.addCase(confirmedBooking, (state, { error }) => {
    if (!error) state.outbound = withSelection(state.outbound);
  });
  // A change also ends by a payment or an expiry, and the next one must not send its choices.
  builder.addCase(resetNavigation, state => {
    state.outbound = withSelection(state.outbound);
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
});
