import type { RootState } from '../../state';

export const optionsSlice = (state: RootState) => state.sale.options;
