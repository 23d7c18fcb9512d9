import type { Action } from '@reduxjs/toolkit';
import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { ALICE, startCustomer } from '#core/testing/startCustomer';
import { startTraveller } from '#core/store/afterSale/testing/startTraveller';
import type { RequestStatus } from '#core/store/request';
import type { RootState } from '#core/store/state';

const { AfterSale, User } = Store;

interface Request {
  core: ReturnType<typeof startCore>;
  action: Action;
  path: string;
  statusSelector(state: RootState): RequestStatus | undefined;
}

const RECREDIT = {
  path: '*/refundVoucher/*',
  statusSelector: AfterSale.selectors.refundVoucherStatusSelector,
};
const PASSWORD = { path: '*/updatePassword', statusSelector: User.selectors.userStatusSelector };
const password = 'Nouveau-2026';

const REQUESTS: [name: string, prepare: () => Promise<Request>][] = [
  [
    'a cancellation',
    async () => {
      const core = await startTraveller('REFUND');
      const segments = core.opened.outbound.segments.map(train => train.serviceIdentifier);
      return {
        core,
        action: AfterSale.actions.cancelJourneysBooking({ segments }),
        path: '*/cancelJourneys',
        statusSelector: AfterSale.selectors.bookingStatusSelector,
      };
    },
  ],
  [
    "a recredit of a booking's voucher",
    async () => {
      const core = await startTraveller('SOLDIT');
      const { data: vouchers } = await core.request(AfterSale.actions.fetchVouchers);
      return { ...RECREDIT, core, action: AfterSale.actions.refundVoucher(vouchers![0]!.code) };
    },
  ],
  [
    "a recredit of an account's voucher",
    async () => {
      const core = await startCustomer();
      await core.request(User.actions.fetchVouchers);
      const vouchers = core.select(User.selectors.userVouchersSelector);
      const { code, associatedBookingNumber } = vouchers.find(one => one.refundableStatus)!;
      const action = AfterSale.actions.refundVoucher(code, associatedBookingNumber);
      return { ...RECREDIT, core, action };
    },
  ],
  [
    'a new password',
    async () => {
      const action = User.actions.updatePassword({ currentPassword: ALICE.password, password });
      return { ...PASSWORD, core: await startCustomer(), action };
    },
  ],
  [
    'a new password in place of a temporary one',
    async () => {
      const core = startCore();
      await core.request(User.actions.newPassword, ALICE);
      const currentPassword = core.standIn.mails()[0]!.code!;
      const action = User.actions.updateTemporaryPassword({ ...ALICE, currentPassword, password });
      return { ...PASSWORD, core, action };
    },
  ],
  [
    'a deletion of the account',
    async () => ({
      core: await startCustomer(),
      action: User.actions.deleteAccount(),
      path: '*/deleteAccount',
      statusSelector: User.selectors.userStatusSelector,
    }),
  ],
];

/** Returns how the request has ended after this time. */
async function send({ core, action, statusSelector }: Request, ms = 0) {
  core.dispatch(action);
  await core.pass(ms);
  return core.select(statusSelector);
}

describe.each(REQUESTS)('%s', (_, prepare) => {
  it.each([
    ['before the next try', 15_000],
    ['during the next try', 0],
  ])('succeeds at the next try if the first one is done late, %s', async (__, pause) => {
    const request = await prepare();
    const { pass, standIn } = request.core;
    const match = { path: request.path };
    standIn.play({ match, play: 'lateWork', ms: 40_000 });
    expect(await send(request, 30_000)).toBe('error');

    await pass(pause);
    standIn.play({ match, play: 'lateWork', ms: 20_000 });
    expect(await send(request, 20_000)).toBe('success');
  });

  it('fails if it is refused after a try that never arrived', async () => {
    const request = await prepare();
    const { standIn } = request.core;
    const match = { path: request.path };
    standIn.play({ match, play: 'cutBefore' });
    standIn.play({ match, play: 'status', status: 400, body: { code: 1033 } });

    expect([await send(request), await send(request)]).toEqual(['error', 'error']);
  });
});

it.each([
  ['if the account is still known', []],
  ['while nobody can tell', [{ match: { path: '*/checkConnect' }, play: 'cutBefore' }]],
] as const)(
  'does not take the end of the session for the deletion of the account, %s',
  async (_, faults) => {
    const core = await startCustomer();
    for (const fault of faults) core.standIn.play(fault);
    core.standIn.play({ match: { path: '*/deleteAccount' }, play: 'cutBefore' });
    expect((await core.request(User.actions.deleteAccount)).error).toBeDefined();

    core.device.clearCookies();
    expect((await core.request(User.actions.deleteAccount)).error).toBeDefined();
  },
);
