import type { RootState } from '../../state';

export const ticketsSlice = (state: RootState) => state.sale.tickets;
