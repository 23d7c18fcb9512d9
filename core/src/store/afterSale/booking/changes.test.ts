import { Store } from '#core/index';
import { failureIn } from '#core/store/sale/testing/startBuyer';
import { startCore } from '#core/testing/startCore';
import { startCustomer } from '#core/testing/startCustomer';
import { startTraveller, type Traveller } from '../testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

describe('a disrupted train', () => {
  const stay = ({ request, select }: Traveller) => {
    const { origin, destination } = select(selectors.bookingStationsSelector).outbound;
    const stations = { origin: origin!, destination: destination! };
    return request(actions.updateBookingStations, {
      direction: 'outbound',
      segmentIndex: 0,
      stations,
    });
  };

  it.each([
    ['with seats', 'STAYON', false, undefined],
    ['that is full', 'STAYFL', true, 'initialService is full'],
  ])('%s reports whether one can stay on it', async (_, number, full, failure) => {
    const traveller = await startTraveller(number);
    const { request, select } = traveller;
    expect(select(selectors.stayOverrideByDirectionSelector('outbound'))).toMatchObject([
      { segmentIndex: 0, showStayOverrideButton: true, mustChangeStations: false },
    ]);

    const check = await request(actions.checkIsFullBookingByDirection, { direction: 'outbound' });

    expect(check.data).toEqual({ full });
    expect(failureIn(await stay(traveller))).toBe(failure);
    expect(select(selectors.bookingIsProvisionalSelector)).toBe(!full);
  });

  it('is not kept when the back end refuses', async () => {
    const traveller = await startTraveller('STAYON');
    traveller.standIn.play({ match: { path: '*/rebook' }, play: 'status', status: 409 });

    expect(failureIn(await stay(traveller))).toBe('CLIENT_ERROR');
  });

  it('that skips a stop takes the traveller to another', async () => {
    const { dispatch, request, select, settle, begin, booking, opened } =
      await startTraveller('NOSTOP');
    dispatch(actions.fetchStations('outbound', 0));
    await settle();

    const ends = select(selectors.selectedStationsSelector('outbound', 0));
    expect(ends).toMatchObject({
      canUpdateDepartureStation: false,
      canUpdateArrivalStation: true,
      disruptedStation: opened.outbound.arrivalStation.name,
    });

    const origin = ends.departureStation!;
    const destination = select(selectors.destinationStationsSelector(origin)).at(-1)!;
    const change = {
      direction: 'outbound',
      segmentIndex: 0,
      stations: { origin, destination },
    } as const;
    expect(failureIn(await request(actions.updateBookingStations, change))).toBeUndefined();
    await begin({ isOutboundStationsUpdated: true, segmentIndex: 0 });

    expect(booking().outbound.arrivalStation.name).toBe(destination.name);
    expect(select(selectors.nextStepSelector('change-stations'))?.key).toBe('recap');
    expect(select(selectors.nextStepSelector('recap'))?.key).toBe('confirmation');
  });
});

it('cancels one journey, then the other', async () => {
  const { request, select, opened } = await startTraveller('RETURN');
  const states = [];

  for (const travel of [opened.inbound!, opened.outbound]) {
    const segments = travel.segments.map(({ serviceIdentifier }) => serviceIdentifier);
    await request(actions.cancelJourneysBooking, { segments });
    const { cancelledInbound, cancelledBooking } = select(selectors.bookingRulesSelector);
    states.push([cancelledInbound, cancelledBooking]);
  }

  expect(states).toEqual([
    [true, false],
    [true, true],
  ]);
});

it('has the options of the new train at hand when an open-day booking is exchanged', async () => {
  const { request, select, sent, begin, otherTrain } = await startTraveller('OPNDAY');
  await begin({ requiresOutboundExchange: true });
  const service = await otherTrain('outbound');

  await request(actions.rebookBooking, { direction: 'outbound', service });

  expect(sent('/productsearch').at(-1)?.body.segments).toMatchObject([
    { serviceIdentifier: service.id },
  ]);
  expect(select(selectors.segmentsSeatmapsAvailableSelector('outbound'))).toHaveProperty([
    service.id,
  ]);
});

it('sends how many more passengers are wanted, and nothing when none is', async () => {
  const { request, select, sent } = await startTraveller('PETKID');

  await request(actions.addBookingPassengers, { children: 1, nbBabies: 1, pets: 0 });
  expect(select(selectors.bookingStatusSelector)).toBe('success');
  await request(actions.addBookingPassengers, { children: 2, nbBabies: 1, pets: 0 });

  expect(sent('/addPassengers').map(({ body }) => body)).toEqual([
    { nbChildren: 1, nbBabies: 0, nbAnimals: -1 },
  ]);
  expect(select(selectors.childrenCountSelector)).toBe(2);
});

const aPet = { children: 0, nbBabies: 0, pets: 1 };
const aBag = { direction: 'outbound' as const, options: [{ id: 'luggage', quantity: 1 }] };

it.each<[string, string, number, ({ request }: Traveller) => Promise<object>]>([
  ['a pet', '*/addPassengers', 10, ({ request }) => request(actions.addBookingPassengers, aPet)],
  ['a bag', '*/addOptions', 5, ({ request }) => request(actions.submitOptions, aBag)],
])('adds %s once, although a first try was made after its time-out', async (...row) => {
  const [, path, price, add] = row;
  const traveller = await startTraveller('ONEWAY');
  const { begin, booking, onBackEnd, opened, pass, request, standIn } = traveller;
  await begin({ requiresOutboundModification: true });

  standIn.play({ match: { path }, play: 'lateWork', ms: 40_000 });
  const firstTry = add(traveller);
  await pass(31_000);
  expect(failureIn(await firstTry)).toBe('TIMEOUT_ERROR');
  await request(actions.fetchBooking, 'ONEWAY');
  await pass(10_000);

  expect(failureIn(await add(traveller))).toBeUndefined();
  expect([booking().price, (await onBackEnd()).price]).toEqual([
    opened.price + price,
    opened.price + price,
  ]);
});

describe('new contacts', () => {
  it('are stored even when the options then fail to load', async () => {
    const { sendContacts, select, booking, standIn } = await startTraveller('ONEWAY');
    standIn.play({ match: { path: '*/productsearch' }, play: 'cutBefore', times: 0 });

    expect(failureIn(await sendContacts({ firstName: 'Manon' }))).toBeUndefined();

    expect(booking().passengers[0]?.firstName).toBe('Manon');
    expect(select(selectors.allOptionsStatusSelector)).toBe('error');
  });

  it("join a customer's favourites, once", async () => {
    const { sendContacts, select } = await startTraveller('RETURN', await startCustomer());

    for (const _try of [1, 2]) await sendContacts({ firstName: 'Basile', toBeSaved: true });

    const favourites = select(Store.User.selectors.userDataSelector)?.favouritePassengers;
    expect(favourites?.filter(({ firstName }) => firstName === 'Basile')).toHaveLength(1);
  });

  it('are not sent for a guest who asks to save them', async () => {
    const { sendContacts, select, sent } = await startTraveller('ONEWAY');

    expect(failureIn(await sendContacts({ toBeSaved: true }))).toContain('No crmToken found');

    expect(sent('/updatecontacts')).toEqual([]);
    expect(select(selectors.bookingStatusSelector)).toBe('error');
  });
});

it("shows a refused voucher in the back end's words, and keeps the cart", async () => {
  const { request, select, booking, exchange } = await startTraveller('FEES12');
  await exchange('outbound');
  const before = booking();

  expect(failureIn(await request(actions.addBookingVoucher, 'EXPIRED1'))).toBeUndefined();

  expect(select(selectors.bookingVouchersErrorSelector)).toEqual(expect.any(String));
  expect(booking()).toEqual(before);
});

it('sends the consents, and keeps the pending change', async () => {
  const { request, select, sent, sendContacts } = await startTraveller('ONEWAY');
  await sendContacts({ firstName: 'Manon' });

  await request(actions.updateOptins, {
    refusedCommercialInfos: true,
    acceptedCommercialInfos: false,
  });

  expect(sent('/updateOptins')[0]?.body).toEqual({ mailOptoutZenta: true, mailOptinPartn: false });
  expect(select(selectors.bookingIsProvisionalSelector)).toBe(true);
});

it.each([
  ['today', 'TODAY1', 1, 12],
  ['in ten days', 'ONEWAY', 0, undefined],
])('asks how a train runs that leaves %s', async (_, number, requests, delay) => {
  // Far from Paris, the train leaves tomorrow.
  const { select, sent } = await startTraveller(
    number,
    startCore({ now: '2026-05-04T05:00:00+02:00' }),
  );

  const summary = select(selectors.getServiceInfoSummaryByDirectionSelector('outbound'));

  expect(sent('/GetServiceInfo')).toHaveLength(requests);
  expect(summary?.delayEventSummary?.event?.delay).toBe(delay);
});
