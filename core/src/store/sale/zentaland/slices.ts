import type { RootState } from '../../state';

export const zentalandSlice = (state: RootState) => state.sale.zentaland;
