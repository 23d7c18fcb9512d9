import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { pass, press } from '#app/testing/startApp';
import { pressById, startChange } from '../testing/change';

it('adds the options of each direction once, whichever request fails', async () => {
  const { standIn, booked, step } = await startChange('RETURN', {
    requiresOutboundModification: true,
  });
  const luggage = (direction: 'outbound' | 'inbound', { cart } = booked()?.change ?? booked()!) =>
    cart[direction]?.options.luggage ?? 0;
  const [outbound, inbound] = [luggage('outbound'), luggage('inbound')];
  const added = () => [luggage('outbound') - outbound, luggage('inbound') - inbound];

  await pressById('luggagePlusButton');
  await press('Add inbound options');
  await pressById('luggagePlusButton');
  expect(added()).toEqual([0, 0]);

  for (const [skip, expected] of [
    [0, [0, 0]],
    [1, [1, 0]],
  ] as const) {
    standIn.play({ match: { path: '*/addOptions' }, play: 'status', status: 409, skip });
    await press('Confirm my basket');
    expect(added()).toEqual(expected);
    await press('Refresh');
  }

  await press('Confirm my basket');
  expect(added()).toEqual([1, 1]);
  expect(step()).toBe('CartSummary');
});

it('ends on the booking page when the options are accepted while the change is given up', async () => {
  const { standIn, afterSales, booked, step } = await startChange('ONEWAY', {
    requiresContactUpdate: true,
    requiresOutboundModification: true,
  });
  standIn.play({ match: { path: '*/addOptions' }, play: 'delay', ms: 5000 });
  standIn.play({ match: { path: '*/revert' }, play: 'delay', ms: 10_000 });
  await pressById('luggagePlusButton');
  await press('Confirm my basket');

  act(() => afterSales.goBack());
  await pass();
  await press(/^Yes/);
  await pass(15_000);

  expect(step()).toBe('Booking');
  expect(booked()?.change).toBeUndefined();
});

it('switches the change of seat on and off with the upgrade', async () => {
  await startChange('ONEWAY', { requiresOutboundModification: true });
  const toggleUpgrade = () => fireEvent.press(screen.getByRole('switch', { name: /^ZENTA PLUS/ }));

  toggleUpgrade();
  expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(2);
  toggleUpgrade();
  expect(screen.getAllByRole('switch', { checked: false })).toHaveLength(2);
});

it('says that the options could not be loaded, and loads them again', async () => {
  const { dispatch, standIn } = await startChange('ONEWAY', { requiresOutboundModification: true });
  const isOffered = () => !!screen.queryByTestId('luggagePlusButton');
  standIn.play({ match: { path: '*/productsearch' }, play: 'status', status: 500 });
  act(() => void dispatch(Store.AfterSale.actions.fetchOptions('outbound')));
  await pass();
  expect(screen.getByText(/^The options could not be loaded/)).toBeOnTheScreen();
  expect(isOffered()).toBe(false);

  await press('Refresh');
  expect(isOffered()).toBe(true);
});
