import { settings } from '@zenta/core';

/** Where the seat map sends its own requests. */
export const seatMapApi = (token?: string) => ({ baseURL: `${settings.SALES_API_URL}/api`, token });
