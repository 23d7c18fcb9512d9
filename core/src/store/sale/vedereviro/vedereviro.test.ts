import type { Fault } from '@zenta/stand-in';
import { network } from '#core/assets/network';
import { Sale } from '..';
import { EMAIL, fillInContacts } from '../testing/pricedSteps';
import { failureIn, newCard, startBuyer, type Buyer } from '../testing/startBuyer';

const { actions, selectors } = Sale;
const GONE = 'VEDEREVIRO_TICKET_NO_LONGER_AVAILABLE';
const LINK = { matchingId: 'match-ok', token: 't' };

/** Uses the stand-in's line that has every kind of full train. */
async function seatsOn({ search, trains, trip }: Buyer, serviceName: string) {
  const params = trip('parisEst', 'dijon');
  await search(params);
  const { departureStation, arrivalStation } = trains().find(({ id }) =>
    id.startsWith(serviceName),
  )!;
  return { serviceName, departureStation, arrivalStation, passengers: params.passengers };
}

const byLink = (matchingId: string) => (buyer: Buyer) =>
  buyer.request(actions.assignSellers, { ...LINK, matchingId });

const directly = (serviceName: string) => async (buyer: Buyer) =>
  buyer.request(actions.assignDirectSellers, await seatsOn(buyer, serviceName));

it.each([
  ['from a link, without a search before', byLink('match-ok'), 't'],
  ['from the results', directly('7913'), undefined],
])('buys a resold seat %s', async (_, assign, token) => {
  const buyer = await startBuyer();
  const { dispatch, request, select, sent, settle } = buyer;
  const { matchingId, seats } = (await assign(buyer)).data!;
  await settle();
  const recap = select(selectors.vedereviroBookingRecapSelector);

  await buyer.book('outbound', select(selectors.vedereviroJourneySearchServiceSelector));
  dispatch(actions.fetchOptions('outbound'));
  await request(actions.submitOptions, 'outbound', []);
  await fillInContacts(buyer);
  await request(actions.refreshBooking);
  await request(actions.makePayment, newCard());
  const { data: paid } = await request(actions.fetchBooking);

  expect(paid).toMatchObject({ isTicketAvailable: true, price: recap?.totalPrice });
  expect(paid?.outbound.segments[0]?.seatMapPassengers[0]?.seat?.number).toBe(seats[0]?.seat);
  expect(sent('/createbooking')[0]?.body.vedereviro).toEqual({ matchingId, token });
  for (const path of ['/productsearch', '/refreshBooking'])
    expect(sent(path)[0]?.body.vedereviroMatchingId).toBe(matchingId);
});

it.each([
  ['leaves an open purchase alone', 'match-gone', true],
  ['replaces an open purchase', 'match-ok', false],
])('a link %s (%s)', async (_, matchingId, isKept) => {
  const buyer = await startBuyer();
  await buyer.reachCart();
  await byLink(matchingId)(buyer);

  expect(!!buyer.booking()).toBe(isKept);
  expect(buyer.trains()).toHaveLength(isKept ? 8 : 0);
});

it.each<[string, ReturnType<typeof byLink>, string, Omit<Fault, 'match'> | null]>([
  ['a link whose seat is gone', byLink('match-gone'), GONE, null],
  ['a link refused with a message only', byLink('match-text'), 'Cette offre est suspendue.', null],
  ['a link without a network', byLink('match-ok'), 'unknown', { play: 'cutBefore' }],
  ['a link with an empty response', byLink('match-ok'), 'unknown', { play: 'empty' }],
  [
    "a link that meets a proxy's error page",
    byLink('match-ok'),
    'SERVER_ERROR',
    { play: 'status', status: 502, body: '<html></html>' },
  ],
  ['a seat that is taken meanwhile', directly('7915'), GONE, null],
  ['a seat refused in words', directly('7917'), 'La revente est suspendue sur ce train.', null],
  ['a seat without a network', directly('7913'), 'NETWORK_ERROR', { play: 'cutBefore' }],
])('fails for %s', async (_, assign, failure, fault) => {
  const buyer = await startBuyer();
  if (fault) buyer.standIn.play({ match: { path: '*/assignSellers*' }, ...fault });

  expect(failureIn(await assign(buyer))).toBe(failure);
  expect(buyer.select(selectors.vedereviroErrorMessageSelector)).toBe(failure);
});

it('offers only the waiting list on a return, since resold seats start a new booking', async () => {
  const { search, select, trip } = await startBuyer();
  await search({ ...trip('dijon', 'parisEst'), inboundDate: '2026-05-25' });

  expect(select(selectors.hasVedereviroStandardSelector('inbound'))).toBe(true);
  expect(select(selectors.hasVedereviroDirectSelector('inbound'))).toBe(false);
});

it('reserves one seat for a double tap', async () => {
  const buyer = await startBuyer();
  const seats = await seatsOn(buyer, '7913');
  buyer.dispatch(actions.assignDirectSellers(seats));

  expect((await buyer.request(actions.assignDirectSellers, seats)).data).toBeDefined();
  expect(buyer.sent('/assignSellersDirect')).toHaveLength(1);
});

it('declines an offer, and leaves it out of the next booking', async () => {
  const buyer = await startBuyer();
  const { request, select, standIn } = buyer;
  await byLink('match-ok')(buyer);
  await buyer.settle();
  standIn.play({ match: { path: '*/declineMatching' }, play: 'status', status: 204 });

  expect(failureIn(await request(actions.declineMatching, LINK))).toBe('unknown');
  expect(failureIn(await request(actions.declineMatching, LINK))).toBeUndefined();
  expect(select(selectors.vedereviroBookingRecapSelector)).toBeUndefined();

  await buyer.reachCart();
  expect(buyer.sent('/createbooking')[0]?.body).not.toHaveProperty('vedereviro');
});

it('books another train without the offer that was left open', async () => {
  const buyer = await startBuyer();
  await byLink('match-ok')(buyer);
  await buyer.search(buyer.trip('parisSud', 'marseille'));

  expect(failureIn(await buyer.book())).toBeUndefined();
});

it('books the newest offer, and shows nothing of the one before', async () => {
  const buyer = await startBuyer();
  const offered = () => buyer.select(selectors.vedereviroJourneySearchServiceSelector);
  await byLink('match-ok')(buyer);
  const { matchingId } = (await directly('7913')(buyer)).data!;
  expect(offered()).toBeUndefined();

  await buyer.settle();
  expect(failureIn(await buyer.book('outbound', offered()))).toBeUndefined();
  expect(buyer.sent('/createbooking')[0]?.body.vedereviro).toEqual({ matchingId });
});

it('joins the waiting list once, and returns a message for the form if there is one', async () => {
  const buyer = await startBuyer();
  const wish = { ...(await seatsOn(buyer, '7909')), email: EMAIL };
  async function join() {
    const result = await buyer.request(actions.preOrder, wish);
    const isLoading = buyer.select(selectors.vedereviroIsLoadingSelector);
    const shown = buyer.select(selectors.vedereviroErrorMessageSelector);
    return { ...result.data, failure: failureIn(result), shown, isLoading };
  }

  buyer.standIn.play({ match: { path: '*/preorder' }, play: 'silence' });
  buyer.dispatch(actions.preOrder(wish));
  // The form was closed, and opens again.
  buyer.dispatch(actions.resetVedereviro());

  expect(await join()).toEqual({ waitingSlot: 1, isLoading: false });
  expect(await join()).toEqual({
    shown: 'VEDEREVIRO_USER_ALREADY_ON_THE_WAITING_LIST',
    isLoading: false,
  });
  const page = '<html>Bad gateway</html>';
  buyer.standIn.play({ match: { path: '*/preorder' }, play: 'status', status: 502, body: page });
  expect(await join()).toEqual({ failure: 'SERVER_ERROR', isLoading: false });
  buyer.standIn.setOffline(true);
  expect(await join()).toEqual({ failure: 'NETWORK_ERROR', isLoading: false });
});

it.each([
  ['7921', { ok: true }],
  ['7923', { ok: false, status: 409 }],
])('returns the response to the sales-opening alert of %s', async (serviceName, response) => {
  const { dispatch, request, standIn } = await startBuyer();
  const { parisEst: origin, dijon: destination } = network.codes;
  const alert = { email: EMAIL, serviceName, origin, destination, date: '2026-05-20' };

  standIn.play({ match: { path: '*/Sale/register' }, play: 'silence' });
  dispatch(actions.registerSalesOpeningNotification({ ...alert, serviceName: 'abandoned' }));
  expect((await request(actions.registerSalesOpeningNotification, alert)).data).toMatchObject(
    response,
  );
});
