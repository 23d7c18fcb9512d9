import { createReducer } from '@reduxjs/toolkit';
import type { Direction } from '../../api/records';
import type { SelectedOption } from '../../booking/bookedOptions';
import { loginByBookingNumberAndEmail } from '../afterSale/auth/actions';
import { fetchedJourneys } from '../sale/journeySearch/actions';
import type { JourneySearchParams } from '../sale/journeySearch/params';
import { loggedOut, login } from '../user/auth/actions';
import * as actions from './actions';

export type SavedJourneySearch = Omit<
  JourneySearchParams,
  'nbBabies' | 'target' | 'bestPricesDaysAmplitude'
>;

export interface SavedInputsState {
  journeySearch?: SavedJourneySearch;
  userAuth?: { email?: string };
  afterSaleLogin?: { email?: string };
  isFromInviteToConnect?: boolean;
  contact?: { customer: actions.SavedCustomer };
  sale: { options: Partial<Record<Direction, { selection: SelectedOption[] }>> };
}

export const INITIAL_STATE: SavedInputsState = { sale: { options: {} } };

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
  builder.addCase(loggedOut, ({ journeySearch }) => {
    if (journeySearch?.email) journeySearch.email = undefined;
  });
  builder.addCase(loginByBookingNumberAndEmail, (state, { payload: { email } }) => {
    state.afterSaleLogin = { email };
  });
  builder.addCase(actions.setInviteToConnect, (state, { payload }) => {
    state.isFromInviteToConnect = payload;
  });
  builder.addCase(actions.updateSavedCustomer, (state, { payload }) => {
    state.contact = { customer: payload };
  });
  builder.addCase(actions.updateSavedSaleOptions, ({ sale }, { payload }) => {
    sale.options[payload.direction] = { selection: payload.options };
  });
  builder.addCase(actions.resetSaleSavedInputs, state => ({ ...state, sale: INITIAL_STATE.sale }));
  builder.addCase(actions.reset, () => INITIAL_STATE);
});
