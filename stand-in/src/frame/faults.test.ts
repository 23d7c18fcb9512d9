import { connect } from '../testing/connect';
import { traveller } from '../testing/traveller';
import { wait, type Fault } from './faults';

/**
 * Requests a password mail with a fault active. Returns the response, and whether the mail was
 * sent.
 */
async function outcomeOf(fault: Omit<Fault, 'match'>, path = '/Crm/newPassword') {
  const { fetch, standIn, publicToken } = connect();
  const headers = { Authorization: `Bearer ${await publicToken()}` };
  standIn.play({ match: { path }, ...fault });

  const body = '{"email":"alice@example.test"}';
  const signal = AbortSignal.timeout(fault.play === 'silence' || fault.ms ? 50 : 10_000);
  const result = await fetch(`/sales/api${path}`, { method: 'POST', headers, body, signal }).then(
    async response => `${response.status} ${await response.text()}`.trim(),
    (failure: Error) => failure.name,
  );
  return { result, isDone: standIn.mails().length > 0 };
}

it.each<[Omit<Fault, 'match'>, string, boolean]>([
  [{ play: 'delay', ms: 0 }, '204', true],
  [{ play: 'delay', ms: 200 }, 'TimeoutError', true],
  [{ play: 'silence' }, 'TimeoutError', false],
  [{ play: 'status', status: 503 }, '503', false],
  [{ play: 'status', status: 502, body: '<h1>Proxy</h1>' }, '502 <h1>Proxy</h1>', false],
  [
    { play: 'status', status: 400, body: { messageUser: 'No' } },
    '400 {"message_user":"No"}',
    false,
  ],
  [{ play: 'unauthorized' }, '401 {"code":401,"message":"Unauthorized"}', false],
  [{ play: 'empty' }, '200', true],
  [{ play: 'cutBefore' }, 'TypeError', false],
  [{ play: 'cutAfter' }, 'TypeError', true],
])('plays %j', async (fault, result, isDone) => {
  expect(await outcomeOf(fault)).toEqual({ result, isDone });
});

it('does late work even if the caller has given up', async () => {
  const { fetch, standIn, publicToken } = connect();
  const headers = { Authorization: `Bearer ${await publicToken()}` };
  standIn.play({ match: { path: '*/newPassword' }, play: 'lateWork', ms: 100 });

  const body = '{"email":"alice@example.test"}';
  const signal = AbortSignal.timeout(20);
  await expect(
    fetch('/sales/api/Crm/newPassword', { method: 'POST', headers, body, signal }),
  ).rejects.toMatchObject({ name: 'TimeoutError' });
  expect(standIn.mails()).toHaveLength(0);

  await wait(200);
  expect(standIn.mails()).toHaveLength(1);
});

it('cuts a JSON text in half', async () => {
  const { result } = await outcomeOf({ play: 'malformed' }, '/crm/checkConnect');
  expect(result).toBe('200 {"is_connect":false,"need_cgu');
});

it('leaves the key error out of a booking', async () => {
  const { open, standIn } = traveller();
  const { read, booking } = await open('ONEWAY');
  standIn.play({ match: { path: '/AfterSale/{bookingNumber}/*' }, play: 'withoutError' });

  expect(booking.error).toBeNull();
  expect(await read()).toEqual({ ...booking, error: undefined });
});

it('plays on the requests of a page too', async () => {
  const { visit, standIn } = connect();
  const remember = async () =>
    (await visit('/sales/connect/api/accounts/me/rememberMe', {})).status;
  standIn.play({ match: { path: '*/rememberMe' }, play: 'cutBefore' });

  await expect(remember()).rejects.toThrow('Network request failed');
  expect(await remember()).toBe(204);
});

it('uses the first rule that matches, as often as it says', async () => {
  const { send, standIn } = connect();
  const refusing = (status: number) => ({ play: 'status', status }) as const;
  standIn.play({ match: { path: '*/PACKAGES', method: 'post' }, ...refusing(418) });
  standIn.play({ match: { path: '*/packages', client: 'sales' }, ...refusing(418) });
  standIn.play({ match: { path: '/data/*/packages' }, skip: 1, times: 2, ...refusing(500) });
  standIn.play({ match: { path: '/Data/pack*' }, times: 0, skip: 1, ...refusing(503) });

  const statuses = [];
  for (let turn = 0; turn < 5; turn++) statuses.push((await send('GET /Data/packages')).status);

  expect(statuses).toEqual([200, 500, 500, 503, 503]);
  expect(standIn.faults().map(({ uses }) => uses)).toEqual([0, 0, 2, 2]);
  expect(standIn.log().at(-1)).toMatchObject({ status: 503, fault: 'status' });
});

it.each([
  ['*/Crm/*', true],
  ['/sales/*/crm/*packages', false],
  ['/SALES/*Crm*account', true],
  ['*account*account', false],
  [`${'*a'.repeat(200)}*!`, false],
])('finds quickly whether a path matches %s', async (path, isPlayed) => {
  const { send, standIn } = connect();
  standIn.play({ match: { path }, play: 'status', status: 418 });
  const { status } = await send(`GET /Crm/${'a'.repeat(500)}account`, undefined, { bearer: null });
  expect(status).toBe(isPlayed ? 418 : 404);
});
