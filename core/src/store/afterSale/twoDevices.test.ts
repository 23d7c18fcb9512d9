import { SEED_CONTACT } from '@zenta/stand-in';
import { getApi } from '#core/api';
import { Store } from '#core/index';
import { dataOf } from '#core/store/responses';
import { failureIn, newCard } from '#core/store/sale/testing/startBuyer';
import { startCustomer } from '#core/testing/startCustomer';
import { fromApiResponseToBookingToken } from './auth/workers';
import { toRebookRequest } from './booking/rebookRequest';
import { openBooking } from './testing/openBooking';
import { startTraveller, type Traveller } from './testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

const onePet = { children: 0, nbBabies: 0, pets: 1 };
const optins = { refusedCommercialInfos: true, acceptedCommercialInfos: false };

/** Another device, which has opened the same booking by its e-mail, chooses another train. */
async function exchangeElsewhere({ opened, otherTrain }: Traveller) {
  const { bookingNumber, passengers, outbound: travel } = opened;
  const api = getApi();
  const login = { bookingNumber, email: SEED_CONTACT };
  const pair = await api.getBookingTokenByBookingNumberAndEmail(dataOf(await api.login()), login);
  const { token } = fromApiResponseToBookingToken(dataOf(pair));
  const choice = { direction: 'outbound', service: await otherTrain('outbound') } as const;
  const body = toRebookRequest(choice, { travel, passengers, areBothExchanged: false });
  return dataOf(await api.afterSaleRebookBooking(token, bookingNumber, body));
}

const paid = ({ standIn, opened }: Traveller) =>
  standIn.state().bookings.get(opened.bookingNumber)?.paid;

it.each<[string, (traveller: Traveller) => Promise<object>]>([
  ['saves the marketing choices', ({ request }) => request(actions.updateOptins, optins)],
  ['pays', ({ request }) => request(actions.makePayment, newCard())],
  ['confirms', ({ request }) => request(actions.confirmBooking, 'ONEWAY')],
  [
    'adds a voucher',
    async ({ dispatch, select, settle }) => {
      dispatch(actions.addBookingVoucher('AVOIR10'));
      await settle();
      return { error: { content: { message: select(selectors.bookingErrorSelector) } } };
    },
  ],
])(
  'shows the cart again to a traveller who %s when another device has exchanged the train',
  async (_, goOn) => {
    const traveller = await startTraveller('ONEWAY');
    const { begin, booking, request } = traveller;
    await begin({ requiresAddingPassengers: true });
    await request(actions.addBookingPassengers, onePet);
    const before = paid(traveller);
    const { outbound } = await exchangeElsewhere(traveller);

    expect(failureIn(await goOn(traveller))).toBe('CART_CHANGED');
    expect(paid(traveller)).toBe(before);
    expect(booking().outbound.segments[0]?.serviceIdentifier).toBe(
      outbound.segments[0]?.serviceIdentifier,
    );
  },
);

const bags = { direction: 'outbound' as const, options: [{ id: 'luggage', quantity: 2 }] };

it.each<[string, (traveller: Traveller) => Promise<object>]>([
  ['options', ({ request }) => request(actions.submitOptions, bags)],
  ['marketing choices', ({ request }) => request(actions.updateOptins, optins)],
  ['voucher', ({ request }) => request(actions.addBookingVoucher, 'AVOIR10')],
  ['pet', ({ request }) => request(actions.addBookingPassengers, onePet)],
  ['new name', ({ sendContacts }) => sendContacts({ firstName: 'Zoé' })],
  [
    'second exchange',
    async ({ otherTrain, request }) => {
      const service = await otherTrain('inbound');
      return request(actions.rebookBooking, { direction: 'inbound', service });
    },
  ],
])("saves no %s for an exchange that the customer's tablet has ended", async (_, goOn) => {
  const traveller = await startTraveller('RETURN', await startCustomer());
  const { begin, exchange, request, select } = traveller;
  await request(actions.loginByBookingNumberAndCrm, 'RETURN');
  await begin({ requiresOutboundExchange: true });
  await exchange('outbound');

  await getApi().afterSaleGetBooking(select(selectors.tokenSelector)!, 'RETURN');

  expect(failureIn(await goOn(traveller))).toBe('CHANGE_EXPIRED');
});

it('takes nothing for a change that another device has paid meanwhile', async () => {
  const traveller = await startTraveller('ONEWAY');
  const { request, select, pass } = traveller;
  await request(actions.addBookingPassengers, onePet);
  await pass(1000);
  await getApi().makePayment(select(selectors.tokenSelector)!, 'ONEWAY', newCard());
  const before = paid(traveller);

  expect(failureIn(await request(actions.updateOptins, optins))).toBeUndefined();
  expect((await request(actions.makePayment, newCard())).data).toEqual({ challenge: false });
  expect(paid(traveller)).toBe(before);
});

it.each<[string, (traveller: Traveller) => Promise<unknown>]>([
  ['made one', ({ request }) => request(actions.addBookingPassengers, onePet)],
  [
    'given one up without a network',
    async ({ request, standIn }) => {
      standIn.setOffline(true);
      await request(actions.revertAfterSale);
      standIn.setOffline(false);
    },
  ],
  [
    'lost one an hour ago',
    async ({ pass, request, standIn }) => {
      standIn.play({ match: { path: '*/addPassengers' }, play: 'cutBefore' });
      await request(actions.addBookingPassengers, onePet);
      await pass(3_600_000);
    },
  ],
  [
    'had no session to send one',
    async ({ pass, request, standIn }) => {
      await pass(1_800_000);
      standIn.play({ match: { path: '/Token/refreshToken' }, play: 'cutBefore' });
      await request(actions.addBookingPassengers, onePet);
    },
  ],
  [
    'chosen no seat',
    async ({ dispatch }) => {
      dispatch(actions.updateBookingSeats());
      dispatch(actions.bypassedUpdateBookingSeats());
    },
  ],
])('leaves the change of another device alone after it has %s itself', async (_, before) => {
  const traveller = await startTraveller('ONEWAY');
  await before(traveller);
  await traveller.pass(1000);
  await exchangeElsewhere(traveller);

  await openBooking(traveller, 'ONEWAY');
  expect(traveller.standIn.state().bookings.get('ONEWAY')?.change).toBeDefined();
});
