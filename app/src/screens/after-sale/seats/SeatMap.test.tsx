import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, press } from '#app/testing/startApp';
import { startChange } from '../testing/change';

it('names the price of another seat, and none for the seats that are paid', async () => {
  const { step, afterSales } = await startChange('ONEWAY', { requiresOutboundSeatsChange: true });
  const choose = (type: RegExp) => {
    fireEvent(screen.getByTestId('floor-plan', { includeHiddenElements: true }), 'loadEnd');
    fireEvent.press(screen.getAllByRole('button', { name: type })[0]!);
  };
  choose(/^\d+ - Seat with a socket/);
  await press('Confirm (+€5)');
  expect(step()).toBe('CartSummary');
  act(() => afterSales.navigate('SeatMap', { direction: 'outbound', segmentIndex: 0 }));
  await pass();
  expect(screen.getByRole('button', { name: /^Confirm\s*$/ })).toBeEnabled();
  choose(/^\d+ - Solo/);
  expect(screen.getByRole('button', { name: 'Confirm (+€2)' })).toBeEnabled();
});

it.each([
  [{ play: 'status', status: 503 }, /^Oops, the server/],
  [{ play: 'unauthorized', times: 0 }, 'Your session has expired'],
  [{ play: 'cutBefore' }, /^Check the data you entered and your Internet connection/],
] as const)('says why the seats could not be saved (%j)', async (fault, words) => {
  const { standIn } = await startChange('ONEWAY', { requiresOutboundSeatsChange: true });
  standIn.play({ match: { path: '*/chooseSeats' }, ...fault });
  fireEvent(screen.getByTestId('floor-plan', { includeHiddenElements: true }), 'loadEnd');
  fireEvent.press(screen.getAllByRole('button', { name: /^\d+ - / }).at(-1)!);

  await press(/^Confirm/);

  expect(screen.getByText(words)).toBeOnTheScreen();
});

it('takes a seat back that reaches the back end after the change was given up', async () => {
  const { modals, booked, step } = await startChange('ONEWAY', {
    requiresOutboundSeatsChange: true,
  });
  const send = globalThis.fetch;
  globalThis.fetch = async (address, request) => {
    if (String(address).endsWith('chooseSeats')) await new Promise(late => setTimeout(late, 5000));
    return send(address, request);
  };
  fireEvent(screen.getByTestId('floor-plan', { includeHiddenElements: true }), 'loadEnd');
  fireEvent.press(screen.getAllByRole('button', { name: /^\d+ - / }).at(-1)!);
  await press(/^Confirm/);

  act(() => modals.navigate('CancelAfterSaleModal'));
  await pass();
  await press(/^Yes/);
  await pass(10_000);

  expect(step()).toBe('Booking');
  expect(booked()?.change).toBeUndefined();
  expect(screen.getByText('Booking no. ONEWAY')).toBeOnTheScreen();
});

it('goes on with the seats that were saved while the traveller was asked whether to leave', async () => {
  const { standIn, modals, step } = await startChange('ONEWAY', {
    requiresOutboundSeatsChange: true,
  });
  fireEvent(screen.getByTestId('floor-plan', { includeHiddenElements: true }), 'loadEnd');
  fireEvent.press(screen.getAllByRole('button', { name: /^\d+ - / }).at(-1)!);
  standIn.play({ match: { path: '*/chooseSeats' }, play: 'delay', ms: 5000 });
  await press(/^Confirm/);

  act(() => modals.navigate('CancelAfterSaleModal'));
  await pass(6000);
  expect(step()).toBe('CancelAfterSaleModal');
  await press('No, stay');

  expect(step()).toBe('CartSummary');
});
