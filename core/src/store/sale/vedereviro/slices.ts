import type { RootState } from '../../state';

export const vedereviroSlice = (state: RootState) => state.sale.vedereviro;

export const vedereviroSellerTokenSelector = (state: RootState) =>
  vedereviroSlice(state).data.sellerToken;

export const vedereviroAssignSellersMatchingIdSelector = (state: RootState) =>
  vedereviroSlice(state).data.assignSellers?.journeySearchInput?.vedereviroMatchingId;
