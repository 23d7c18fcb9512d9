import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const optionsSlice = (state: RootState) => afterSaleSelector(state).options;
