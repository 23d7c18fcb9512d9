import { createAction } from '@reduxjs/toolkit';
import type { LostTicket } from '../../../api/operations/afterSale';
import type { BookingLogin } from '../../../api/operations/tokens';
import type { Token, TokenPair } from '../../../api/records';
import { asPayload, createActionWithCallback } from '../../actions';

export type { BookingLogin, LostTicket };

export const loginByBookingNumberAndEmail = createActionWithCallback()(
  'afterSale/auth/loginByBookingNumberAndEmail',
  asPayload<BookingLogin>,
);
export const loginByDeeplink = createActionWithCallback()(
  'afterSale/auth/loginByDeeplink',
  asPayload<{ encryptedData: string }>,
);
export const loginByBookingNumberAndCrm = createActionWithCallback()(
  'afterSale/auth/loginByBookingNumberAndCrm',
  (bookingNumber: string) => ({ payload: { bookingNumber } }),
);
export const refresh = createAction('afterSale/auth/refresh', (token?: Token) => ({
  payload: { token },
}));
export const logout = createAction('afterSale/auth/logout');

export const dataReceived = createAction(
  'afterSale/auth/dataReceived',
  (pair?: TokenPair, error?: string, errorCode?: number, frontMessage?: string) => ({
    payload: error ?? pair,
    error: { error: error !== undefined, errorCode, frontMessage },
  }),
);

export const resendTicket = createActionWithCallback()(
  'afterSale/auth/resendTicket',
  asPayload<LostTicket>,
);
