import type { APITypes } from '@zenta/core';
import { CUSTOMER } from '../testing/connect';
import { traveller } from '../testing/traveller';

function start() {
  const device = traveller();
  async function control(path: string, body?: unknown, method = 'POST') {
    const init = { method, body: JSON.stringify(body), credentials: 'include' } as const;
    const response = await device.fetch(`/standin/${path}`, init);
    return { status: response.status, data: await response.json() };
  }
  const isLoggedIn = async () =>
    (await device.send('GET /Crm/getAccount', undefined, { bearer: CUSTOMER })).status === 200;
  return { ...device, control, isLoggedIn };
}

it('restores everything at a reset, and revokes all tokens', async () => {
  const { control, send, logIn, publicToken, standIn } = start();
  const bearer = await publicToken();
  await logIn('alice@example.test');
  await send('DELETE /Crm/deleteAccount', undefined, { bearer: CUSTOMER });
  await control('settings', { holdSeconds: 310 });
  await control('faults', { match: { path: '*' }, play: 'cutBefore', times: 0 });
  await control('offline', { on: true });
  await expect(publicToken()).rejects.toThrow('Network request failed');

  await control('reset');

  expect((await logIn('alice@example.test')).status).toBe(200);
  expect(standIn.settings().holdSeconds).toBe(900);
  expect((await send('GET /Data/packages', undefined, { bearer })).status).toBe(401);
});

it.each([
  ['settings', { holdSeconds: 310, customerTokenSeconds: 59 }],
  ['faults', { match: { path: '*' }, play: 'status' }],
  ['faults', { match: { path: '*' }, play: 'explode' }],
  ['expire', { what: 'constructor' }],
  ['offline', { on: 'yes' }],
  ['content', { name: 'INFO_BANNER', language: 'de', content: '' }],
])('refuses %s with %j', async (path, body) => {
  const { control, standIn } = start();
  expect((await control(path, body)).status).toBe(400);
  expect(standIn.settings().holdSeconds).toBe(900);
  expect(standIn.faults()).toEqual([]);
});

it.each([
  ['public', [401, 200, 200]],
  ['booking', [200, 401, 200]],
  ['customer', [200, 200, 401]],
])('moves the expiry of the %s tokens, and of no others', async (what, later) => {
  const { control, send, logIn, open, publicToken, passSeconds } = start();
  const [token, { pair }] = [await publicToken(), await open('ONEWAY')];
  await logIn('alice@example.test');
  const statuses = async () => [
    (await send('GET /Data/packages', undefined, { bearer: token })).status,
    (await send('GET /AfterSale/ONEWAY/booking', undefined, { bearer: pair.data.token })).status,
    (await send('GET /Crm/getAccount', undefined, { bearer: CUSTOMER })).status,
  ];

  await control('expire', { what, inSeconds: 5 });
  expect(await statuses()).toEqual([200, 200, 200]);
  passSeconds(5);
  expect(await statuses()).toEqual(later);
});

it.each([
  ['a short session', false, {}, false],
  ['a remembered session', true, {}, true],
  ['a remembered session, when told all', true, { all: true }, false],
])('clears cookies as a phone does: %s', async (_, rememberMe, body, staysLoggedIn) => {
  const { control, logIn, isLoggedIn } = start();
  await logIn('alice@example.test', undefined, rememberMe);
  await control('forget-session', body);
  expect(await isLoggedIn()).toBe(staysLoggedIn);
});

it('replaces a content block in one language', async () => {
  const { control, send } = start();
  await control('content', { name: 'Desactivation_PVX', language: 'en-GB', content: 'Activé' });
  const content = async (language: string) => {
    const route = 'GET /Data/cms?block[0]=Desactivation_PVX';
    return (await send<APITypes.CmsBlock[]>(route, undefined, { language })).data[0]?.content;
  };

  expect([await content('en-GB'), await content('fr-FR')]).toEqual(['Activé', 'Désactivé']);
});

it.each([
  ['its own page', 'http://localhost:4000', 200],
  ['the app', 'http://app.test', 200],
  ['another page', 'http://localhost:4001', 403],
  ['a sandboxed frame', 'null', 403],
])('responds to a control from %s (%s) with %i', async (_, Origin, status) => {
  const { standIn } = start();
  standIn.changeSettings({ appOrigins: ['http://app.test'] });
  const init = { method: 'POST', headers: { Origin }, body: '{"holdSeconds":310}' };

  const response = await standIn.fetch(new Request('http://localhost:4000/standin/settings', init));

  expect([response.status, standIn.settings().holdSeconds === 310]).toEqual([
    status,
    status === 200,
  ]);
});
