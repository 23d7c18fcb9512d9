import { AfterSale } from '#core/store/afterSale';
import { SavedBookings } from '#core/store/savedBookings';
import { VarnConnect } from '#core/store/varnConnect';
import { startCore } from '#core/testing/startCore';
import { ALICE } from '#core/testing/startCustomer';
import { User } from '..';

const { actions, selectors } = User;
const { checkMailVarnConnect } = VarnConnect.actions;

/** Presses a button of a web page, and returns the code in the address that it navigates to. */
async function press(address = '', choice: string) {
  const page = await fetch(address, { method: 'POST', body: `choice=${choice}` });
  return /callback\?code=(\w+)/.exec(await page.text())?.[1] ?? '';
}

it('logs in with the code of the page, and stores the choices made with the terms', async () => {
  const { request, select, settle } = startCore();
  const email = 'dario@example.test';
  const { data: way } = await request(checkMailVarnConnect, { email });
  const code = await press(way?.connectUrl, 'log-in');

  const optinChoices = { mailOptinPartn: true, mailOptoutZenta: true, acceptationCGU: true };
  await request(actions.login, { code, email, optinChoices });
  await settle();

  const account = select(selectors.userDataSelector);
  expect(account).toMatchObject({ firstName: 'Dario', dateOfBirth: '12/04/1990' });
  expect(account?.externalReferences).toMatchObject({
    mailOptinPartn: true,
    mailOptoutZenta: true,
  });
  expect(JSON.stringify(account)).not.toContain('acceptation');
});

it('ends with a session that the back end ends, or the next person would be let in', async () => {
  const core = startCore();
  const email = 'chloe@example.test';
  const { data: way } = await core.request(checkMailVarnConnect, { email });
  const code = await press(way?.connectUrl, 'log-in');
  await core.request(actions.login, { code, email });
  const logoutUrl = core.select(selectors.logoutUrlSelector);
  expect(logoutUrl).toBeTruthy();

  core.standIn.expire('customer');
  await core.request(actions.getAccountData);
  await core.settle();
  expect(core.select(selectors.hasTokenSelector)).toBe(false);
  expect(core.removeCookies).toHaveBeenCalledWith([logoutUrl]);
});

describe('an account that must move to the single sign-on', () => {
  const farid = { ...ALICE, email: 'farid@example.test' };

  it('is logged out again after its password, until it has moved', async () => {
    const { request, select, settle, standIn } = startCore();
    await request(checkMailVarnConnect, { email: farid.email });

    expect(await request(actions.login, farid)).toEqual({ data: null, cancelled: false });
    await settle();
    expect(select(selectors.hasTokenSelector)).toBe(false);
    expect(select(selectors.authStatusSelector)).toBeUndefined();
    expect(standIn.log().at(-1)).toMatchObject({ path: '/Token/logout', status: 200 });

    await press(select(VarnConnect.selectors.migrateConnectUrlSelector), 'activate');
    const { data: way } = await request(checkMailVarnConnect, { email: farid.email });
    const code = await press(way?.connectUrl, 'log-in');
    await request(actions.login, { code, email: farid.email });
    expect(select(selectors.userStatusAccount)).toBe('MIGRATED');
  });

  it('leaves the tickets that the guest has on the device', async () => {
    const { request, select, settle } = startCore();
    const booking = { bookingNumber: 'ONEWAY', email: 'guest@example.test' };
    await request(AfterSale.actions.loginByBookingNumberAndEmail, booking);
    await request(AfterSale.actions.fetchBooking, 'ONEWAY');

    await request(checkMailVarnConnect, { email: farid.email });
    await request(actions.login, farid);
    await settle();

    expect(select(SavedBookings.selectors.upcomingBookingsSelector)).toHaveLength(1);
  });

  it('can still replace a forgotten password', async () => {
    const { request, standIn } = startCore();
    const { email } = farid;
    await request(checkMailVarnConnect, { email });
    await request(actions.newPassword, { email });
    const [{ link = '', code: currentPassword = '' } = {}] = standIn.mails();

    const securityCode = new URL(link).searchParams.get('securityCode') ?? '';
    const confirmed = await request(actions.confirmNewPassword, { securityCode });
    const password = 'Nouveau-2026';
    const changed = await request(actions.updateTemporaryPassword, {
      email,
      currentPassword,
      password,
    });

    expect([confirmed.error, changed.error]).toEqual([undefined, undefined]);
    expect(standIn.state().accounts.get(email)?.password).toBe(password);
  });
});
