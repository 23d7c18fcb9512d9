import { act, fireEvent, screen } from '@testing-library/react-native';
import { payWith } from '#app/testing/cardForm';
import { booking, pass, press, startApp } from '#app/testing/startApp';
import { acceptTermsAnd, pressById, startChange } from '../testing/change';

const count = (kind: string) => screen.getByTestId(`${kind}Value`);

it('counts those who are booked already against the limits, and removes none of them', async () => {
  await startChange('PETKID', { requiresAddingPassengers: true });

  await pressById('childrenMinusButton');
  expect(count('children')).toHaveTextContent('0');

  await pressById('petsPlusButton');
  expect(count('pets')).toHaveTextContent('0');
  expect(screen.getByText('Up to one pet per adult.')).toBeOnTheScreen();

  await pressById('childrenPlusButton', 8);
  expect(screen.getByLabelText('7 Children')).toBeOnTheScreen();
  expect(screen.getByText('the Group service.')).toBeOnTheScreen();
});

it('adds a child once after a refusal, a lost response and a double tap, and asks for its name', async () => {
  const { standIn, booked, step } = await startChange('ONEWAY', { requiresAddingPassengers: true });
  await pressById('childrenPlusButton');

  standIn.play({ match: { path: '*/addPassengers' }, play: 'status', status: 409 });
  await press('Confirm my basket');
  expect(step()).toBe('FailedAddPassengerModal');
  await press('OK');

  standIn.play({ match: { path: '*/addPassengers' }, play: 'cutAfter' });
  const button = screen.getByRole('button', { name: 'Confirm my basket' });
  act(() => [1, 2].forEach(() => fireEvent.press(button)));
  await pass();
  expect(step()).toBe('ErrorModal');
  await press('Refresh');

  await press('Confirm my basket');
  await pass(70_000);

  expect(step()).toBe('ContactForm');
  expect(booked()?.change?.cart.passengers).toMatchObject([{ type: 'A' }, { type: 'C' }]);
});

it.each([3000, 10_000])(
  "keeps a pet that is added to the device's copy while each request takes %i ms",
  async latencyMs => {
    const { standIn, resetToAfterSales, currentRoute } = await startApp({
      locale: 'en-GB',
      booking: booking('ONEWAY'),
    });
    act(() => resetToAfterSales());
    await pass();
    standIn.changeSettings({ latencyMs });

    await press(/ONEWAY/);
    await pass(2000);
    await press(/^Add a child/);
    await pressById('petsPlusButton');
    await press('Confirm my basket');
    await pass(2 * latencyMs);
    await acceptTermsAnd('Pay by card');
    await pass(latencyMs);
    await payWith('4999990000002227');
    await pass(6 * latencyMs);

    expect(currentRoute()?.name).toBe('WebViewModal');
    expect(standIn.state().bookings.get('ONEWAY')?.change?.cart.nbAnimal).toBe(1);
  },
);
