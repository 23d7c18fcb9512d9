import type { RefreshedTokens, TokenPair } from '../../../api/records';
import { CRM_TOKEN_PLACEHOLDER } from '../../user/auth/crmToken';

export const fromApiResponseToBookingToken = (response: RefreshedTokens): TokenPair => ({
  token: {
    token: response.token ?? CRM_TOKEN_PLACEHOLDER,
    expirationDate: response.expirationDate,
    type: 'BookingToken',
  },
  refreshToken: {
    token: response.refreshToken ?? CRM_TOKEN_PLACEHOLDER,
    expirationDate: response.refreshTokenExpirationDate,
    type: 'BookingRefreshToken',
  },
});

export const fromCrmTokenToBookingToken = ({ token, refreshToken }: TokenPair): TokenPair => ({
  token: { ...token, type: 'BookingToken' },
  refreshToken: { ...refreshToken, type: 'BookingRefreshToken' },
});
