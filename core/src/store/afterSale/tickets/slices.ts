import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const ticketsSlice = (state: RootState) => afterSaleSelector(state).tickets;
