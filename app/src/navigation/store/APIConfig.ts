import { settings } from '@zenta/core';

export const APIConfig = {
  baseURLs: {
    data: `${settings.DATA_API_URL}/api`,
    search: `${settings.SEARCH_API_URL}/api`,
    sales: `${settings.SALES_API_URL}/api`,
    card: `${settings.CARD_API_URL}/api`,
  },
  credentials: {
    main: { username: settings.API_USER_NAME, password: settings.API_PASSWORD },
    card: { username: settings.CARD_API_USER_NAME, password: settings.CARD_API_PASSWORD },
  },
};
