import { createAction } from '@reduxjs/toolkit';
import type { Direction, Option } from '../../../api/records';
import { createResultAction } from '../../actions';

export type InitialBookingOptions = Partial<Record<Direction, Option[]>>;

export const initializeBookingOptions = createResultAction<InitialBookingOptions | undefined>(
  'afterSale/intial-booking-options/intialize',
);
export const resetBookingOptions = createAction('afterSale/intial-booking-options/reset');
