import type { CustomerSession, TokenPair } from '../../../api/records';

/** Sent in place of the customer's tokens. The back end identifies the customer by the cookies. */
export const CRM_TOKEN_PLACEHOLDER = '***vztib-hqkblaw-buulzlw-ex-mvxtdwk***';

export const fromApiResponseToCrmToken = ({
  expirationDate = '',
  refreshTokenExpirationDate = '',
}: CustomerSession): TokenPair => ({
  token: { token: CRM_TOKEN_PLACEHOLDER, expirationDate, type: 'CrmToken' },
  refreshToken: {
    token: CRM_TOKEN_PLACEHOLDER,
    expirationDate: refreshTokenExpirationDate,
    type: 'CrmRefreshToken',
  },
});
