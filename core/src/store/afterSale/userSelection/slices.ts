import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const userSelectionSlice = (state: RootState) => afterSaleSelector(state).userSelection;
