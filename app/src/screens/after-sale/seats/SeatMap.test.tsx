import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, press } from '#app/testing/startApp';
import { startChange } from '../testing/change';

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
