import { createAction } from '@reduxjs/toolkit';

/** Clears the sale without calling the back end. */
export const resetSale = createAction('sale/reset');

/** Releases the seats that the back end holds, then clears the sale. */
export const cancelSale = createAction('sale/cancel');
export const cancelledSale = createAction('sale/cancelled');
