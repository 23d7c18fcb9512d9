import { startCore } from '#core/testing/startCore';
import { VarnConnect } from './varnConnect';

const { actions, selectors } = VarnConnect;

it('forgets the migration page when a later check fails, but not the creation page', async () => {
  const { request, select, standIn } = startCore();
  await request(actions.getCreateConnectUrl);
  await request(actions.checkMailVarnConnect, { email: 'farid@example.test' });
  expect(select(selectors.migrateConnectUrlSelector)).toContain('/connect/migrate');

  standIn.setOffline(true);
  await request(actions.checkMailVarnConnect, { email: 'alice@example.test' });

  expect(select(selectors.statusSelector)).toBe('error');
  expect(select(selectors.migrateConnectUrlSelector)).toBeUndefined();
  expect(select(selectors.createdConnectUrlSelector)).toContain('/connect/create');
});
