import type { RootState } from '../../state';

const sellerSlice = (state: RootState) => state.afterSale.vedereviro;

export const vedereviroErrorMessageSelector = (state: RootState) => sellerSlice(state).error;
export const vedereviroSellerSignUp = (state: RootState) => sellerSlice(state).data.sellerSignUp;

export const vedereviroIsLoadingSelector = (state: RootState) =>
  sellerSlice(state).status === 'loading';
