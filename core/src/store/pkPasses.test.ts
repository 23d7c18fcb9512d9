import { SEED_CONTACT } from '@zenta/stand-in';
import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';

const { getPkPasses } = Store.PkPasses.actions;

it('gives the wallet passes of a booking to its contact alone', async () => {
  const { request } = startCore();

  const ofContact = await request(getPkPasses, 'TODAY1', SEED_CONTACT);
  const ofStranger = await request(getPkPasses, 'TODAY1', 'stranger@example.test');

  expect(ofContact.data).toEqual([expect.any(String)]);
  expect(ofStranger.error?.content.message).toBe('CLIENT_ERROR');
});
