import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { phone } from '#app/phone/testing';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';

const openTab = (kept?: string) =>
  startApp({
    booking: kept ? booking(kept) : undefined,
    open: ['RootTabs', { screen: 'MyBookings' }],
  });

const emailField = () => screen.getByTestId('input-text-email-address');
const numberField = () => screen.getByTestId('input-text-code-booking');

async function add(bookingNumber: string) {
  fireEvent(emailField(), 'focus');
  fireEvent.changeText(emailField(), 'guest@example.test');
  fireEvent.changeText(numberField(), bookingNumber);
  await press('Retrouver ma réservation');
}

it('shows each added booking in the tab where it belongs', async () => {
  await openTab();

  for (const [bookingNumber, tab] of [
    ['PASSED', 'Past'],
    ['ONEWAY', 'Upcoming'],
    ['RETURN', 'Upcoming'],
  ] as const) {
    await add(bookingNumber);
    expect(app.currentRoute()).toMatchObject({ name: tab });
    expect(screen.getByText(bookingNumber)).toBeTruthy();
  }
});

it('stays on the trips to come when one of them is over', async () => {
  await openTab('TODAY1');
  act(() => phone.fire('appState', 'background'));
  await pass(24 * 3_600_000);
  act(() => phone.fire('appState', 'active'));
  await pass();
  expect(screen.queryByText('TODAY1')).toBeNull();
  expect(app.currentRoute()).toMatchObject({ name: 'Upcoming' });
});

it('reports each failed import, and keeps what was typed', async () => {
  const { standIn, select } = await openTab();

  for (const refused of ['NOSUCH', 'GROUPS']) {
    await add(refused);
    const refusal = select(Store.AfterSale.selectors.frontMessageErrorSelector);
    expect(screen.getByText(refusal!)).toBeTruthy();
    expect(numberField()).toHaveDisplayValue(refused);
  }

  for (const [path, times] of [
    ['*/Token/*', 1],
    ['*/AfterSale/ONEWAY*', 0],
  ] as const) {
    standIn.play({
      match: { path },
      play: 'status',
      status: 500,
      times,
    });
    await add('ONEWAY');
    fireEvent.press(screen.getByTestId('refresh-button'));
    await pass();
    expect(numberField()).toHaveDisplayValue('ONEWAY');
  }

  await add('NOCONF');
  expect(app.currentRoute()).toMatchObject({ name: 'BuyerPaymentErrorModal' });
});

it('lists and opens a stored booking without a network', async () => {
  const { standIn, select } = await openTab('RETURN');
  standIn.play({ match: { path: '*' }, play: 'cutBefore', times: 0 });

  await press(/RETURN/);
  await pass(3000);

  expect(app.currentRoute()).toMatchObject({ name: 'Booking' });
  expect(select(Store.AfterSale.selectors.bookingNumberSelector)).toBe('RETURN');
});

it('lists and opens what a customer has just bought, without a network', async () => {
  const { standIn, select, resetToAfterSales } = await startApp({
    customer: customer(),
    sale: { until: 'BookingConfirmation' },
  });
  const bought = select(Store.Sale.selectors.bookingConfirmationInfos).bookingNumber!;
  standIn.play({ match: { path: '*' }, play: 'cutBefore', times: 0 });
  act(() => resetToAfterSales());
  await pass();

  await press(new RegExp(bought));
  await pass(2500);

  expect(screen.getByRole('button', { name: /^Accéder à vos billets/ })).toBeTruthy();
});

it('offers the address that a forgotten number was sent to, before the last one used', async () => {
  await openTab('RETURN');
  act(() => app.modals.navigate('TicketResent', { email: 'other@example.test' }));
  await pass();
  await press(/^OK/i);

  expect(emailField()).toHaveDisplayValue('other@example.test');
});
