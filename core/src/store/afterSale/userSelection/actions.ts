import { createAction } from '@reduxjs/toolkit';
import type { Direction, Package, Service } from '../../../api/records';

export const selectService = createAction(
  'afterSale/userSelection/selectService',
  (direction: Direction, service?: Service) => ({ payload: { direction, service } }),
);

/** Books nothing: `rebookBooking` does. */
export const selectPackage = createAction(
  'afterSale/userSelection/selectPackage',
  (direction: Direction, selectedPackage?: Package) => ({
    payload: { direction, selectedPackage },
  }),
);
