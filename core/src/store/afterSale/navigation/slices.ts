import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const navigationSlice = (state: RootState) => afterSaleSelector(state).navigation;
