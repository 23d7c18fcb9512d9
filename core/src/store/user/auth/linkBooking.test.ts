import { getApi } from '#core/api';
import { createdBooking } from '#core/store/sale/booking/state';
import { startCore } from '#core/testing/startCore';
import { ALICE } from '#core/testing/startCustomer';
import { User } from '..';
import { holdSeat } from '../testing/holdSeat';

const { actions, selectors } = User;

async function startSale() {
  const core = startCore();
  const booking = await holdSeat(core);

  const isInAccount = () =>
    core.standIn.state().accounts.get(ALICE.email)?.bookingNumbers.includes(booking.bookingNumber);
  return { ...core, booking, isInAccount };
}

it.each([
  ['the link', '/Crm/linkBooking', false],
  ['the account', '/Crm/getAccount', true],
])(
  'takes the booking into the account, at a second try when %s failed',
  async (_, path, isLinked) => {
    const { request, select, standIn, isInAccount } = await startSale();
    standIn.play({ match: { path }, play: 'status', status: 500 });

    expect((await request(actions.login, ALICE)).error?.content.message).toBe('SERVER_ERROR');
    expect(select(selectors.hasTokenSelector)).toBe(false);
    expect(select(selectors.userStatusSelector)).toBe('error');
    expect(isInAccount()).toBe(isLinked);

    expect((await request(actions.login, ALICE)).data?.firstName).toBe('Alice');
    expect(isInAccount()).toBe(true);
  },
);

it("links the booking under its contact's e-mail, which may not be the customer's", async () => {
  const { booking, dispatch, request } = await startSale();
  const email = 'guest@example.test';
  dispatch(createdBooking({ ...booking, customer: { ...booking.customer!, email } }));
  const link = jest.spyOn(getApi(), 'crmLinkBooking');

  await request(actions.login, ALICE);

  expect(link.mock.calls[0]?.[1]).toEqual({ booking: booking.bookingNumber, email });
});
