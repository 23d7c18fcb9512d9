import type { RootState } from '../../state';

export const userSelectionSlice = (state: RootState) => state.sale.userSelection;
