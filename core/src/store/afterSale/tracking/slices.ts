import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const trackingSlice = (state: RootState) => afterSaleSelector(state).tracking;
