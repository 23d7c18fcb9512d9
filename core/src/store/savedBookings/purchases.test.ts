import { Store } from '#core/index';
import { settings } from '#core/settings';
import { newCard, startBuyer, type Buyer } from '#core/store/sale/testing/startBuyer';
import { savedTicketsByNumberSelector } from './selectors';

const { Sale, SavedBookings } = Store;
const DAY_MS = 86_400_000;

async function startPaying(card: string) {
  const buyer = await startBuyer();
  await buyer.reachCart();
  const { bookingNumber } = buyer.booking()!;
  const { data } = await buyer.request(Sale.actions.makePayment, newCard(card));

  return {
    ...buyer,
    hasTickets: () => bookingNumber in buyer.select(savedTicketsByNumberSelector),
    passChallenge: () =>
      buyer.device(settings.SALES_API_URL + data?.secureUrl, {
        method: 'POST',
        body: new URLSearchParams({ choice: 'accept' }),
      }),
  };
}

async function openAppAgain({ dispatch, restart, settle }: Buyer) {
  await restart();
  dispatch(SavedBookings.actions.refreshUpcomingBookingsNonCrm());
  await settle();
}

it('finds a booking whose payment lost its response, also days later', async () => {
  const buyer = await startPaying('5550');
  buyer.standIn.setOffline(true);
  await openAppAgain(buyer);
  jest.setSystemTime(Date.now() + 2 * DAY_MS);
  await openAppAgain(buyer);

  buyer.standIn.setOffline(false);
  await openAppAgain(buyer);
  expect(buyer.hasTickets()).toBe(true);
});

it("finds a booking that was paid at the bank's page after the app was closed", async () => {
  const buyer = await startPaying('2227');
  await openAppAgain(buyer);
  expect(buyer.select(SavedBookings.selectors.upcomingBookingsSelector)).toEqual([]);

  await buyer.passChallenge();
  await openAppAgain(buyer);
  expect(buyer.hasTickets()).toBe(true);
});

it('stops asking for a booking that was never paid', async () => {
  const buyer = await startPaying('3332');
  jest.setSystemTime(Date.now() + DAY_MS);
  await openAppAgain(buyer);
  const requests = buyer.sent('/getBookingsAndTickets').length;

  await openAppAgain(buyer);
  await buyer.pass(DAY_MS);
  expect(buyer.sent('/getBookingsAndTickets')).toHaveLength(requests);
});
