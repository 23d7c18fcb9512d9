import { reset, resetSaleSavedInputs, setInviteToConnect, updateSavedSaleOptions } from './actions';
import {
  afterSaleEmailSelector,
  inviteToConnectSelector,
  journeySearchSelector,
  saleOptionsSelector,
  userEmailSelector,
} from './selectors';

export const SavedInputs = {
  actions: { reset, resetSaleSavedInputs, setInviteToConnect, updateSavedSaleOptions },
  selectors: {
    afterSaleEmailSelector,
    inviteToConnectSelector,
    journeySearchSelector,
    saleOptionsSelector,
    userEmailSelector,
  },
};
