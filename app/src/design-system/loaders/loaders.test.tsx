import { act, screen } from '@testing-library/react-native';
import { draw } from '#app/design-system/testing/draw';
import { callsOf } from '#app/phone/testing';
import { LargeLoader } from './LargeLoader';
import { SmallLoader } from './SmallLoader';

it('the small loader waits a whole second again each time that it becomes active', () => {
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

it('the large loader tells a screen reader that the page is still loading', () => {
  jest.useFakeTimers();
  draw(<LargeLoader />);
  expect(screen.getByRole('progressbar', { name: 'Chargement' })).toBeOnTheScreen();

  act(() => jest.advanceTimersByTime(1000));

  expect(callsOf('screenReader', 'announce')).toEqual([['Chargement']]);
});
