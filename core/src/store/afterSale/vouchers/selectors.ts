import type { RootState } from '../../state';

const vouchersSlice = (state: RootState) => state.afterSale.vouchers;

export const vouchersStatusSelector = (state: RootState) => vouchersSlice(state).status;
export const vouchersErrorSelector = (state: RootState) => vouchersSlice(state).error;
export const vouchersDataSelector = (state: RootState) => vouchersSlice(state).data;
