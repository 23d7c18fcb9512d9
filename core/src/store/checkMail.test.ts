import { startCore } from '#core/testing/startCore';
import { CheckMail } from './checkMail';

const { actions, selectors } = CheckMail;

it('reports why an address is refused, and clears that when the next check fails', async () => {
  const { request, select, standIn } = startCore({ locale: 'en-GB' });

  const { data } = await request(actions.checkMail, { input: 'zoe@refused.test' });
  expect(data).toMatchObject({ valide: false, message: 'This domain receives no email.' });

  standIn.setOffline(true);
  const { error } = await request(actions.checkMail, { input: 'zoe@example.test' });
  expect(error?.content.message).toBe('NETWORK_ERROR');
  expect(select(selectors.dataSelector)).toBeUndefined();
});
