import { startCore } from '#core/testing/startCore';
import { CheckCard } from './checkCard';
import { Errors } from './errors';

const { actions, selectors } = CheckCard;
const VALID = { identity: '2060000001' };

it('logs in to the card service once while its token is valid', async () => {
  const { request, pass, standIn } = startCore();
  const logIns = () => standIn.log().filter(({ path }) => path === '/token/login').length;

  void request(actions.checkCard, VALID);
  expect((await request(actions.checkCard, { identity: '2060000002' })).data).toEqual({
    result: false,
  });
  await pass(569_000);
  expect((await request(actions.checkCard, VALID)).data).toEqual({ result: true });
  expect(logIns()).toBe(1);

  await pass(1000);
  await request(actions.checkCard, VALID);
  expect(logIns()).toBe(2);
});

it('logs in again after the service has refused its token', async () => {
  const { request, standIn } = startCore();
  standIn.play({ match: { path: '/card/checkcard' }, play: 'unauthorized' });

  expect((await request(actions.checkCard, VALID)).error?.content.message).toBe('CLIENT_ERROR');
  await request(actions.checkCard, VALID);

  expect(standIn.log().filter(({ path }) => path === '/token/login')).toHaveLength(2);
});

it('keeps the last response when the service breaks down', async () => {
  const { request, select } = startCore();
  await request(actions.checkCard, VALID);

  const { error } = await request(actions.checkCard, { identity: '2160000003' });

  expect(error?.content.message).toBe('SERVER_ERROR');
  expect(select(selectors.dataSelector)).toEqual({ result: true });
  expect(select(Errors.selectors.hasServerErrorSelector)).toBe(true);
});

it('fails when the service gives no token', async () => {
  const { request, select, standIn } = startCore();
  standIn.play({ match: { path: '/token/login', client: 'card' }, play: 'empty' });

  const { error } = await request(actions.checkCard, VALID);

  expect(error?.content.message).toBe('Unable to create a new token');
  expect([select(selectors.statusSelector), select(selectors.errorSelector)]).toEqual([
    'error',
    'unknown',
  ]);
});
