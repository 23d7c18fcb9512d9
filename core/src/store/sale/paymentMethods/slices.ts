import type { RootState } from '../../state';

export const paymentMethodsSlice = (state: RootState) => state.sale.paymentMethods;
