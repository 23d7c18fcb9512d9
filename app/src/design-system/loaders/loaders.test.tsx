import { act, screen } from '@testing-library/react-native';
import { draw } from '#app/design-system/testing/draw';
import { SmallLoader } from './SmallLoader';

it('waits a whole second again each time that it becomes active', () => {
  jest.useFakeTimers();
  draw(<SmallLoader active />);
  act(() => jest.advanceTimersByTime(800));
  screen.rerender(<SmallLoader />);
  screen.rerender(<SmallLoader active />);

  act(() => jest.advanceTimersByTime(999));
  expect(screen.toJSON()).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('Chargement ...')).toBeTruthy();
});
