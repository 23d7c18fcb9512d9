import type { RefreshedTokens, TokenPair } from '../../../api/records';
import { CRM_TOKEN_PLACEHOLDER } from '../../user/auth/crmToken';

export const fromApiResponseToBookingToken = (answer: RefreshedTokens): TokenPair => ({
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
