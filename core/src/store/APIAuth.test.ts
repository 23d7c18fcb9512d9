import { startCore } from '#core/testing/startCore';
import { dataSelector } from './APIAuth';
import { checkMail } from './checkMail';
import { Errors } from './errors';
import { getCreateConnectUrl } from './varnConnect';

function start() {
  const core = startCore();
  return {
    ...core,
    logIns: () => core.standIn.log().filter(({ path }) => path === '/Token/login').length,
    /** Returns the failure of a request that needs the token, if it fails. */
    ask: async () =>
      (await core.request(checkMail, { input: 'zoe@example.test' })).error?.content.message,
  };
}

it('logs in once for concurrent workers, and not again after a restart', async () => {
  const { ask, logIns, request, restart } = start();

  const [failure, { error }] = await Promise.all([ask(), request(getCreateConnectUrl)]);
  await restart();

  expect([failure, error, await ask()]).toEqual([undefined, undefined, undefined]);
  expect(logIns()).toBe(1);
});

it('treats a token as expired 30 seconds early', async () => {
  const { ask, logIns, pass, select } = start();
  await ask();

  await pass(Date.parse(select(dataSelector)!.expirationDate) - Date.now() - 30_001);
  await ask();
  expect(logIns()).toBe(1);

  await pass(1);
  await ask();
  expect(logIns()).toBe(2);
});

it.each([
  ['cannot be reached', 'connection', { play: 'cutBefore' }],
  ['fails', 'server', { play: 'status', status: 503 }],
  ['brings no token', 'server', { play: 'status', status: 200, body: {} }],
  // That is no refusal of the request itself.
  ['is refused', 'session', { play: 'status', status: 403 }],
] as const)(
  'sends no request while the log-in %s, for want of "%s", and then tries again',
  async (_, cause, fault) => {
    const { ask, request, select, standIn } = start();
    standIn.play({ match: { path: '/Token/login' }, ...fault });

    const { error } = await request(checkMail, { input: 'zoe@example.test' });
    expect(error?.content).toMatchObject({
      message: 'CANCEL_ERROR',
      fate: { cause, mayBeDone: false },
    });
    expect(select(Errors.causeSelectorOf(state => state.checkMail.error))).toBe(cause);
    expect(standIn.log().map(({ path }) => path)).toEqual(['/Token/login']);
    expect(await ask()).toBeUndefined();
  },
);

it('drops a token that the back end rejects, but a late rejection does not drop the new one', async () => {
  const { ask, dispatch, logIns, pass, settle, standIn } = start();
  await ask();
  standIn.expire('public');
  standIn.play({ match: { path: '*/getCreateConnectUrl' }, play: 'delay', ms: 1000 });
  dispatch(getCreateConnectUrl());
  await settle();

  expect([await ask(), await ask()]).toEqual(['CLIENT_ERROR', undefined]);
  await pass(1000);

  expect(await ask()).toBeUndefined();
  expect(logIns()).toBe(2);
});
