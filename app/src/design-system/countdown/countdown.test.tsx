import { act, renderHook, screen } from '@testing-library/react-native';
import { draw } from '#app/design-system/testing/draw';
import { ALL_DIGITS } from './SplitFlapDigitGroup';
import { SplitFlapPanel } from './SplitFlapPanel';
import { useFlaps } from './useFlaps';

beforeEach(() => jest.useFakeTimers());

it('runs down to its digit, one flap at a step, and round from 0 to 9', () => {
  const { result, rerender } = renderHook((target: string) => useFlaps(ALL_DIGITS, target), {
    initialProps: '7',
  });
  const steps = (count: number) =>
    Array.from({ length: count }, () => {
      act(() => jest.advanceTimersByTime(300));
      return result.current.shown;
    }).join('');

  expect(steps(3)).toBe('877');
  rerender('9');
  expect(steps(9)).toBe('654321099');
  expect(result.current.previous).toBe('0');
  rerender('N');
  expect(steps(2)).toBe('99');
});

it('speaks its groups, leaves out a negative one, and is gone beyond 99 days', () => {
  draw(<SplitFlapPanel days={99} hours={8} minutes={-1} seconds={0} />);
  expect(screen.getAllByRole('img').map(({ props }) => props.accessibilityLabel)).toEqual([
    '99 jours',
    '8 heures',
    '0 secondes',
  ]);

  screen.rerender(<SplitFlapPanel days={100} hours={0} minutes={0} seconds={0} />);
  expect(screen.toJSON()).toBeNull();
});
