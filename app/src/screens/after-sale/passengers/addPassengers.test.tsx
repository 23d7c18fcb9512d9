import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, press } from '#app/testing/startApp';
import { pressById, startChange } from '../testing/change';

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
