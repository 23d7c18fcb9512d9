import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { booking, pass, press, startApp } from '#app/testing/startApp';
import { pressById, startChange } from '../testing/change';

const BOTH = { requiresOutboundExchange: true, requiresInboundExchange: true };

async function chooseLastTrain() {
  fireEvent.press(screen.getAllByTestId(/^JourneyItem-/).at(-1)!);
  await pass();
  fireEvent.press(screen.getAllByRole('button', { name: /^Choose/ })[0]!);
  await pass();
}

it('goes on to the return without a step for options, and gives all up when that train fails', async () => {
  const { standIn, booked, step, select, dispatch, currentRoute } = await startChange(
    'RETURN',
    BOTH,
  );
  const before = structuredClone(booked()?.cart);
  const path = select(Store.AfterSale.selectors.pathSelector);
  const withoutOptions = path.filter(({ key }) => key !== 'options-outbound');
  act(() => void dispatch(Store.AfterSale.actions.appliedPath(withoutOptions, 'exchange')));

  const searches = () => standIn.log().filter(({ path }) => path.endsWith('journeysearch')).length;
  await chooseLastTrain();
  const searched = searches();
  await press('Confirm my basket');
  expect(currentRoute()).toMatchObject({ name: 'SearchResults', params: { direction: 'inbound' } });
  expect(searches()).toBe(searched + 1);
  expect(booked()?.change).toBeDefined();

  standIn.play({ match: { path: '*/rebook' }, play: 'status', status: 409 });
  await chooseLastTrain();
  await press('Close');

  expect(step()).toBe('Booking');
  expect(booked()?.change).toBeUndefined();
  expect(booked()?.cart).toEqual(before);
});

it.each(['OptionsSelection', 'Payment'])(
  'counts down on %s, and says when the change has run out',
  async page => {
    const { select, booked, step, afterSales } = await startChange('ONEWAY', {
      requiresOutboundExchange: true,
    });
    await chooseLastTrain();
    if (page === 'Payment') act(() => afterSales.navigate('Payment', {}));
    await pass();
    expect(step()).toBe(page);
    const expiry = select(Store.AfterSale.selectors.bookingExpiryTimestampSelector)!;

    await pass(Date.parse(expiry) - Date.now() - 60_000);
    expect(screen.getByRole('timer')).toBeOnTheScreen();
    await pass(61_000);
    expect(screen.getByText('Your change has expired')).toBeOnTheScreen();
    expect(screen.queryByText(/Amount to pay/)).toBeNull();
    await press('OK');

    expect(step()).toBe('Booking');
    expect(booked()?.change).toBeUndefined();
  },
);

it('skips the options for an open-day booking', async () => {
  const { step } = await startChange('OPNDAY', { requiresOutboundExchange: true });

  await chooseLastTrain();

  expect(step()).toBe('ContactForm');
});

it.each([
  // The results offer to search again.
  ['a search', 'RETURN', BOTH, '*/journeysearch', 'Confirm my basket', 'SearchResults'],
  [
    'new contacts',
    'OPNDAY',
    { requiresOutboundExchange: true },
    '*/updateContacts',
    'Confirm',
    'ErrorModal',
  ],
])(
  'asks whether to leave until the traveller has answered, although %s fails',
  async (_, bookingNumber, rules, path, button, next) => {
    const { standIn, modals, step } = await startChange(bookingNumber, rules);
    await chooseLastTrain();
    standIn.play({ match: { path }, play: 'silence', times: 0 });
    await press(button);
    act(() => modals.navigate('CancelAfterSaleModal'));

    await pass(70_000);
    expect(step()).toBe('CancelAfterSaleModal');
    await press('No, stay');
    expect(step()).toBe(next);
  },
);

it('searches the booked day again after the first search has failed', async () => {
  const { standIn, dispatch } = await startChange('ONEWAY', { requiresOutboundExchange: true });
  standIn.play({ match: { path: '*/journeysearch' }, play: 'status', status: 500 });
  act(() => void dispatch(Store.AfterSale.actions.fetchBookingJourneys({ direction: 'outbound' })));
  await pass();
  expect(screen.queryAllByTestId(/^JourneyItem-/)).toHaveLength(0);

  await press('Refresh');

  expect(screen.getAllByTestId(/^JourneyItem-/)).not.toHaveLength(0);
});

it('finds trains as soon as the stations can be loaded, which were missing since the start', async () => {
  const { standIn, request, afterSales } = await startApp({
    locale: 'en-GB',
    booking: booking('ONEWAY'),
    open: ['AfterSales', { screen: 'Booking' }],
    beforeStart: ({ play }) =>
      play({ match: { path: '*stations' }, play: 'status', status: 503, times: 0 }),
  });
  await act(() =>
    request(Store.AfterSale.actions.applyTicketPath, { requiresOutboundExchange: true }),
  );
  act(() => afterSales.navigate('SearchResults', { direction: 'outbound' }));
  await pass();
  expect(screen.getByText(/^Oops, the server/)).toBeOnTheScreen();
  await press('Refresh');

  standIn.clearFaults();
  await press('Refresh');
  expect(screen.getAllByTestId(/^JourneyItem-/)).not.toHaveLength(0);
});

it('searches no day after a return that stays, and widens the search on the day shown', async () => {
  const { select } = await startChange('RETURN', { requiresOutboundExchange: true });
  const search = () => select(Store.AfterSale.selectors.currentSearchSelector)!;
  const { outboundDate, inboundDate } = search();
  const arrow = () => screen.getByTestId('arrowRight');

  fireEvent.press(arrow());
  fireEvent.press(arrow());
  await pass();
  expect([outboundDate, search().outboundDate]).toEqual(['2026-05-18', inboundDate]);
  expect(arrow()).toBeDisabled();
  expect(screen.getByTestId('Day-2026-05-26')).toBeDisabled();

  await pressById('Day-2026-05-24');
  await press(/étendre|extend|all stations/i);
  expect(search()).toMatchObject({ outboundDate: '2026-05-24' });
  expect(screen.getAllByTestId(/^JourneyItem-.*2026-05-24/)).not.toHaveLength(0);
});
