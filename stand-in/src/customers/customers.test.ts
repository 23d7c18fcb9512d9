import type { APITypes } from '@zenta/core';
import { connect, CUSTOMER } from '../testing/connect';

const asCustomer = { bearer: CUSTOMER };

function start() {
  const device = connect();
  const { send } = device;

  return {
    ...device,
    check: async (email: string) =>
      (await send<APITypes.CheckConnectResult>('POST /crm/checkConnect', { email })).data,
    account: async () =>
      (await send<APITypes.UserAccount>('GET /Crm/getAccount', undefined, asCustomer)).data,
  };
}

it('follows a customer from the first page to the deletion of the account', async () => {
  const { send, visit, check, account, logIn, standIn } = start();
  const email = 'ines@example.test';
  const callback = 'https://next.zenta.example/connect/callback?code=';

  const creation = await send<{ createConnectUrl: string }>('GET /Crm/getCreateConnectUrl');
  const person = { email, firstName: 'Inès', lastName: 'Garnier' };
  await visit(creation.data.createConnectUrl, person);
  expect((await visit(creation.data.createConnectUrl, person)).status).toBe(409);

  const { connectUrl } = await check('Ines@Example.test');
  expect((await visit(connectUrl, { choice: 'log-in-without-code' })).leavesFor).toBe(callback);
  const code = (await visit(connectUrl, { choice: 'log-in' })).leavesFor?.replace(callback, '');
  const useCode = async (email: string) =>
    (await send('POST /Token/getTokenCrmConnect', { code, email })).status;
  expect(await useCode('alice@example.test')).toBe(401);
  expect([await useCode(email), await useCode(email)]).toEqual([200, 401]);

  const change = { postalCode: '69001', email: 'x@example.test', notConfirmed: true, shoeSize: 38 };
  await send('PUT /Crm/updateAccount', { ...(await account()), ...change }, asCustomer);
  const { changePwdUrl = '', logoutUrl, ...document } = await account();
  expect(document).toMatchObject({ ...change, email, notConfirmed: false });

  const changed = await visit(changePwdUrl, { choice: 'change', password: 'Secret-1' });
  expect(changed.leavesFor).toBe(new URL(changePwdUrl).searchParams.get('redirect_uri'));

  expect((await visit(connectUrl)).leavesFor).toContain(callback);
  expect((await visit(logoutUrl)).leavesFor).toBe('https://next.zenta.example/fr-FR/logout');
  expect((await visit(connectUrl)).text).toContain('id="log-in"');
  await send('POST /Token/logout', {}, { bearer: null });
  expect((await send('GET /Token/getTokenCrmInfo')).data).toEqual({ rememberMe: false });

  expect((await send('POST /Crm/newPassword', { email: 'nobody@example.test' })).status).toBe(204);
  expect((await send('POST /Crm/newPassword', { email })).status).toBe(204);
  const [{ link = '' } = {}, ...otherMails] = standIn.mails();
  const securityCode = new URL(link).searchParams.get('securityCode');
  const confirm = async () => (await send('POST /Crm/confirmNewPassword', { securityCode })).status;
  expect([otherMails, await confirm(), await confirm()]).toEqual([[], 200, 400]);

  await logIn(email, 'Tempo-2026');
  const replace = (currentPassword: string) =>
    send('POST /Crm/updatePassword', { email, currentPassword, password: 'Secret-2' }, asCustomer);
  expect((await replace('Tempo-2026')).status).toBe(200);
  expect((await replace('Tempo-2026')).data).toMatchObject({ code: 1033 });

  await send('DELETE /Crm/deleteAccount', undefined, asCustomer);
  expect(await account()).toMatchObject({ code: 401 });
  expect((await logIn(email, 'Secret-2')).status).toBe(400);
});

it('gives the cookies an expiry only while the customer is remembered', async () => {
  const { send, logIn, account, passSeconds } = start();
  const ends = ({ headers }: { headers: Headers }) =>
    headers.getSetCookie().map(cookie => /; Path=\/; HttpOnly; SameSite=Lax(.*)/.exec(cookie)?.[1]);
  const refresh = (rememberMe: boolean) =>
    send(`POST /Token/refreshToken?remember_me=${rememberMe}`, undefined, asCustomer);

  expect(ends(await logIn('alice@example.test'))).toEqual(['', '']);
  expect(ends(await refresh(true))).toEqual([
    '; Expires=Mon, 04 May 2026 06:20:00 GMT',
    '; Expires=Wed, 03 Jun 2026 06:00:00 GMT',
  ]);

  passSeconds(1200);
  expect(await account()).toMatchObject({ code: 401 });
  expect(ends(await refresh(false))).toEqual(['', '']);
  expect(await account()).toMatchObject({ firstName: 'Alice' });

  passSeconds(3600);
  expect((await refresh(false)).status).toBe(401);
});

const password = { isConnect: false, needCgu: false, needWarning: false };
const signOn = {
  ...password,
  isConnect: true,
  connectUrl: expect.stringContaining('/connect/login'),
};
const some = (length: number) => Array(length).fill(expect.anything());

it.each([
  [
    'alice',
    password,
    {
      favouriteOrigin: 'Paris Sud',
      favouritePassengers: some(4),
      externalReferences: { favouriteJourneys: some(3), favouritePaymentCards: some(2) },
    },
  ],
  [
    'bruno',
    password,
    {
      phoneNumber: '',
      externalReferences: { favouriteJourneys: some(1), favouritePaymentCards: [] },
    },
  ],
  [
    'chloe',
    signOn,
    {
      logoutUrl: expect.stringContaining('/connect/logout'),
      changePwdUrl: expect.stringContaining('redirect_uri='),
      updatable: { isUpdatableRestricted: true },
      externalReferences: { accountStatus: 'MIGRATED' },
    },
  ],
  ['dario', { ...signOn, needCgu: true }, {}],
  ['emma', { ...signOn, needWarning: true }, {}],
  ['farid', { ...password, createConnectUrl: expect.stringContaining('/connect/migrate') }, {}],
  ['gaelle', password, { notConfirmed: true }],
  ['hugo', signOn, { isPvxAvailable: false }],
  ['nobody', { ...password, needCgu: true }, { code: 401 }],
])('has a login and an account for %s', async (name, way, document) => {
  const { check, logIn, account } = start();
  expect(await check(`${name}@example.test`)).toEqual(way);
  await logIn(`${name}@example.test`);
  expect(await account()).toMatchObject(document);
});

it('moves farid to the single sign-on through the migration page', async () => {
  const { check, visit } = start();
  const { createConnectUrl } = await check('farid@example.test');

  expect((await visit(createConnectUrl)).text).toContain('id="activate"');
  expect(await check('farid@example.test')).toMatchObject({ isConnect: false });
  expect((await visit(createConnectUrl, { choice: 'activate' })).leavesFor).toBeUndefined();
  expect(await check('farid@example.test')).toEqual(signOn);
});

it('runs no script injected through the URL', async () => {
  const query = 'email=chloe@example.test&redirect_uri=javascript:alert(1)';
  const page = await start().visit(`/sales/connect/password?${query}`, { choice: 'give-up' });
  expect(page).toMatchObject({ status: 400, leavesFor: undefined });
});
