/*
 * Tests the way from a forgotten password to a new one, with Alice's link opened on a phone used
 * by a guest, by Alice or by another customer. `openResetLink` requests the mail, confirms its
 * security code and returns the values for the last step. Until that step succeeds, the user state
 * and any session must stay as they were.
 */
import { startCore } from '#core/testing/startCore';
import { ALICE, startCustomer } from '#core/testing/startCustomer';
import { User } from '..';

const { actions, selectors } = User;
const BRUNO = { ...ALICE, email: 'bruno@example.test' };
const NEW_PASSWORD = 'Nouveau-2026';

type Core = ReturnType<typeof startCore>;

async function openResetLink(core: Core, { email }: typeof ALICE) {
  await core.request(actions.newPassword, { email });
  // The code from the mail serves as the current password in the last step.
  const [{ link = '', code: currentPassword = '' } = {}] = core.standIn.mails();
  const securityCode = new URL(link).searchParams.get('securityCode') ?? '';
  const { error } = await core.request(actions.confirmNewPassword, { securityCode });
  expect(error).toBeUndefined();
  return { email, currentPassword, password: NEW_PASSWORD };
}

// `before` is the first name shown at the start, undefined for the guest.
describe.each([
  ['a guest', startCore, undefined],
  ['the owner, who is logged in', startCustomer, 'Alice'],
  ['another customer', () => startCustomer(BRUNO), 'Bruno'],
])("Alice's link for a new password, opened by %s,", (_, start, before) => {
  it('changes nothing on the device until the password is accepted', async () => {
    const core = await start();
    const { user } = core.select(state => state);
    const values = await openResetLink(core, ALICE);
    expect(core.select(state => state.user)).toEqual(user);

    const wrong = { ...values, currentPassword: 'Wrong-2026' };
    const { error } = await core.request(actions.updateTemporaryPassword, wrong);
    await core.settle();
    expect(error?.content.message).toBe('CURRENT_PASSWORD_INCORRECT');
    expect(core.select(selectors.userFirstNameSelector)).toBe(before);
    // Fetching vouchers needs a session, so it must succeed exactly when somebody was logged in
    // before.
    expect((await core.request(actions.fetchVouchers)).error === undefined).toBe(!!before);
  });

  it('lets its owner set one', async () => {
    const core = await start();
    const values = await openResetLink(core, ALICE);

    expect(await core.request(actions.updateTemporaryPassword, values)).not.toHaveProperty('error');
    await core.settle();

    expect(core.standIn.state().accounts.get(ALICE.email)?.password).toBe(NEW_PASSWORD);
    // Whoever used the phone before, the session now belongs to Alice.
    expect((await core.request(actions.getAccountData)).data?.firstName).toBe('Alice');
  });
});
