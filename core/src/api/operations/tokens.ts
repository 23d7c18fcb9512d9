import { path } from '#core/api/address';
import type { APIConfig } from '#core/api/config';
import type { CustomerSession, RefreshedTokens, Token, TokenResponse } from '#core/api/records';
import * as shapes from '#core/api/shapes';
import type { Requests } from './requests';

export type BookingLogin = { bookingNumber: string; email: string };
export type PasswordLogin = { email: string; password: string; rememberMe?: boolean };

export const tokenOperations = (
  { post, read, send }: Requests,
  cardClient: Requests,
  credentials: APIConfig['credentials'],
) => ({
  login: () => post<Token>('/Token/login', { body: credentials.main, shape: shapes.asSent }),
  // Routing by path would send it to the sales client.
  checkCardLogin: () =>
    cardClient.post<Token>('/token/login', { body: credentials.card, shape: shapes.asSent }),

  getBookingTokenByBookingNumberAndEmail: (
    token: Token,
    { bookingNumber, email }: BookingLogin,
    language?: string,
  ) =>
    post<TokenResponse>(path`/Token/${bookingNumber}/getTokenBookingByMail`, {
      token,
      language,
      body: { email },
      shape: shapes.asSent,
    }),
  getTokenByEncryptedData: (token: Token, { encryptedData }: { encryptedData: string }) =>
    post<TokenResponse & { bookingNumber: string }>('/Token/getTokenByEncryptedData', {
      token,
      body: { encryptedData },
      shape: shapes.asSent,
    }),
  refreshBookingToken: (token: Token) =>
    post<RefreshedTokens>('/Token/refreshToken', { token, shape: shapes.asSent }),

  getCrmToken: send<PasswordLogin, CustomerSession>('/Token/getTokenCrm', shapes.asSent),
  getVarnConnectCrmToken: send<{ code: string; email: string }, CustomerSession>(
    '/Token/getTokenCrmConnect',
    shapes.asSent,
  ),
  getCrmTokenInfo: read<CustomerSession>('/Token/getTokenCrmInfo', shapes.asSent),
  refreshCrmToken: (token: Token | undefined, rememberMe: boolean) =>
    post<CustomerSession>('/Token/refreshToken', {
      token,
      query: { remember_me: rememberMe },
      shape: shapes.asSent,
    }),
  crmLogout: () => post<object>('/Token/logout', { body: {}, shape: shapes.asSent }),
});
