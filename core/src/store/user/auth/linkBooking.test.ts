import { startCore } from '../../../testing/startCore';
import { ALICE } from '../../../testing/startCustomer';
import { getApi } from '../../../api';
import { network } from '../../../assets/network';
import { dataOf } from '../../putResult';
import { createdBooking } from '../../sale/booking/actions';
import { User } from '..';

const { actions, selectors } = User;

/** A guest with a seat that is held, and not yet paid. */
async function startSale() {
  const core = startCore();
  const { login, saleJourneySearch, saleCreateBooking } = getApi();
  const token = dataOf(await login());
  const { outbound } = dataOf(
    await saleJourneySearch(token, {
      origin: { UICStationCode: network.codes.paris },
      destination: { UICStationCode: network.codes.marseille },
      outboundDate: '2026-06-01',
      passengers: [{ type: 'A' }],
    }),
  );
  const choice = { service: outbound[0]!, package: { productFamilyId: 'NEXT' as const } };
  const booking = dataOf(await saleCreateBooking(token, { ...choice, appVersion: '1.0.0' }));
  core.dispatch(createdBooking(booking));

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
