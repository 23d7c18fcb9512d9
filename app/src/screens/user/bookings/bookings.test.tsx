import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';
import { pressId, type } from '../testing/steps';

const openBookings = () =>
  startApp({ customer: customer(), open: ['RootTabs', { screen: 'MyBookings' }] });

async function add(bookingNumber: string) {
  fireEvent(screen.getByTestId('input-text-email-address'), 'focus');
  type('input-text-email-address', 'guest@example.test');
  type('input-text-code-booking', bookingNumber);
  await press('Retrouver ma réservation');
}

it('says why each import is refused, and keeps the form', async () => {
  const { standIn } = await openBookings();

  for (const [bookingNumber, reason] of [
    ['NOSUCH', /Aucune réservation ne correspond/],
    ['RETURN', /déjà dans votre compte/],
    ['OTHERS', /appartient à un autre compte/],
    ['CANCEL', /Si vous avez reçu un bon d'achat/],
  ] as const) {
    await add(bookingNumber);
    expect(screen.getByText(reason)).toBeTruthy();
    expect(screen.getByTestId('input-text-code-booking').props.value).toBe(bookingNumber);
  }
  expect(screen.getAllByText(/Si vous avez reçu/, { includeHiddenElements: true })).toHaveLength(1);

  standIn.play({
    match: { path: '*/linkBooking' },
    play: 'status',
    status: 400,
    body: { code: 1, message: 'Autre' },
  });
  await add('ONEWAY');
  await pressId('refresh-button');
  expect(screen.queryByText(/Autre|Si vous avez reçu/)).toBeNull();

  await add('ONEWAY');
  expect(screen.getByText('ONEWAY')).toBeTruthy();
});

it.each([
  ['succeeds', 'PASSED', 'delay'],
  ['fails', 'ONEWAY', 'silence'],
] as const)('leaves a traveller on another tab when a slow import %s', async (_, number, play) => {
  const { standIn } = await openBookings();
  standIn.play({ match: { path: '*/linkBooking' }, play, ms: 8000 });

  await add(number);
  await act(() => app.setScene({ open: ['RootTabs', { screen: 'TrafficInfo' }] }));
  await pass(31_000);

  expect(app.currentRoute()?.name).toBe('TrafficInfo');
});

it('does not show a list that could not be loaded as an empty one', async () => {
  const { standIn } = await startApp({
    customer: customer(),
    open: ['RootTabs', { screen: 'MyBookings' }],
    beforeStart: ({ play }) =>
      play({ match: { path: '*/getBookings' }, play: 'status', status: 500, times: 0 }),
  });
  expect(screen.getByText("Vos réservations n'ont pas pu être chargées.")).toBeVisible();

  standIn.clearFaults();
  await press('Actualiser');
  expect(screen.queryByText(/n'ont pas pu/)).toBeNull();
  expect(screen.getByText('RETURN')).toBeVisible();
});

it('shows past bookings five at a time', async () => {
  await openBookings();
  fireEvent.press(screen.getByLabelText('Passés'));
  await pass();
  expect(screen.getAllByText(/^PAST/)).toHaveLength(5);

  await pressId('moreLink');
  expect(screen.getAllByText(/^PAST/)).toHaveLength(7);
  expect(screen.queryByTestId('moreLink')).toBeNull();
});

it('keeps the upcoming bookings on the device, and opens one without its e-mail', async () => {
  const { select } = await startApp({
    customer: customer(),
    open: ['RootTabs', { screen: 'MyAccount' }],
  });
  await press('Mes réservations');
  await pass(61_000);
  expect(select(Store.SavedBookings.selectors.upcomingBookingsSelector)).toHaveLength(3);

  await press(/RETURN/);
  expect(select(Store.AfterSale.selectors.bookingNumberSelector)).toBe('RETURN');
});

it("shows nobody else's bookings when the next customer opens the tab from the account", async () => {
  await openBookings();
  expect(screen.getByText('SELLME')).toBeTruthy();

  await press(/^Mon compte/);
  await act(() => app.request(Store.User.actions.logout));
  await act(() => app.request(Store.User.actions.login, customer('bruno')));
  await press(/^Mes réservations/);

  expect(app.currentRoute()?.name).toBe('Upcoming');
  expect(screen.queryByText('SELLME')).toBeNull();
});

it('also lists what was opened as a guest, and opens it by its e-mail', async () => {
  await startApp({ booking: booking('ONEWAY') });
  await act(() =>
    app.setScene({ customer: customer(), open: ['RootTabs', { screen: 'MyBookings' }] }),
  );
  await pass();

  await press(/ONEWAY/);
  expect(app.select(Store.AfterSale.selectors.bookingNumberSelector)).toBe('ONEWAY');
  expect(screen.getByRole('button', { name: /^Accéder à vos billets/ })).toBeTruthy();
});
