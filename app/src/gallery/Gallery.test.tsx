import { act, render, screen } from '@testing-library/react-native';
import { Gallery } from './Gallery';
import { PAGES } from './pages';

// The browser tests check how the pages look. Only this test renders them with a phone's views.
it.each([...PAGES.keys()])('the page "%s" renders on a phone without warnings', async page => {
  jest.useFakeTimers();
  Object.assign(globalThis, { location: { search: `?page=${page}` } });
  const complaints = [jest.spyOn(console, 'warn'), jest.spyOn(console, 'error')];

  render(<Gallery />);
  await act(() => jest.advanceTimersByTimeAsync(500));

  expect(screen.getByTestId('page')).toBeTruthy();
  expect(complaints.flatMap(({ mock }) => mock.calls)).toEqual([]);
});
