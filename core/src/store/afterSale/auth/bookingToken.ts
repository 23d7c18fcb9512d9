import type { TokenPair, TokenResponse } from '../../../api/records';
import { CRM_TOKEN_PLACEHOLDER } from '../../user/auth/crmToken';

/** The refresh of a pair taken over from the customer renews the cookies, and brings no texts. */
export const fromApiResponseToBookingToken = (answer: TokenResponse): TokenPair => ({
  token: {
    token: answer.token ?? CRM_TOKEN_PLACEHOLDER,
    expirationDate: answer.expirationDate,
    type: 'BookingToken',
  },
  refreshToken: {
    token: answer.refreshToken ?? CRM_TOKEN_PLACEHOLDER,
    expirationDate: answer.refreshTokenExpirationDate,
    type: 'BookingRefreshToken',
  },
});

export const fromCrmTokenToBookingToken = ({ token, refreshToken }: TokenPair): TokenPair => ({
  token: { ...token, type: 'BookingToken' },
  refreshToken: { ...refreshToken, type: 'BookingRefreshToken' },
});
