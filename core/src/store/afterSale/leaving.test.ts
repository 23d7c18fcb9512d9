import { createHmac } from 'node:crypto';
import { SEED_CONTACT } from '@zenta/stand-in';
import { Store } from '#core/index';
import { pickSeats } from '#core/store/common/booking/testing/seatMap';
import { failureIn } from '#core/store/sale/testing/startBuyer';
import type { RootState } from '#core/store/state';
import { startCustomer } from '#core/testing/startCustomer';
import { openBooking } from './testing/openBooking';
import { startTraveller, type Traveller } from './testing/startTraveller';

const { actions, selectors } = Store.AfterSale;
const { loadSavedBookingInAfterSale, loadSavedTicketsInAfterSale } = Store.SavedBookings.actions;

const onePet = { children: 0, nbBabies: 0, pets: 1 };

/** Each request, by the end of its path. */
const REQUESTS: Record<string, (traveller: Traveller) => unknown> = {
  booking: ({ dispatch }) => dispatch(actions.fetchBooking('TODAY1')),
  bookingWithoutRevert: ({ dispatch }) => dispatch(actions.fetchBookingWithoutRevert('TODAY1')),
  addPassengers: ({ dispatch }) => dispatch(actions.addBookingPassengers(onePet)),
  updatecontacts: ({ sendContacts }) => void sendContacts({ firstName: 'Manon' }),
  addvoucher: ({ dispatch }) => dispatch(actions.addBookingVoucher('AVOIR10')),
  confirm: ({ dispatch }) => dispatch(actions.confirmBooking('TODAY1')),
  journeysearch: ({ dispatch }) =>
    dispatch(actions.fetchBookingJourneys({ direction: 'outbound' })),
  productsearch: ({ dispatch }) => dispatch(actions.fetchOptions('outbound')),
  getTickets: ({ dispatch }) => dispatch(actions.fetchTickets()),
  GetServiceInfo: ({ dispatch }) =>
    dispatch(actions.fetchServiceInfo({ bookingNumber: 'TODAY1', direction: 'outbound' })),
  'Calendar/prices': ({ dispatch, opened: { outbound } }) =>
    dispatch(
      actions.fetchCalendarPrices({
        direction: 'outbound',
        origin: outbound.departureStation.UICStationCode,
        destination: outbound.arrivalStation.UICStationCode,
        begin: '2026-06-01',
        end: '2026-06-01',
      }),
    ),
};

const WAYS_TO_ANOTHER: Record<string, (traveller: Traveller) => Promise<unknown>> = {
  'from the list': traveller => openBooking(traveller, 'PETKID'),
  'by a link': ({ request }) => request(actions.loginByDeeplink, { encryptedData: 'enc+PETKID' }),
};

const isLoading = (state: RootState) => JSON.stringify(state.afterSale).includes('"loading"');

describe.each(Object.entries(WAYS_TO_ANOTHER))('once another booking is opened %s', (_, open) => {
  it.each(Object.entries(REQUESTS))('a late response to %s changes nothing', async (path, ask) => {
    const traveller = await startTraveller('TODAY1');
    const { select, settle, pass, standIn } = traveller;
    standIn.play({ match: { path: `*/TODAY1/${path}` }, play: 'delay', ms: 1000 });
    ask(traveller);
    await settle();

    // A confirmation goes on until its outcome is known.
    const shown = () => ({ ...select(state => state.afterSale), bill: undefined });
    await open(traveller);
    await settle();
    const before = shown();
    await pass(1000);

    expect(standIn.log().filter(({ fault }) => fault)).toHaveLength(1);
    expect(shown()).toEqual(before);
    expect(select(Store.Payment.selectors.isPayingSelector)).toBe(false);
    expect([select(selectors.bookingNumberSelector), select(isLoading)]).toEqual(['PETKID', false]);
  });

  it('nothing of the previous one is left, and its stored copy does not come back', async () => {
    const traveller = await startTraveller('TODAY1');
    const { dispatch, request, select, pass, begin, search } = traveller;
    await request(actions.fetchTickets);
    await begin({ requiresOutboundExchange: true });
    await search('outbound');
    dispatch(loadSavedBookingInAfterSale('TODAY1'));
    dispatch(loadSavedTicketsInAfterSale('TODAY1'));

    await open(traveller);
    await pass(2000);

    expect(select(selectors.bookingNumberSelector)).toBe('PETKID');
    expect(select(selectors.outboundTicketsSelector)).toBeUndefined();
    expect(select(selectors.journeySearchParamsSelector)).toBeUndefined();
    expect(select(selectors.currentTunnelSelector)).toBe('initial');
  });
});

it('does not let a slow login take the place of the booking opened after it', async () => {
  const { dispatch, request, select, settle, pass, standIn } = await startCustomer();
  standIn.play({ match: { path: '*/getTokenBookingByMail' }, play: 'delay', ms: 1000 });
  dispatch(actions.loginByBookingNumberAndEmail({ bookingNumber: 'ONEWAY', email: SEED_CONTACT }));
  await settle();

  dispatch(actions.resetAfterSale());
  await request(actions.loginByBookingNumberAndCrm, 'RETURN');
  await request(actions.fetchBooking, 'RETURN');
  await pass(1000);

  expect(select(selectors.bookingNumberSelector)).toBe('RETURN');
});

it("closes the booking at the customer's logout, and a late response does not open it again", async () => {
  const { dispatch, select, settle, pass, standIn } = await startTraveller(
    'ONEWAY',
    await startCustomer(),
  );
  standIn.play({ match: { path: '*/addPassengers' }, play: 'delay', ms: 1000 });
  dispatch(actions.addBookingPassengers(onePet));
  await settle();

  dispatch(Store.User.actions.logout());
  await pass(1000);

  expect(select(selectors.bookingIsResetSelector)).toBe(true);
});

it.each(Object.entries(REQUESTS))('ends the request %s when there is no token', async (_, ask) => {
  const traveller = await startTraveller('TODAY1');
  traveller.dispatch(actions.logout());

  ask(traveller);
  await traveller.settle();

  expect(traveller.select(isLoading)).toBe(false);
  expect(Object.values(traveller.select(selectors.errorsSelector))).toContain(
    'No bookingToken found, you need to login first',
  );
});

it.each(['pet', 'seat'])('keeps a %s that is added while the booking is read', async kind => {
  const traveller = await startTraveller('ONEWAY');
  const { dispatch, request, settle, pass, standIn, booking, onBackEnd, opened } = traveller;
  const seats = await pickSeats(traveller, 'AfterSale');
  standIn.play({ match: { path: '*/ONEWAY/booking' }, play: 'delay', ms: 5000 });
  dispatch(actions.fetchBooking('ONEWAY'));
  await settle();

  await (kind === 'pet' ? request(actions.addBookingPassengers, onePet) : seats.submit());
  await pass(5000);

  expect(booking().price).toBeGreaterThan(opened.price);
  expect(booking()).toEqual(await onBackEnd());
});

describe('a change that is given up', () => {
  it('leaves the booking as it was, and is never kept on the device', async () => {
    const { request, select, settle, begin, exchange, sendContacts, ...traveller } =
      await startTraveller('RETURN');
    const { opened, booking, copyOnDevice, onBackEnd } = traveller;
    await begin({ requiresOutboundExchange: true });
    await exchange('outbound');
    await request(actions.addBookingPassengers, { ...onePet, children: 1 });
    await sendContacts({ firstName: 'Basile' });
    expect(copyOnDevice()).toEqual(opened);

    expect(failureIn(await request(actions.revertAfterSale))).toBeUndefined();
    await settle();

    expect([booking(), copyOnDevice(), await onBackEnd()]).toEqual([opened, opened, opened]);
    expect(select(selectors.serviceSelector('outbound'))).toBeUndefined();
    expect(select(selectors.allOptionsStatusSelector)).toBe('success');
  });

  it('is not brought back by its late response', async () => {
    const { dispatch, request, settle, pass, standIn, booking, opened } =
      await startTraveller('ONEWAY');
    standIn.play({ match: { path: '*/addPassengers' }, play: 'delay', ms: 1000 });
    dispatch(actions.addBookingPassengers(onePet));
    await settle();

    await request(actions.revertAfterSale);
    await pass(1000);

    expect(booking()).toEqual(opened);
  });

  const addPet = async ({ dispatch }: Traveller) => dispatch(actions.addBookingPassengers(onePet));
  const takeSeat = async (traveller: Traveller) =>
    void (await pickSeats(traveller, 'AfterSale')).submit().catch(() => {});

  it.each([
    ['a response that was lost', addPet, 'cutAfter'],
    ['one that was still awaited', addPet, 'delay'],
    ['a choice of seats', takeSeat, 'cutAfter'],
  ] as const)(
    'by closing the app is dropped at the next opening, after %s',
    async (_, change, play) => {
      const traveller = await startTraveller('ONEWAY');
      const { settle, restart, standIn, onBackEnd, opened } = traveller;
      for (const path of ['*/addPassengers', '*/chooseSeats'])
        standIn.play({ match: { path }, play, ms: 60_000 });
      await change(traveller);
      await settle();

      await restart();
      traveller.dispatch(Store.Stations.actions.fetchStations());

      expect([await openBooking(traveller, 'ONEWAY'), await onBackEnd()]).toEqual([opened, opened]);
    },
  );

  describe('and reaches the back end after its revert', () => {
    async function overtakePet() {
      const traveller = await startTraveller('ONEWAY');
      const { device, dispatch, request, settle } = traveller;
      jest.mocked(fetch).mockImplementationOnce(async (...sent) => {
        await new Promise(resolve => setTimeout(resolve, 1000));
        return device(...sent);
      });
      dispatch(actions.addBookingPassengers(onePet));
      await settle();
      await request(actions.revertAfterSale);
      return traveller;
    }

    it('is reverted again', async () => {
      const { pass, booking, onBackEnd, opened } = await overtakePet();
      await pass(1000);

      expect([booking(), await onBackEnd()]).toEqual([opened, opened]);
    });

    it('shows in the cart of the next change, which stays', async () => {
      const { pass, request, booking, onBackEnd } = await overtakePet();
      await request(actions.addBookingPassengers, { children: 0, nbBabies: 1, pets: 0 });
      await pass(1000);

      expect(booking()).toMatchObject({ nbAnimal: 1, nbBabies: 1 });
      expect(booking()).toEqual(await onBackEnd());
    });
  });

  it('ends its cart, which has had the same identifier since the first request', async () => {
    const { request, select, pass, begin } = await startTraveller('ONEWAY');
    const digest = createHmac('sha256', '').update(`${Date.now()}`).digest('hex');
    expect(select(selectors.trackingCartIdSelector)).toBeUndefined();

    await begin({ requiresAddingPassengers: true });
    await pass(1000);
    await begin({ isChildAdded: true });
    expect(select(selectors.trackingCartIdSelector)).toBe(`ONEWAY|af|${digest}`);

    await request(actions.revertAfterSale);
    expect(select(selectors.trackingCartIdSelector)).toBeUndefined();
  });
});

it.each([
  ['under way', false],
  ['just confirmed', true],
])('does not show the copy on the device over a change that is %s', async (_, isConfirmed) => {
  const { dispatch, request, pass, booking, sendContacts } = await startTraveller('RETURN');
  await pass(1000);
  await sendContacts({ firstName: 'Basile' });
  if (isConfirmed) await request(actions.confirmBooking, 'RETURN');

  dispatch(loadSavedBookingInAfterSale('RETURN'));
  await pass(2000);

  expect(booking().passengers[1]?.firstName).toBe('Basile');
});

it('does not take the copy on the device for a booking that may hold a change', async () => {
  const { dispatch, request, pass, standIn, booking, select } = await startTraveller('ONEWAY');
  await pass(1000);
  standIn.play({ match: { path: '*/addPassengers' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore' });
  await request(actions.addBookingPassengers, onePet);

  dispatch(loadSavedBookingInAfterSale('ONEWAY'));
  await pass(2000);

  expect(booking().isStale).toBe(true);
  expect(select(Store.SavedBookings.selectors.isCopyShownSelector)).toBe(true);
});
