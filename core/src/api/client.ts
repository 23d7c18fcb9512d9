import { isSameData } from '#core/utils/isSameData';
import type { APIConfig } from './config';
import { createHttp, type Http } from './http';
import { accountOperations } from './operations/account';
import { afterSaleOperations } from './operations/afterSale';
import { dataOperations } from './operations/data';
import { paymentOperations } from './operations/payment';
import { requests } from './operations/requests';
import { resaleOperations } from './operations/resale';
import { saleOperations } from './operations/sale';
import { searchOperations } from './operations/search';
import { tokenOperations } from './operations/tokens';
import type { Token } from './records';

export type SalesBackApi = ReturnType<typeof createApi>;

function clientNameOf(path: string) {
  if (/^\/data/i.test(path)) return 'Data';
  if (/^\/[a-z]*\/prices/i.test(path)) return 'Search';
  if (/^\/card/i.test(path)) return 'Card';
  return 'Sales';
}

export function createApi(config: APIConfig) {
  const { baseURLs, credentials } = config;
  const listeners = new Set<(token: Token) => void>();
  const onUnauthorized = (token: Token) => listeners.forEach(listener => listener(token));

  const httpClients = {
    Data: createHttp({ baseURL: baseURLs.data, cookies: false, onUnauthorized }),
    Search: createHttp({ baseURL: baseURLs.search, cookies: true, onUnauthorized }),
    Sales: createHttp({ baseURL: baseURLs.sales, cookies: true, onUnauthorized }),
    Card: createHttp({ baseURL: baseURLs.card, cookies: false, onUnauthorized }),
  };
  const httpClient: Http = (method, path, options) =>
    httpClients[clientNameOf(path)](method, path, options);
  const routed = requests(httpClient);

  return {
    config,
    /** Subscribes to tokens that the back end rejects. Returns the unsubscribe function. */
    onRefusedToken(listener: (token: Token) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    ...tokenOperations(routed, requests(httpClients.Card), credentials),
    ...dataOperations(routed),
    ...searchOperations(routed),
    ...saleOperations(routed),
    ...afterSaleOperations(routed),
    ...resaleOperations(routed),
    ...accountOperations(routed),
    ...paymentOperations(routed),
  };
}

let api: SalesBackApi | undefined;

/** The API client singleton. The first call creates it and must pass the configuration. */
export function getApi(config?: APIConfig) {
  if (config && api && !isSameData(config, api.config))
    throw new Error('SalesBack API already defined');
  if (config) api ??= createApi(config);
  if (!api) throw new Error('SalesBack API should be initialized once before used');
  return api;
}
