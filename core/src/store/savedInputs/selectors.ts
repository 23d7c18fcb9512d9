import type { Direction } from '../../api/records';
import { formatISOToBirthdate } from '../../utils/time/date';
import { createSelector, selectorFactory } from '../selectors';
import type { RootState } from '../state';
import { savedInputsSlice } from './slices';

export const journeySearchSelector = (state: RootState) => savedInputsSlice(state).journeySearch;

export const userEmailSelector = (state: RootState) => savedInputsSlice(state).userAuth?.email;

export const afterSaleEmailSelector = (state: RootState) =>
  savedInputsSlice(state).afterSaleLogin?.email;

export const inviteToConnectSelector = (state: RootState) =>
  !!savedInputsSlice(state).isFromInviteToConnect;

export const saleOptionsSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    savedInputsSlice(state).sale.options[direction]?.selection,
);

/** With the birth date as the contact form shows it. */
export const customerSelector = createSelector(
  (state: RootState) => savedInputsSlice(state).contact?.customer,
  customer =>
    customer && { ...customer, birthdate: formatISOToBirthdate(customer.birthdate) ?? '' },
);
