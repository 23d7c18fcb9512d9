import type { SeatMapResponse } from '../data/normalizeSeatMap';
import { fromWire, toWire } from './keys';
import type { ChooseSeatsRequest, GetSeatMapRequest } from './requests';

export type ApiConfig = { baseURL: string; token?: string; customGetSeatMapEndpoint?: string };
export type HttpResponse<Data> = { status: number; data: Data };

export class FailedRequest extends Error {
  constructor(readonly status: number) {
    super(`Request failed with status ${status}`);
  }
}

const TIMEOUT_MS = 30_000;

const pathOf = (operation: string, bookingNumber = '', afterSale = false) =>
  `${afterSale ? 'AfterSale' : 'Sale'}/${encodeURIComponent(bookingNumber)}/${operation}`;

export function createSeatMapApi(config: ApiConfig & { lang: string }) {
  const { baseURL, token, lang, customGetSeatMapEndpoint } = config;

  async function post<Data>(path: string, body: object): Promise<HttpResponse<Data>> {
    const address = /^https?:/.test(path) ? path : `${baseURL}/${path.replace(/^\//, '')}`;
    const timeout = new AbortController();
    const timer = setTimeout(() => timeout.abort(), TIMEOUT_MS);

    try {
      const response = await fetch(address, {
        method: 'POST',
        credentials: 'include',
        signal: timeout.signal,
        headers: {
          Accept: 'application/json',
          'Content-Type': 'application/json',
          'Content-Language': lang,
          ...(token && { Authorization: `Bearer ${token}` }),
        },
        body: JSON.stringify(toWire(body)),
      });
      const { ok, status } = response;
      if (!ok) throw new FailedRequest(status);

      const text = await response.text();
      return { status, data: (text && fromWire(JSON.parse(text))) as Data };
    } finally {
      clearTimeout(timer);
    }
  }

  return {
    getSeatMap: (body: GetSeatMapRequest, bookingNumber?: string, afterSale?: boolean) =>
      post<SeatMapResponse>(
        customGetSeatMapEndpoint ?? pathOf('getSeatMap', bookingNumber, afterSale),
        body,
      ),

    /** The response is the updated booking, which only the host reads. */
    chooseSeats: (body: ChooseSeatsRequest, bookingNumber: string, afterSale?: boolean) =>
      post<unknown>(pathOf('chooseSeats', bookingNumber, afterSale), body),
  };
}
