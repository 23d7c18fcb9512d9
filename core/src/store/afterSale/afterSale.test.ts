import type { Fault } from '@zenta/stand-in';
import { getApi } from '#core/api';
import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { bookingSlice } from './booking/state';
import { openBooking } from './testing/openBooking';

const { actions, selectors } = Store.AfterSale;

it('loads a booking and its tickets', async () => {
  const core = startCore();
  await openBooking(core, 'TODAY1');

  const { data } = await core.request(actions.fetchTickets);

  expect(core.select(selectors.bookingNumberSelector)).toBe('TODAY1');
  expect(core.select(selectors.bookingHasInboundSelector)).toBe(false);
  expect(core.select(selectors.outboundTicketsSelector)).toEqual(data?.outbound?.segments);
  expect(core.select(selectors.outboundTicketsSelector)).toHaveLength(1);
});

it.each<[string, Omit<Fault, 'match'>]>([
  ['NETWORK_ERROR', { play: 'cutBefore' }],
  ['CLIENT_ERROR', { play: 'unauthorized', times: 2 }],
  ['unknown', { play: 'withoutError' }],
  [
    'VEDEREVIRO_BOOKING_CONFIRMATION_FAILED',
    { play: 'status', status: 400, body: { error: { code: 16401 } } },
  ],
])('ends a reload with %s, and keeps the booking', async (failure, fault) => {
  const core = startCore();
  const booking = await openBooking(core, 'ONEWAY');
  core.standIn.play({ match: { path: '*/booking' }, ...fault });

  const { error } = await core.request(actions.fetchBooking, 'ONEWAY');

  expect(error?.content.message).toBe(failure);
  expect(core.select(bookingSlice)).toEqual({ status: 'error', error: failure, data: booking });
});

it('leaves nothing loading when no booking is open', async () => {
  const { request, select } = startCore();

  const results = [
    await request(actions.revertAfterSale),
    await request(actions.fetchTickets),
    await request(actions.fetchBooking, 'ONEWAY'),
  ];

  expect(results.map(({ error }) => error?.content.message)).toEqual([
    expect.stringContaining('Booking must be created'),
    expect.stringContaining('Booking number is missing'),
    expect.stringContaining('No bookingToken found'),
  ]);
  expect(select(selectors.ticketsStatusSelector)).toBe('error');
  expect(select(selectors.bookingStatusSelector)).toBe('error');
});

it('gives up a pending change, once the back end can be reached', async () => {
  const core = startCore();
  const booking = await openBooking(core, 'ONEWAY');
  const token = core.select(selectors.tokenSelector)!;
  await getApi().afterAddBookingPassengers(token, { booking, pets: 1, children: 0, nbBabies: 0 });
  const pending = async () =>
    (await getApi().afterSaleGetBookingWithoutRevert(token, 'ONEWAY')).data;

  core.standIn.play({ match: { path: '*/revert' }, play: 'cutBefore' });
  expect((await core.request(actions.revertAfterSale)).error).toBeDefined();
  expect(core.select(selectors.bookingErrorSelector)).toBe('NETWORK_ERROR');
  expect(await pending()).toHaveProperty('expiryTimestamp');

  expect((await core.request(actions.revertAfterSale)).error).toBeUndefined();
  expect(core.select(selectors.bookingStatusSelector)).toBe('success');
  expect(await pending()).not.toHaveProperty('expiryTimestamp');
});

it('gives up a change in the language of the traveller', async () => {
  const core = startCore({ locale: 'en-GB' });
  core.standIn.cancelTrain('ONEWAY');
  await openBooking(core, 'ONEWAY');

  await core.request(actions.revertAfterSale);

  const [notice] =
    core.select(selectors.bookingSelector)?.outbound?.segments[0]?.cancelOverrides ?? [];
  expect(notice?.displayPinkMessage).toBe('Your train is cancelled.');
});
