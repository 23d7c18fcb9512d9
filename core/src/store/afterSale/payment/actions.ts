import { createAction } from '@reduxjs/toolkit';

export const paymentReset = createAction('afterSale/payment/reset');
