import { Utils } from '#core/index';
import { createApi, getApi, type SalesBackApi } from './client';
import type { Service } from './records';

const config = {
  baseURLs: { data: '/data', search: '/search', sales: '/sales', card: '/card' },
  credentials: {
    main: { username: 'app', password: 'a' },
    card: { username: 'card', password: 'c' },
  },
};
const api = createApi(config);
const token = { token: 'abc', expirationDate: '' };
const booking = { bookingNumber: 'ONEWAY' };
const days = {
  origin: '1',
  destination: '2',
  direction: 'outbound',
  begin: 'a',
  end: 'b',
} as const;

function mockFetch(response: () => Promise<Response> | Response = () => Response.json({})) {
  const fetch = jest.fn<Promise<Response>, [unknown, RequestInit?]>(async () => response());
  globalThis.fetch = fetch;
  return fetch;
}

async function sent(operation: (client: SalesBackApi) => Promise<unknown>) {
  const fetch = mockFetch();
  await operation(api);
  const [address, { method, credentials, headers, body } = {}] = fetch.mock.calls[0]!;
  return {
    line: `${method} ${address}`,
    credentials,
    headers,
    body: body && JSON.parse(String(body)),
  };
}

it.each<[string, string, (client: SalesBackApi) => Promise<unknown>]>([
  [
    'GET /data/Data/GetStations?originStationUIC=1',
    'omit',
    _ => _.getPublicStations(token, 'fr-FR', '1'),
  ],
  [
    'GET /data/Data/cms?day=1%262&block%5B0%5D=A&block%5B1%5D=B',
    'omit',
    _ => _.saleGetCms(token, ['A', 'B'], { day: '1&2' }),
  ],
  ['POST /search/Calendar/prices', 'include', _ => _.saleGetCalendarPrices(token, days)],
  [
    'POST /sales/afterSale/ONEWAY/Calendar/prices',
    'include',
    _ => _.afterSaleGetCalendarPrices(token, { ...days, ...booking }),
  ],
  ['POST /card/token/login', 'omit', _ => _.checkCardLogin()],
  ['POST /card/card/checkcard', 'omit', _ => _.checkCardAPI(token, { identity: '1' })],
  [
    'POST /sales/Token/refreshToken?remember_me=false',
    'include',
    _ => _.refreshCrmToken(token, false),
  ],
  ['GET /sales/Crm/getCreateConnectUrl', 'include', _ => _.getCreateConnectUrlAPI(token)],
  [
    'GET /sales/Sale/A%2F%3F%23%25/a+b@c.fr/getTickets',
    'include',
    _ => _.saleGetTickets(token, { bookingNumber: 'A/?#%', email: 'a+b@c.fr' }),
  ],
  [
    'GET /sales/Sale/%24%26%EF%BF%BD/confirm',
    'include',
    _ => _.saleConfirmBooking(token, '$&\ud83d'),
  ],
])('sends %s (cookies: %s)', async (line, credentials, operation) => {
  expect(await sent(operation)).toMatchObject({ line, credentials });
});

const station = (UICStationCode: string) => ({ UICStationCode, name: 'Paris' });
const pram = { optionName: 'pram', productCode: 'P', quantity: 3, minQuantity: 1 };
const service = {
  id: '1',
  packages: [{ productFamilyId: 'NEXT' }, { productFamilyId: 'PLUS' }],
} as Service;

it.each<[string, (client: SalesBackApi) => Promise<unknown>, object]>([
  [
    'stations as codes, and adults first',
    _ =>
      _.saleJourneySearch(token, {
        origin: station('1'),
        destination: station('2'),
        passengers: [{ type: 'C', id: 'x' }, { type: 'A' }, { type: 'C' }],
      }),
    {
      origin: '1',
      destination: '2',
      passengers: [{ type: 'A' }, { type: 'C', id: 'x' }, { type: 'C' }],
    },
  ],
  [
    'the chosen family of packages alone',
    _ => _.saleCreateBooking(token, { service, package: { productFamilyId: 'PLUS' }, nbBabies: 1 }),
    { services: [{ id: '1', packages: [{ product_family_id: 'PLUS' }] }], nb_babies: 1 },
  ],
  [
    'what an exchange adds to the options held',
    _ =>
      _.afterSaleAddOptions(token, {
        booking,
        direction: 'inbound',
        options: [pram],
        isExchangeTunnel: true,
        upgradeOptionSelected: true,
      }),
    {
      direction: 'inbound',
      options: [{ option_name: 'pram', product_code: 'P', quantity: 2, min_quantity: 1 }],
    },
  ],
  [
    'no more of a card than its first digits',
    _ => _.getAppCardBrands(token, 'ONEWAY', '4999990000001112'),
    { card_number: '49999900' },
  ],
  [
    'a body with a DELETE',
    _ => _.saleDeleteVoucher(token, { booking, voucherCode: 'A' }),
    { voucher_code: 'A' },
  ],
])('sends %s', async (_, operation, body) => {
  expect((await sent(operation)).body).toEqual(body);
});

it('sends the token and language headers only when they are set', async () => {
  expect((await sent(_ => _.crmGetVouchers(token, 'en-GB'))).headers).toMatchObject({
    Authorization: 'Bearer abc',
    'Content-Language': 'en-GB',
  });
  expect((await sent(_ => _.getNotificationInfo())).headers).toEqual({
    Accept: 'application/json',
  });
});

it.each([
  ['with the placeholder token', () => api.getAccount({ ...token, token: 'TOKEN_NOT_AVAILABLE' })],
  ['to a path that a value would lead elsewhere', () => api.afterSaleGetBooking(token, '..')],
])('sends nothing %s', async (_, operation) => {
  const fetch = mockFetch();
  expect(await operation()).toEqual({ ok: false, problem: 'CANCEL_ERROR' });
  expect(fetch).not.toHaveBeenCalled();
});

it.each<[string, () => Response | Promise<Response>, object]>([
  [
    'nothing',
    () => new Response(null, { status: 204 }),
    { ok: true, problem: null, data: undefined },
  ],
  [
    'a refusal',
    () => Response.json({ message_user: 'Non' }, { status: 409 }),
    { problem: 'CLIENT_ERROR', data: { messageUser: 'Non' } },
  ],
  [
    "a proxy's page",
    () => new Response('<p>', { status: 503 }),
    { problem: 'SERVER_ERROR', data: '<p>' },
  ],
  [
    'half a text',
    () => new Response('[{"na', { headers: { 'Content-Type': 'application/json' } }),
    { ok: false, problem: 'UNKNOWN_ERROR' },
  ],
  ['a cut line', () => Promise.reject(new TypeError()), { ok: false, problem: 'NETWORK_ERROR' }],
  [
    'keys that are data',
    () =>
      Response.json([
        { _u_i_c_station_code: '1', message_co_2: 'a', seatmaps_available: { '6103-2026': true } },
      ]),
    { data: [{ UICStationCode: '1', messageCo2: 'a', seatmapsAvailable: { '6103-2026': true } }] },
  ],
])('parses %s', async (_, response, expected) => {
  mockFetch(response);
  expect(await api.getAccount(token)).toMatchObject(expected);
});

it('times out when no response comes', async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_, init) =>
    new Promise((_, reject) => init?.signal?.addEventListener('abort', reject));

  const result = api.getAccount(token);
  jest.runAllTimers();

  expect(await result).toEqual({ ok: false, problem: 'TIMEOUT_ERROR' });
  jest.useRealTimers();
});

it.each([
  ['UICStationCode', 'uic_station_code', 'uicStationCode'],
  ['messageCo2', 'message_co_2', 'messageCo2'],
  ['nb_animals', 'nb_animals', 'nbAnimals'],
  ['ACCEPTATION_CGU', 'acceptation_cgu', 'acceptationCgu'],
  ['constructor', 'constructor', 'constructor'],
  ['__proto__', 'proto', 'proto'],
])('cuts %s into words', (key, snake, camel) => {
  const { snakeCaseKeys, camelCaseKeys } = Utils.transform;
  expect(snakeCaseKeys({ [key]: 1 })).toEqual({ [snake]: 1 });
  expect(camelCaseKeys({ [key]: 1 })).toEqual({ [camel]: 1 });
});

it('is created once', () => {
  expect(() => getApi()).toThrow('SalesBack API should be initialized once before used');
  expect(getApi(config)).toBe(getApi(structuredClone(config)));

  const credentials = { ...config.credentials, card: { username: 'card', password: 'other' } };
  expect(() => getApi({ ...config, credentials })).toThrow('SalesBack API already defined');
});
