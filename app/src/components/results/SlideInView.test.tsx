import { act, renderHook } from '@testing-library/react-native';
import { phone } from '#app/phone/testing';
import { useSlideIn } from './SlideInView';

it.each([
  [false, 0],
  [true, 1],
])('with reduced motion %s, the cards start at progress %d', async (reducedMotion, progress) => {
  jest.useFakeTimers();
  phone.set({ reducedMotion });
  const list = ['first', 'second'];
  const { result } = renderHook(() => useSlideIn(list.length, list));
  await act(async () => {});

  expect(JSON.stringify(result.current)).toBe(JSON.stringify([progress, progress]));
});
