import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { booking, pass, press, startApp } from '#app/testing/startApp';

const openBooking = (bookingNumber: string) =>
  startApp({ booking: booking(bookingNumber), open: ['AfterSales', { screen: 'Booking' }] });

async function openVouchers() {
  act(() => app.afterSales.navigate('Vouchers'));
  await pass();
}

async function closeError() {
  fireEvent.press(screen.getByTestId('refresh-button'));
  await pass();
}

it('keeps the ticks after a failed cancellation, and cancels only those trains at the second try', async () => {
  const { standIn } = await openBooking('REFUND');
  await openVouchers();
  expect(screen.getByText("Aucun bon d'achat")).toBeTruthy();
  await press('Revenir à ma réservation');

  await press(/^Annuler et me faire rembourser/);
  fireEvent.press(screen.getAllByRole('checkbox')[0]!);
  standIn.play({ match: { path: '*/cancelJourneys' }, play: 'status', status: 400 });
  await press('Continuer');
  await closeError();
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);

  standIn.play({ match: { path: '*/getVouchers' }, play: 'delay', ms: 3000 });
  await press('Continuer');
  expect(screen.queryByText("Aucun bon d'achat")).toBeNull();
  await pass(3000);
  expect(screen.getByRole('button', { name: /^Me faire rembourser/ })).toBeEnabled();
  const trains = app.select(Store.AfterSale.selectors.bookingSelector)?.outbound.segments;
  expect(trains?.map(({ state }) => state === 'Cancelled')).toEqual([true, false]);
});

it('lets the traveller try again when the list or a refund fails', async () => {
  const { standIn } = await openBooking('SOLDIT');
  standIn.play({ match: { path: '*/getVouchers' }, play: 'cutBefore' });
  await openVouchers();
  await press('Actualiser');

  standIn.play({ match: { path: '*refundVoucher*' }, play: 'status', status: 500 });
  await press(/^Me faire rembourser/);
  await closeError();
  await press(/^Me faire rembourser/);
  await press(/^OK/i);
  expect(screen.getByText('Remboursé')).toBeTruthy();
});

it('asks for one refund when its button is pressed twice', async () => {
  await openBooking('SOLDIT');
  await openVouchers();
  const button = screen.getByRole('button', { name: /^Me faire rembourser/ });

  act(() => [button, button].forEach(each => fireEvent.press(each)));
  await pass();

  expect(app.currentRoute()?.name).toBe('RecreditModal');
});
