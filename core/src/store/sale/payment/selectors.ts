import type { RootState } from '../../state';
import { paymentSlice } from './slices';

export const paymentStatusSelector = (state: RootState) => paymentSlice(state).status;
export const paymentErrorSelector = (state: RootState) => paymentSlice(state).error;
export const paymentDataSelector = (state: RootState) => paymentSlice(state).data;
