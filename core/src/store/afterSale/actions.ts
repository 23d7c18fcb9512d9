import { createAction } from '@reduxjs/toolkit';

export const resetAfterSale = createAction('afterSale/reset');
