import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';
import { pressId } from '../testing/steps';

const refundButtons = () => screen.getAllByRole('button', { name: /^Me faire rembourser/ });

async function openVouchers(name = 'alice') {
  const started = await startApp({
    customer: customer(name),
    open: ['RootTabs', { screen: 'MyAccount' }],
  });
  await press("Mes bons d'achat");
  return started;
}

it('refunds one voucher at a time, and shows the list as it is afterwards', async () => {
  const { standIn } = await openVouchers();
  standIn.play({ match: { path: '*refundVoucher*' }, play: 'delay', ms: 5000 });
  fireEvent.press(refundButtons()[0]!);
  await pass();
  expect(
    screen.queryAllByRole('button', { name: /^Me faire rembourser/, disabled: false }),
  ).toHaveLength(0);
  expect(screen.getAllByRole('button', { busy: true })).toHaveLength(1);

  await pass(5000);
  expect(screen.queryByText("Vos bons d'achat")).toBeNull();
  act(() => app.modals.goBack());
  await pass();
  expect(screen.getAllByText('Remboursé')).toHaveLength(2);
  expect(
    screen.getAllByRole('button', { name: /^Me faire rembourser/, disabled: false }),
  ).toHaveLength(3);
});

it('reports a failed refund once, and lets the customer try again', async () => {
  const { select } = await openVouchers();
  fireEvent.press(refundButtons()[3]!);
  await pass();
  await pressId('refresh-button');
  expect(refundButtons()[3]).toBeEnabled();

  await press(/^retour/);
  await press("Mes bons d'achat");
  expect(select(Store.AfterSale.selectors.refundVoucherStatusSelector)).toBe('error');
  expect(screen.queryByTestId('refresh-button')).toBeNull();
});

it('leads a customer without vouchers to the bookings', async () => {
  await openVouchers('bruno');
  fireEvent.press(screen.getByRole('link', { name: 'Mes billets' }));
  await pass();
  expect(screen.getByTestId('input-text-code-booking')).toBeTruthy();
});

it('asks for no refund of a voucher that names no booking', async () => {
  const { standIn, select } = await startApp({
    customer: customer(),
    booking: booking('RETURN'),
    open: ['RootTabs', { screen: 'MyAccount' }],
  });
  const voucher = {
    code: 'LOOSE',
    status: 'Available',
    amount: 5,
    remainingAmount: 5,
    refundableStatus: true,
  };
  standIn.play({ match: { path: '*/Crm/vouchers' }, play: 'status', status: 200, body: [voucher] });
  await press("Mes bons d'achat");
  await press(/^Me faire rembourser/);

  expect(screen.getByTestId('refresh-button')).toBeTruthy();
  expect(select(Store.AfterSale.selectors.refundVoucherStatusSelector)).toBeUndefined();
});
