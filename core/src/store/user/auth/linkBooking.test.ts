import { startCore } from '../../../testing/startCore';
import { ALICE } from '../../../testing/startCustomer';
import { User } from '..';
import { holdSeat } from '../testing/holdSeat';

const { actions, selectors } = User;

async function startSale() {
  const core = startCore();
  const booking = await holdSeat(core);

  const isInAccount = () =>
    core.standIn.state().accounts.get(ALICE.email)?.bookingNumbers.includes(booking.bookingNumber);
  return { ...core, isInAccount };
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
