import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Direction } from '#core/api/records';
import type { SelectedOption } from '#core/booking/bookedOptions';
import type { ContactCustomer } from '#core/booking/contactForm';
import { formatISOToBirthdate } from '#core/utils/time/date';
import { loginByBookingNumberAndEmail } from './afterSale/auth/state';
import {
  fetchedJourneys,
  withoutCustomer,
  type JourneySearchParams,
} from './sale/journeySearch/state';
import { createSelector, selectorFactory } from './selectors';
import type { RootState } from './state';
import { logout, login } from './user/auth/state';

/** Its `birthdate` is written "2000-12-31", or is empty. */
type SavedCustomer = Partial<ContactCustomer>;

export const reset = createAction('savedInputs/reset');
export const resetSaleSavedInputs = createAction('savedInputs/resetSale');
export const setInviteToConnect = createAction<boolean>('savedInputs/setInviteToConnect');
export const updateSavedCustomer = createAction<SavedCustomer>('savedInputs/updateSavedCustomer');

export const updateSavedSaleOptions = createAction(
  'savedInputs/updateSavedSaleOptions',
  (direction: Direction, options: SelectedOption[]) => ({ payload: { direction, options } }),
);

export type SavedJourneySearch = Omit<
  JourneySearchParams,
  'nbBabies' | 'target' | 'bestPricesDaysAmplitude'
>;

interface SavedInputsState {
  journeySearch?: SavedJourneySearch;
  userAuth?: { email?: string };
  afterSaleLogin?: { email?: string };
  isFromInviteToConnect?: boolean;
  contact?: { customer: SavedCustomer };
  sale: { options: Partial<Record<Direction, { selection: SelectedOption[] }>> };
}

const INITIAL_STATE: SavedInputsState = { sale: { options: {} } };

export const savedInputsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchedJourneys, (state, { meta: { params } }) => {
    state.journeySearch = {
      origin: params.origin,
      destination: params.destination,
      passengers: params.passengers,
      outboundDate: params.outboundDate,
      inboundDate: params.inboundDate,
      nbAnimal: params.nbAnimal,
      email: params.email,
      isComparePrices: params.isComparePrices,
    };
  });
  builder.addCase(login, (state, { payload: { email } }) => {
    state.userAuth = { email };
  });
  builder.addCase(logout, state => {
    state.journeySearch &&= withoutCustomer(state.journeySearch);
    delete state.contact;
  });
  builder.addCase(loginByBookingNumberAndEmail, (state, { payload: { email } }) => {
    state.afterSaleLogin = { email };
  });
  builder.addCase(setInviteToConnect, (state, { payload }) => {
    state.isFromInviteToConnect = payload;
  });
  builder.addCase(updateSavedCustomer, (state, { payload }) => {
    state.contact = { customer: payload };
  });
  builder.addCase(updateSavedSaleOptions, ({ sale }, { payload }) => {
    sale.options[payload.direction] = { selection: payload.options };
  });
  builder.addCase(resetSaleSavedInputs, state => ({ ...state, sale: INITIAL_STATE.sale }));
  builder.addCase(reset, () => INITIAL_STATE);
});

const savedInputsSlice = (state: RootState) => state.savedInputs;

const saleOptionsSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    savedInputsSlice(state).sale.options[direction]?.selection,
);

/** With the birth date as the contact form shows it. */
export const customerSelector = createSelector(
  (state: RootState) => savedInputsSlice(state).contact?.customer,
  customer =>
    customer && { ...customer, birthdate: formatISOToBirthdate(customer.birthdate) ?? '' },
);

export const SavedInputs = {
  actions: { reset, resetSaleSavedInputs, setInviteToConnect, updateSavedSaleOptions },
  selectors: {
    afterSaleEmailSelector: (state: RootState) => savedInputsSlice(state).afterSaleLogin?.email,
    inviteToConnectSelector: (state: RootState) => !!savedInputsSlice(state).isFromInviteToConnect,
    journeySearchSelector: (state: RootState) => savedInputsSlice(state).journeySearch,
    saleOptionsSelector,
    userEmailSelector: (state: RootState) => savedInputsSlice(state).userAuth?.email,
  },
};
