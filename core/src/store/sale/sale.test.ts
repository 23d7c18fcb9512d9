import type { Action } from '@reduxjs/toolkit';
import type { Fault } from '@zenta/stand-in';
import { network } from '#core/assets/network';
import { APIAuth } from '#core/store/APIAuth';
import { savedBookingsSlice } from '#core/store/savedBookings/selectors';
import { User } from '#core/store/user';
import { startCustomer } from '#core/testing/startCustomer';
import { Sale } from '.';
import { EMAIL, fillInContacts } from './testing/pricedSteps';
import { applePay, newCard, savedCard, startBuyer, type Buyer } from './testing/startBuyer';

const { actions, selectors } = Sale;

it('takes a customer from the search of a return trip to the tickets', async () => {
  const buyer = await startBuyer(await startCustomer());
  const { dispatch, request, select, settle } = buyer;
  const passengers = [{ type: 'C' as const }, { type: 'A' as const }];
  await buyer.search(
    buyer.trip('parisSud', 'marseille', { inboundDate: '2026-05-22', passengers, nbBabies: 1 }),
  );

  for (const direction of ['outbound', 'inbound'] as const) {
    await buyer.book(direction);
    dispatch(actions.fetchOptions(direction));
    await settle();
    await request(actions.submitOptions, direction, [{ id: 'luggage', quantity: 1 }]);
    await settle();
  }
  await fillInContacts(buyer);
  dispatch(actions.addBookingVoucher('AVOIR10'));
  dispatch(actions.fetchPaymentMethods());
  await settle();
  expect(select(selectors.isAppApplePayPaymentAcceptedSelector)).toBe(true);

  const [card] = select(User.selectors.userFavouriteCardsSelector)!;
  const payment = await request(actions.makeTokenPayment, savedCard(card!.obfuscatedCardNumber));
  expect(payment.data).toEqual({ challenge: false });

  const { data: paid } = await request(actions.fetchBooking);
  expect(paid).toMatchObject({ totalPriceToBePaid: 0, totalVoucher: 10, nbBabies: 1 });
  expect(paid?.expiryTimestamp).toBeUndefined();
  expect(select(selectors.inboundHasLuggageSelector)).toBe(true);

  const { bookingNumber } = paid!;
  await request(actions.fetchTickets, { bookingNumber, email: EMAIL });
  expect(select(selectors.outboundTicketsSelector)?.[0]?.passengers).toHaveLength(2);
  expect(select(selectors.inboundTicketsSelector)?.[0]?.passengers).toHaveLength(2);
  expect(select(savedBookingsSlice).ticketsByNumber).toHaveProperty(bookingNumber);
});

it('keeps only the content blocks after a reset, and the search form after a cancellation', async () => {
  const buyer = await startBuyer();
  const { dispatch, select, settle } = buyer;
  const fresh = select(state => state.sale);
  dispatch(actions.fetchBlocCms(['FLEX_MODAL']));
  await buyer.reachCart();
  const { blockCms, journeySearch } = select(state => state.sale);
  const { bookingNumber } = buyer.booking()!;

  dispatch(actions.cancelSale());
  await settle();
  expect(buyer.standIn.state().bookings.has(bookingNumber)).toBe(false);
  expect(select(state => state.sale)).toEqual({
    ...fresh,
    blockCms,
    journeySearch: { ...fresh.journeySearch, params: journeySearch.params },
  });

  await buyer.reachCart();
  dispatch(actions.resetSale());
  expect(select(state => state.sale)).toEqual({ ...fresh, blockCms });
  expect(select(selectors.bookingIsResetSelector)).toBe(true);
});

describe('no slice stays loading', () => {
  function everyRequest(buyer: Buyer): Action[] {
    const params = buyer.trip('parisSud', 'marseille');
    const { parisSud: origin, marseille: destination } = network.codes;
    const [begin, end] = ['2026-05-20', '2026-05-22'];
    const { departureStation, arrivalStation, packages } = buyer.trains()[0]!;
    const seats = { serviceName: '6101', departureStation, arrivalStation, passengers: [] };
    const match = { matchingId: 'match-ok', token: 't' };
    const bookingNumber = buyer.booking()?.bookingNumber;
    const contacts = buyer.select(selectors.contactFormSelector);

    return [
      actions.fetchJourneys({ params }),
      actions.fetchCalendarPrices({ origin, destination, direction: 'outbound', begin, end }),
      actions.fetchCalendarPivotPrices({
        origin,
        destination,
        outboundBeginDate: begin,
        outboundEndDate: end,
        inboundBeginDate: begin,
        inboundEndDate: end,
      }),
      actions.fetchZentaland({ ...params, nbAnimal: 0, nbBabies: 0 }, []),
      actions.fetchBlocCms(['FLEX_MODAL']),
      actions.selectPackage('inbound', packages[0]!, '1.0.0'),
      actions.fetchOptions('outbound'),
      actions.fetchOptions('inbound'),
      actions.submitOptions('outbound', [{ id: 'luggage', quantity: 1 }]),
      actions.submitBothDirectionOptions([], []),
      actions.updateBookingContacts(contacts!),
      actions.addBookingVoucher('PROMO5'),
      actions.deleteBookingVoucher('PROMO5'),
      actions.revertOptions('outbound'),
      actions.revertOptions('inbound'),
      actions.revertTravels('outbound'),
      actions.revertTravels('inbound'),
      actions.refreshBooking(),
      actions.fetchPaymentMethods(),
      actions.initApplePayment(),
      actions.makePayment(newCard()),
      actions.makeTokenPayment(savedCard('1112')),
      actions.makeApplePayment(applePay()),
      actions.confirmBooking(bookingNumber),
      actions.fetchBooking(),
      actions.fetchTickets({ bookingNumber, email: EMAIL }),
      actions.fetchTickets({ bookingNumber }),
      actions.preOrder({ ...seats, email: EMAIL }),
      actions.assignSellers(match),
      actions.assignDirectSellers(seats),
      actions.fetchJourney({ params }),
      actions.declineMatching(match),
      actions.selectPackage('outbound', packages[0]!, '1.0.0'),
    ];
  }

  const always = (play: Fault['play'], status?: number) => (buyer: Buyer) =>
    buyer.standIn.play({ match: { path: '*' }, play, status, times: 0 });

  it.each<[string, (buyer: Buyer) => void]>([
    ['the back end fails', always('status', 500)],
    ['it never responds', always('silence')],
    ['it responds without a body', always('empty')],
    ['its responses are cut in half', always('malformed')],
    ['it refuses the token', always('unauthorized')],
    [
      'no token can be had',
      buyer => {
        always('cutBefore')(buyer);
        buyer.dispatch(APIAuth.actions.logout());
      },
    ],
    ['there is no booking', ({ dispatch }) => dispatch(actions.resetBooking())],
  ])('when %s', async (_, spoil) => {
    const buyer = await startBuyer();
    await buyer.reachCart();
    const requests = everyRequest(buyer);
    // The hold must outlast all the waiting.
    buyer.standIn.changeSettings({ holdSeconds: 3600 });
    await buyer.request(actions.refreshBooking);
    spoil(buyer);

    for (const request of requests) {
      buyer.dispatch(request);
      // The timeout of the request, and that of reading the booking again.
      await buyer.pass(60_000);

      const { options, ...slices } = buyer.select(state => state.sale);
      const stuck = Object.entries({ ...slices, ...options })
        .filter(([, slice]) => 'status' in slice && slice.status === 'loading')
        .map(([name]) => `${name} after ${request.type}`);
      expect(stuck).toEqual([]);
    }
  });
});
