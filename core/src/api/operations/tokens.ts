import { path } from '#core/api/address';
import type { APIConfig } from '#core/api/config';
import type { CustomerSession, RefreshedTokens, Token, TokenResponse } from '#core/api/records';
import type { Requests } from './requests';

export type BookingLogin = { bookingNumber: string; email: string };
export type PasswordLogin = { email: string; password: string; rememberMe?: boolean };

export const tokenOperations = (
  { post, read, send }: Requests,
  cardClient: Requests,
  credentials: APIConfig['credentials'],
) => ({
  login: () => post<Token>('/Token/login', { body: credentials.main }),
  // Routing by path would send it to the sales client.
  checkCardLogin: () => cardClient.post<Token>('/token/login', { body: credentials.card }),

  getBookingTokenByBookingNumberAndEmail: (
    token: Token,
    { bookingNumber, email }: BookingLogin,
    language?: string,
  ) =>
    post<TokenResponse>(path`/Token/${bookingNumber}/getTokenBookingByMail`, {
      token,
      language,
      body: { email },
    }),
  getTokenByEncryptedData: (token: Token, { encryptedData }: { encryptedData: string }) =>
    post<TokenResponse & { bookingNumber: string }>('/Token/getTokenByEncryptedData', {
      token,
      body: { encryptedData },
    }),
  refreshBookingToken: (token: Token) => post<RefreshedTokens>('/Token/refreshToken', { token }),

  getCrmToken: send<PasswordLogin, CustomerSession>('/Token/getTokenCrm'),
  getVarnConnectCrmToken: send<{ code: string; email: string }, CustomerSession>(
    '/Token/getTokenCrmConnect',
  ),
  getCrmTokenInfo: read<CustomerSession>('/Token/getTokenCrmInfo'),
  refreshCrmToken: (token: Token | undefined, rememberMe: boolean) =>
    post<CustomerSession>('/Token/refreshToken', { token, query: { remember_me: rememberMe } }),
  crmLogout: () => post<object>('/Token/logout', { body: {} }),
});
