import { SEED_CONTACT } from '@zenta/stand-in';
import type { BookingRecord, TicketPassenger } from '#core/api/records';
import { aBooking, aStop, aTravel } from '#core/booking/testing/records';
import { Store } from '#core/index';
import { fetchedBooking } from '#core/store/afterSale/booking/state';
import { openBooking } from '#core/store/afterSale/testing/openBooking';
import { onOtherDevice } from '#core/store/afterSale/testing/otherDevice';
import { fetchedTickets } from '#core/store/afterSale/tickets';
import { resumed } from '#core/store/resume';
import { startCore } from '#core/testing/startCore';
import { ALICE } from '#core/testing/startCustomer';
import { trainsOf } from './copies';
import { INITIAL_STATE } from './reducer';
import {
  savedBookingsByNumberSelector,
  savedBookingsSlice,
  savedTicketsByNumberSelector,
} from './selectors';

type Core = ReturnType<typeof startCore>;

const { actions, selectors } = Store.SavedBookings;
const { AfterSale, User } = Store;
const MINUTE_MS = 60_000;
const BRUNO = { ...ALICE, email: 'bruno@example.test' };

const requestsTo = ({ standIn }: Core, name: string) =>
  standIn.log().filter(({ path }) => path.endsWith(`/${name}`));

async function startAsGuest(bookingNumber: string, now?: string) {
  const core = startCore({ now });
  return { ...core, booking: await openBooking(core, bookingNumber) };
}

async function logInAsAlice(core: Core) {
  await core.request(User.actions.login, { ...ALICE, rememberMe: true });
  await core.request(User.actions.fetchBookings);
}

async function refresh(
  core: Core,
  request: () => { type: string } = actions.refreshUpcomingBookingsNonCrm,
) {
  core.dispatch(request());
  await core.settle();
}

describe('without a network', () => {
  const asGuest = async (core: Core) => {
    await openBooking(core, 'TODAY1');
    await refresh(core);
  };
  const asCustomer = async (core: Core) => {
    await logInAsAlice(core);
    await refresh(core, actions.refreshUpcomingBookingsCrm);
  };
  const asBuyer = async (core: Core) => {
    const booking = await openBooking(core, 'TODAY1');
    await core.request(AfterSale.actions.fetchTickets);
    core.dispatch(actions.saveSaleBooking({ ...booking, isAftersale: false }));
    await core.settle();
  };

  it.each([
    ['a guest', asGuest],
    ['a customer whose token has run out', asCustomer],
    ['a traveller who has just bought it', asBuyer],
  ])('%s opens the booking and its tickets right after a cold start', async (_, keepBooking) => {
    const warned = jest.spyOn(console, 'warn').mockImplementation();
    const core = startCore();
    await keepBooking(core);
    await core.pass(80 * MINUTE_MS);
    core.standIn.setOffline(true);
    await core.restart();

    // All that the app asks for at its start fails.
    core.dispatch(User.actions.refreshAccountDataWithCookiesOrLogout());
    core.dispatch(actions.getServiceInfo());
    await refresh(core);
    expect(core.select(selectors.fetchTicketsStatusSelector)).toBe('error');
    expect(core.select(selectors.nextDepartureTripSelector)?.bookingReference).toBe('TODAY1');

    await openBooking(core, 'TODAY1');
    core.dispatch(actions.loadSavedBookingInAfterSale('TODAY1'));
    await core.pass(2000);
    expect(core.select(AfterSale.selectors.bookingNumberSelector)).toBe('TODAY1');

    core.dispatch(actions.loadSavedTicketsInAfterSale('TODAY1'));
    core.dispatch(AfterSale.actions.fetchTickets());
    await core.pass(1999);
    expect(core.select(AfterSale.selectors.ticketsStatusSelector)).toBe('error');
    await core.pass(1);

    const trains = core.select(AfterSale.selectors.outboundTicketsSelector);
    expect(trains?.[0]?.passengers?.[0]?.ticket).toEqual({
      billetText: expect.stringContaining('TODAY1'),
      qrCode: null,
    });
    expect(core.select(selectors.nextDepartureTripTicketsSelector)).toEqual(trains);
    warned.mockRestore();
  });

  it.each([
    ['that only a sale has left', aBooking()],
    ['without trains', aBooking({ isAftersale: true, outbound: aTravel({ segments: [] }) })],
  ])('a copy %s is not shown', async (_, booking) => {
    const told = jest.spyOn(console, 'info').mockImplementation();
    const { dispatch, select, pass } = startCore();
    dispatch(actions.saveSaleBooking(booking));

    dispatch(actions.loadSavedBookingInAfterSale(booking.bookingNumber));
    await pass(2000);

    expect(select(AfterSale.selectors.bookingStatusSelector)).toBeUndefined();
    told.mockRestore();
  });
});

describe('the refresh', () => {
  it('runs at once and when the minute is up, and fetches only what has changed', async () => {
    const core = await startAsGuest('TODAY1');
    await refresh(core);
    const kept = core.select(savedBookingsByNumberSelector).TODAY1;
    const sent = requestsTo(core, 'getBookingsAndTickets').length;

    for (let visit = 0; visit < 9; visit++) await refresh(core);
    await core.pass(MINUTE_MS - 1);
    expect(requestsTo(core, 'getBookingsAndTickets')).toHaveLength(sent);
    await core.pass(5 * MINUTE_MS);

    expect(requestsTo(core, 'getBookingsAndTickets')).toHaveLength(sent + 1);
    expect(core.select(savedBookingsByNumberSelector).TODAY1).toBe(kept);
    expect(core.select(selectors.fetchTicketsStatusSelector)).toBe('success');
  });

  const exchangeElsewhere = async () =>
    (await (await onOtherDevice('ONEWAY', SEED_CONTACT)).exchange()).id;

  it.each<[string, (core: Core) => Promise<string>]>([
    [
      'while the app slept',
      async core => {
        await openBooking(core, 'ONEWAY');
        const id = await exchangeElsewhere();
        core.dispatch(resumed());
        return id;
      },
    ],
    [
      'while it was being opened',
      async core => {
        core.standIn.play({ match: { path: '*/ONEWAY/booking' }, play: 'delay', ms: 5000 });
        await openBooking(core, 'ONEWAY');
        const id = await exchangeElsewhere();
        await core.pass(5000);
        return id;
      },
    ],
  ])(
    'brings the train and the ticket of a trip that was exchanged elsewhere %s',
    async (_, play) => {
      const core = startCore();
      const id = await play(core);
      await core.settle();

      expect(core.select(savedBookingsByNumberSelector).ONEWAY?.outbound.segments).toMatchObject([
        { serviceIdentifier: id },
      ]);
      const [train] = core.select(savedTicketsByNumberSelector).ONEWAY!.outbound!.segments;
      expect(train?.passengers?.[0]?.ticket.billetText).toContain(id);
      expect(train?.isInDoubt).toBeUndefined();
    },
  );

  it('asks for every booking again in a new language, also when it was chosen meanwhile', async () => {
    const core = await startAsGuest('ONEWAY');
    core.standIn.cancelTrain('ONEWAY');
    const notice = () =>
      core.select(savedBookingsByNumberSelector).ONEWAY?.outbound?.segments[0]?.cancelOverrides?.[0]
        ?.displayPinkMessage;
    await refresh(core);
    expect(notice()).toBe('Votre train est supprimé.');

    core.standIn.play({ match: { path: '*/getBookingsAndTickets' }, play: 'delay', ms: 5000 });
    core.dispatch(Store.Locale.actions.setLocale('en-GB'));
    await core.pass(1000);
    core.dispatch(Store.Locale.actions.setLocale('fr-FR'));
    await core.pass(1000);
    core.dispatch(Store.Locale.actions.setLocale('en-GB'));
    await core.pass(5000);
    expect(notice()).toBe('Your train is cancelled.');
  });

  it('also reaches a booking that was opened before somebody logged in', async () => {
    const core = await startAsGuest('ONEWAY');
    await core.request(User.actions.login, BRUNO);
    await core.request(User.actions.fetchBookings);
    core.standIn.cancelTrain('ONEWAY');

    await refresh(core, actions.refreshUpcomingBookingsCrm);

    const kept = core.select(savedBookingsByNumberSelector).ONEWAY;
    expect(kept?.outbound?.segments[0]?.cancelOverrides).toHaveLength(1);
  });

  it.each<[string, (booking: BookingRecord) => Partial<BookingRecord>, unknown[]]>([
    ['both tickets of a booking that has not changed', () => ({}), [false, false]],
    ['no ticket of a booking that has none any more', () => ({ isTicketAvailable: false }), []],
    [
      'one ticket, in doubt, after the other train was cancelled',
      ({ outbound }) => {
        const segments = outbound.segments.map(train => ({
          ...train,
          state: 'Cancelled' as const,
        }));
        return { lastModified: 'later', outbound: { ...outbound, segments } };
      },
      [true],
    ],
  ])('leaves %s, if the back end sends none', async (_, changeOf, doubts) => {
    const core = await startAsGuest('RETURN');
    await refresh(core);
    const booking = { ...core.booking, ...changeOf(core.booking) };
    const match = { path: '*/getBookingsAndTickets' };
    for (const tickets of [undefined, { outbound: null, inbound: null }])
      core.standIn.play({ match, play: 'status', status: 200, body: [{ booking, tickets }] });

    await refresh(core, actions.refreshUpcomingBookingsCrm);
    core.dispatch(resumed());
    await core.settle();

    const left = trainsOf(core.select(savedTicketsByNumberSelector).RETURN);
    expect(left.filter(train => train.passengers).map(train => !!train.isInDoubt)).toEqual(doubts);
  });

  it.each([
    ['unauthorized', 0],
    ['silence', 30_000],
    ['empty', 0],
  ] as const)('ends in an error on "%s", and is repeated', async (play, ms) => {
    const core = await startAsGuest('TODAY1');
    core.standIn.play({ match: { path: '*/getBookingsAndTickets' }, play });
    const status = () => core.select(selectors.fetchTicketsStatusSelector);

    await refresh(core);
    await core.pass(ms);
    expect(status()).toBe('error');
    expect(core.select(selectors.upcomingBookingsSelector)).toMatchObject([
      { email: SEED_CONTACT },
    ]);

    await core.pass(10_000);
    expect(status()).toBe('success');
  });

  it('purges what ended a year ago, once a day', async () => {
    const core = startCore({ now: '2027-05-04T08:00:00+02:00' });
    const leaving = (departureTimestamp: string) =>
      aTravel({ departureStation: aStop({ departureTimestamp }) });
    const keep = (bookingNumber: string, returnsAt: string) => {
      const [outbound, inbound] = ['2026-01-01T08:00:00+01:00', returnsAt].map(leaving);
      core.dispatch(fetchedTickets(bookingNumber, { outbound: null, inbound: null }));
      core.dispatch(actions.saveSaleBooking(aBooking({ bookingNumber, outbound, inbound })));
    };
    const kept = () =>
      [savedBookingsByNumberSelector, savedTicketsByNumberSelector].flatMap(selector =>
        Object.keys(core.select<object>(selector)),
      );
    keep('OVER', '2026-05-04T08:00:00+02:00');
    keep('NEARLY', '2026-05-04T08:01:00+02:00');

    await refresh(core);
    await core.pass(5 * MINUTE_MS);
    await refresh(core);
    expect(kept()).toEqual(['NEARLY', 'NEARLY']);

    await core.pass(24 * 60 * MINUTE_MS);
    expect(kept()).toEqual([]);
  });
});

it('stores nothing after a logout, not even from requests in flight', async () => {
  const core = await startAsGuest('TODAY1');
  await logInAsAlice(core);
  core.standIn.play({ match: { path: '/AfterSale/*' }, play: 'delay', ms: 5000, times: 0 });
  core.dispatch(actions.refreshUpcomingBookingsCrm());
  core.dispatch(actions.getServiceInfo());
  core.dispatch(actions.refreshNextTripVedereviroEligibility());
  core.dispatch(AfterSale.actions.fetchBooking('TODAY1'));
  core.dispatch(AfterSale.actions.fetchTickets());
  await core.settle();

  core.dispatch(User.actions.logout());
  await core.pass(5000);

  expect(core.select(AfterSale.selectors.bookingStatusSelector)).toBeUndefined();
  expect(core.select(AfterSale.selectors.ticketsStatusSelector)).toBe('error');
  await core.restart();
  expect(core.select(savedBookingsSlice)).toEqual(INITIAL_STATE);
});

it('drops the ticket of an exchanged train, also if the back end does not date the change', async () => {
  const { booking, dispatch, select } = await startAsGuest('ONEWAY');
  const version = (serviceIdentifier: string) => ({
    ...booking,
    lastModified: '',
    outbound: {
      ...booking.outbound,
      segments: booking.outbound.segments.map(train => ({ ...train, serviceIdentifier })),
    },
  });
  const passengers: TicketPassenger[] = [];
  const tickets = { outbound: { segments: [{ productCategory: '', passengers }] }, inbound: null };

  dispatch(fetchedBooking(version('old')));
  dispatch(fetchedTickets('ONEWAY', tickets));
  dispatch(fetchedBooking(version('old')));
  expect(select(savedTicketsByNumberSelector).ONEWAY).toEqual(tickets);

  dispatch(fetchedBooking(version('new')));
  expect(select(savedTicketsByNumberSelector).ONEWAY).toBeUndefined();
});

describe('the session of a customer ends by itself', () => {
  const kept = ({ select }: Core) => Object.keys(select(savedBookingsByNumberSelector)).sort();

  /** Alice logs in on a phone that holds a guest's booking, and comes back when her session is over. */
  async function startAfterSession() {
    const core = await startAsGuest('ONEWAY');
    await core.request(User.actions.login, ALICE);
    await core.settle();
    await openBooking(core, 'PASSED');
    expect(kept(core)).toEqual(['ONEWAY', 'PASSED', 'RETURN', 'SELLME', 'TODAY1']);

    await core.restart();
    await core.request(User.actions.refreshAccountDataWithCookiesOrLogout);
    await core.settle();
    return core;
  }

  it('and leaves the trips to come, which stay up to date', async () => {
    const core = await startAfterSession();
    expect(kept(core)).toEqual(['ONEWAY', 'RETURN', 'SELLME', 'TODAY1']);

    core.standIn.cancelTrain('RETURN');
    await refresh(core);
    const { outbound } = core.select(savedBookingsByNumberSelector).RETURN!;
    expect(outbound.segments[0]?.cancelOverrides).toHaveLength(1);
  });

  it.each([
    [
      'the same customer leaves them',
      ALICE,
      ['ONEWAY', 'PASSED', 'PETKID', 'RETURN', 'SELLME', 'TODAY1'],
    ],
    ["another takes them away, but not a guest's", BRUNO, ['ONEWAY', 'PETKID']],
  ])('and the next login of %s', async (_, next, expected) => {
    const core = await startAfterSession();
    await openBooking(core, 'PETKID');
    // Alice was still looking at this one.
    await openBooking(core, 'PASSED');

    await core.request(User.actions.login, next);
    await core.settle();

    expect(kept(core)).toEqual(expected);
  });

  it('because the account is deleted, and the trips to come stay at the next login too', async () => {
    const core = await startAsGuest('ONEWAY');
    await core.request(User.actions.login, ALICE);
    await core.settle();

    await core.request(User.actions.deleteAccount);
    core.dispatch(User.actions.logoutByApp());
    await core.request(User.actions.login, BRUNO);
    await core.settle();

    expect(kept(core)).toEqual(['ONEWAY', 'RETURN', 'SELLME', 'TODAY1']);
  });
});

describe('the next trip', () => {
  const newsOf = ({ select }: Core) =>
    select(selectors.nextDepartureTripSelector)?.infoService?.delayEventSummary?.event;
  const delayOf = (core: Core) => newsOf(core)?.delay;

  it('is polled every two minutes, also after a failure', async () => {
    const core = await startAsGuest('TODAY1');
    core.standIn.play({ match: { path: '*/GetServiceInfo' }, play: 'cutBefore', skip: 1 });
    core.dispatch(actions.getServiceInfo());
    core.dispatch(actions.getServiceInfo());

    const delays = [];
    for (const ms of [2 * MINUTE_MS - 1, 1, 2 * MINUTE_MS]) {
      await core.pass(ms);
      delays.push(delayOf(core));
    }

    expect(delays).toEqual([12, undefined, 12]);
    // Opening the booking has sent one request too.
    expect(requestsTo(core, 'GetServiceInfo')).toHaveLength(1 + 3);
  });

  it.each<[string, (core: Core) => Promise<unknown>, string?]>([
    ['somebody else logs in', core => core.request(User.actions.login, BRUNO)],
    [
      'the session of its customer ends by itself',
      async core => {
        await core.request(User.actions.login, ALICE);
        core.dispatch(actions.getServiceInfo());
        await core.settle();
        core.standIn.expire('customer');
        return core.request(User.actions.fetchBookings);
      },
    ],
    [
      'another language is chosen',
      async core => core.dispatch(Store.Locale.actions.setLocale('en-GB')),
      'Late arrival at the platform',
    ],
  ])('is still known to be late, and why, when %s', async (_, play, reason = expect.anything()) => {
    const core = await startAsGuest('TODAY1');
    core.dispatch(actions.getServiceInfo());
    await core.settle();

    await play(core);
    await core.settle();
    expect(newsOf(core)).toEqual({ delay: 12, message: reason });
    await core.pass(2 * MINUTE_MS);
    expect(newsOf(core)).toEqual({ delay: 12, message: reason });
  });

  it('is polled from midnight in Paris', async () => {
    const core = await startAsGuest('TODAY1', '2026-05-03T23:00:00+02:00');
    core.dispatch(actions.getServiceInfo());

    await core.pass(59 * MINUTE_MS);
    expect(delayOf(core)).toBeUndefined();
    await core.pass(MINUTE_MS);
    expect(delayOf(core)).toBe(12);
  });

  it('gives way to the one after, once it has arrived and the bookings are refreshed', async () => {
    const core = await startAsGuest('TODAY1');
    await openBooking(core, 'ONEWAY');
    await refresh(core);
    const next = () => core.select(selectors.nextDepartureTripSelector)?.bookingReference;
    expect(next()).toBe('TODAY1');

    await core.pass(6 * 60 * MINUTE_MS);
    await refresh(core);

    expect(next()).toBe('ONEWAY');
  });

  it.each([
    ['SELLME', true],
    ['ONSALE', false],
  ])('%s invites to resell its ticket, or not', async (bookingNumber, isInvited) => {
    const core = await startAsGuest(bookingNumber);
    const invites = () => core.select(selectors.canShowNextDepartureResaleBannerSelector);

    core.dispatch(actions.refreshNextTripVedereviroEligibility());
    await core.settle();
    expect(invites()).toBe(isInvited);

    await core.request(User.actions.login, BRUNO);
    expect(invites()).toBe(isInvited);
  });
});
