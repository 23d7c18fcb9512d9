import { createAction } from '@reduxjs/toolkit';

/** Forgets the sale, and tells the back end nothing. */
export const resetSale = createAction('sale/reset');

/** Frees the seats that the back end holds, then forgets the sale. */
export const cancelSale = createAction('sale/cancel');
export const cancelledSale = createAction('sale/cancelled');
