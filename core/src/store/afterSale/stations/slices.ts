import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const stationsSlice = (state: RootState) => afterSaleSelector(state).stations;
