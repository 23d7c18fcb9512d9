import type { RootState } from '../../state';

export const paymentSlice = (state: RootState) => state.sale.payment;
