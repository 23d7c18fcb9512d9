import { act, screen } from '@testing-library/react-native';
import { draw } from '#app/design-system/testing/draw';
import { Countdown } from './Countdown';

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T08:00:00Z') }));

it('appears for the last minutes, and completes once', () => {
  const onComplete = jest.fn();
  const until = (expiry: string) => (
    <Countdown duration={5} expiryTimestamp={expiry} onComplete={onComplete} />
  );
  draw(until('2026-05-04T08:06:00Z'));

  pass(60);
  expect(screen.queryByRole('timer')).toBeNull();
  pass(30);
  expect(screen.getByRole('timer')).toHaveTextContent(/04min:30sec/);
  pass(269);
  expect(onComplete).not.toHaveBeenCalled();
  pass(1);
  expect(onComplete).toHaveBeenCalledTimes(1);

  screen.rerender(until('2026-05-04T08:07:00Z'));
  expect(screen.queryByRole('timer')).toBeNull();
  pass(120);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

it.each([
  ['an expiry in the past', '2026-05-04T07:00:00Z', 1],
  ['no expiry', '', 0],
])('shows nothing for %s', (_, expiry, calls) => {
  const onComplete = jest.fn();
  draw(<Countdown duration={5} expiryTimestamp={expiry} onComplete={onComplete} />);

  expect(screen.queryByRole('timer')).toBeNull();
  expect(onComplete).toHaveBeenCalledTimes(calls);
});
