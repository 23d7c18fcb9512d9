import { isDeepStrictEqual } from 'node:util';
import { operations } from '../operations';
import { connect, CUSTOMER } from '../testing/connect';
import { traveller } from '../testing/traveller';
import { clientOf, createRouter, type Route } from './routing';

it('routes by client before path, ignoring case', async () => {
  const { send } = connect();
  const card = { username: 'card', password: 'card' };

  expect((await send('GET /data/PACKAGES', undefined, { client: 'data' })).status).toBe(200);
  expect((await send('POST /token/login', card, { client: 'card' })).status).toBe(200);
  expect((await send('POST /token/login', card, { client: 'sales' })).status).toBe(401);
  expect(await send('GET /Data/packages', undefined, { client: 'sales' })).toMatchObject({
    status: 404,
    data: { code: 404, message: expect.stringContaining('the data client') },
  });
});

it('prefers literal segments to placeholders', () => {
  const routes: Route[] = ['POST /Sale/{bookingNumber}/preorder', 'POST /Sale/vedereviro/preorder'];
  const find = createRouter(routes.map(route => ({ route })));

  expect(find('POST', '/Sale/vedereviro/preorder')).toEqual([
    { entry: { route: routes[1] }, params: {} },
  ]);
  expect(find('POST', '/Sale/ABC123/preorder')[0]?.params).toEqual({ bookingNumber: 'ABC123' });
});

it('identifies the caller by the bearer token first, then by the cookies', async () => {
  const { send, logIn, publicToken, passSeconds } = connect({ publicTokenSeconds: 60 });
  const account = async (bearer: string | null) =>
    (await send('GET /Crm/getAccount', undefined, { bearer })).status;
  const token = await publicToken();

  expect(await account(CUSTOMER)).toBe(401);
  await logIn('alice@example.test');
  expect([await account(CUSTOMER), await account(token), await account(null)]).toEqual([
    200, 401, 401,
  ]);

  passSeconds(60);
  expect((await send('GET /Data/packages', undefined, { bearer: token })).status).toBe(401);
  expect([await account(CUSTOMER), await account(token)]).toEqual([200, 401]);
});

it('opens a booking to its own tokens and to the customer who holds it', async () => {
  const { send, open, logIn } = traveller();
  const { token, refreshToken } = (await open('ONEWAY')).pair.data;
  await logIn('alice@example.test');
  const read = async (number: string, bearer: string) =>
    (await send(`GET /AfterSale/${number}/booking`, undefined, { bearer })).status;
  const refresh = async () =>
    (await send('POST /Token/refreshToken', undefined, { bearer: refreshToken })).status;

  expect([await read('oneway', token), await read('RETURN', token)]).toEqual([200, 404]);
  expect([await read('ONEWAY', CUSTOMER), await read('RETURN', CUSTOMER)]).toEqual([404, 200]);
  expect([await refresh(), await refresh(), await read('ONEWAY', token)]).toEqual([200, 401, 401]);
});

it('logs route patterns and caller types, and no request data', async () => {
  const { send, logIn, standIn } = connect();
  await logIn('alice@example.test');
  await send('GET /Sale/ABC123/alice@example.test/nothing?token=secret');

  expect(standIn.log()[1]).toEqual({
    method: 'POST',
    path: '/Token/getTokenCrm',
    client: 'sales',
    status: 200,
    bearer: 'P',
  });
  expect(JSON.stringify(standIn.log())).not.toMatch(/alice|secret|ABC123|zenta\./);
});

describe('wrong input', () => {
  const FIELDS =
    'email origin destination passengers services segments options direction code voucherCode customer token bookingNumber type date externalReferences';
  const everyField = (value: unknown) =>
    JSON.stringify(Object.fromEntries(FIELDS.split(' ').map(field => [field, value])));

  const bodies = [
    '{"email": "ali',
    '',
    'null',
    '[7]',
    '"text"',
    ...[7, 'constructor', [null], {}].map(everyField),
  ];

  it.each(Object.entries(operations))(
    'never breaks %s, and changes nothing when refused',
    async (_, operation) => {
      const { fetch, standIn, logIn, publicToken } = connect();
      await logIn('alice@example.test');
      const [method, path = ''] = operation.route.split(' ');
      const bearer = [operation.bearer].flat().includes('P') ? await publicToken() : CUSTOMER;
      const headers = { Authorization: `Bearer ${bearer}` };

      async function statusOf(placeholder: string, body?: string) {
        const before = standIn.state();
        const address = `/${clientOf(operation)}/api${path.replace(/\{\w+\}/g, placeholder)}`;
        const response = await fetch(address, { method, body, headers, credentials: 'include' });
        if (response.ok) return response.status;

        expect(await response.text()).toMatch(/"(message|detail)":"|_modal":"/);
        expect(isDeepStrictEqual(standIn.state(), before)).toBe(true);
        return response.status;
      }

      const statuses = [await statusOf('__proto__'), await statusOf('%E0%A4%A')];
      for (const body of method === 'GET' ? [undefined] : bodies)
        statuses.push(await statusOf('RETURN', body));
      expect(Math.max(...statuses)).toBeLessThan(500);
    },
  );

  it('is refused with a sentence that names the field', async () => {
    const { data } = await connect().send('POST /Token/getTokenCrm', { email: 'a@example.test' });
    expect(data).toEqual({ code: 400, message: 'body.password must be a text' });
  });
});
