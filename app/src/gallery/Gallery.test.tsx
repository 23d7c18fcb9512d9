import { act, render, screen } from '@testing-library/react-native';
import { Gallery } from './Gallery';
import { PAGES } from './pages';

// The browser's tests see how the pages look. This is the one time that they are drawn by a phone's views.
it.each([...PAGES.keys()])('a phone draws the page "%s" without a complaint', async page => {
  jest.useFakeTimers();
  Object.assign(globalThis, { location: { search: `?page=${page}` } });
  const complaints = [jest.spyOn(console, 'warn'), jest.spyOn(console, 'error')];

  render(<Gallery />);
  await act(() => jest.advanceTimersByTimeAsync(500));

  expect(screen.getByTestId('page')).toBeTruthy();
  expect(complaints.flatMap(({ mock }) => mock.calls)).toEqual([]);
});
