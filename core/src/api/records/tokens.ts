import type { Cause } from '#core/api/response';
import type { Instant } from './basics';

export type TokenKind =
  | 'PublicToken'
  | 'BookingToken'
  | 'BookingRefreshToken'
  | 'CrmToken'
  | 'CrmRefreshToken';

export interface Token {
  token: string;
  expirationDate: Instant;
  type?: TokenKind;
  /** On the placeholder for a token: why there is none. */
  missingFor?: Cause;
}

export interface TokenPair {
  token: Token;
  refreshToken: Token;
}

export interface TokenResponse {
  token: string;
  expirationDate: Instant;
  refreshToken: string;
  refreshTokenExpirationDate: Instant;
}

/**
 * Refreshing a token pair that came from the customer's session renews the cookies, and returns no
 * token strings.
 */
export type RefreshedTokens = Partial<TokenResponse> &
  Pick<TokenResponse, 'expirationDate' | 'refreshTokenExpirationDate'>;

/** The customer's tokens travel in cookies. Without a session the two dates are missing. */
export interface CustomerSession {
  expirationDate?: Instant;
  refreshTokenExpirationDate?: Instant;
  rememberMe: boolean;
}
