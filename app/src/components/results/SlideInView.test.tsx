import { act, renderHook } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { askForReducedMotion } from '#app/design-system/motion';
import { phone } from '#app/phone/testing';
import { useSlideIn } from './SlideInView';

it.each([
  [false, []],
  [true, [0, 0]],
])(
  'with reduced motion %s, the cards are in place at once: %j',
  async (reducedMotion, durations) => {
    jest.useFakeTimers();
    const moved = jest.spyOn(Animated, 'timing');
    phone.set({ reducedMotion });
    await askForReducedMotion();

    const list = ['first', 'second'];
    renderHook(() => useSlideIn(list.length, list));
    act(() => jest.advanceTimersByTime(1));

    expect(moved.mock.calls.map(([, { duration }]) => duration)).toEqual(durations);
  },
);
