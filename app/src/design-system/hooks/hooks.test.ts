import { act, renderHook } from '@testing-library/react-native';
import { useIntl } from '#app/intl';
import { phone } from '#app/phone/testing';
import { useCallbackOnceWithEnabler } from './useCallbackOnceWithEnabler';
import { useInterval } from './useInterval';
import { useKeyboard } from './useKeyboard';
import { usePreviousValue } from './usePreviousValue';
import { usePromiseSubscription } from './usePromiseSubscription';
import { useScroll } from './useScroll';
import { useTravelTimes } from './useTravelTimes';

describe('the times of a journey', () => {
  const stations = {
    departureStation: { name: 'Paris', departureTimestamp: '2027-05-12T22:50:00+02:00' },
    arrivalStation: { name: 'Lyon', arrivalTimestamp: '2027-05-12T23:05:00Z' },
  };
  const timesOf = (travel: Parameters<typeof useTravelTimes>[0], locale = 'fr-FR') => {
    renderHook(useIntl).result.current.setCurrentLocale(locale);
    return renderHook(() => useTravelTimes(travel)).result.current;
  };

  it('are those of Paris, also over midnight', () => {
    expect(timesOf(stations)).toEqual({
      departureTime: '22:50',
      departureAccessibilityLabel: 'départ à 22h50 - Paris',
      arrivalTime: '01:05',
      arrivalAccessibilityLabel: 'arrivée à 01h05 - Lyon',
      travelInfo: '2h15',
    });
  });

  it('follow a delay, and keep the timetable only where it has changed', () => {
    const { departureTimestamp: time } = stations.departureStation;
    const departureEvent = { time, realTime: time };
    const arrivalEvent = { time: '2027-05-12T23:05:00Z', realTime: '2027-05-12T23:55:00Z' };

    expect(timesOf({ ...stations, departureEvent, arrivalEvent })).toMatchObject({
      originalDepartureTime: undefined,
      arrivalTime: '01:55',
      originalArrivalTime: '01:05',
      travelInfo: '3h05',
    });
  });

  it('are spoken in English too, whose texts have no placeholder for them', () => {
    expect(timesOf(stations, 'en-GB').departureAccessibilityLabel).toBe(
      'departure at 22h50 - Paris',
    );
  });
});

it('lets one call through for each enabling', () => {
  const callback = jest.fn();
  const [enable, run] = renderHook(() => useCallbackOnceWithEnabler(callback, [])).result.current;

  run('early');
  enable();
  run('first');
  run('second');
  expect(callback.mock.calls).toEqual([['first']]);
});

it('follows the newest promise only, and falls back to the first value when it fails', async () => {
  const waiting: { resolve(value: string): void; reject(error: string): void }[] = [];
  const load = () => new Promise<string>((resolve, reject) => waiting.push({ resolve, reject }));
  const { result, rerender } = renderHook(
    (key: number) => usePromiseSubscription(load, 'none', [key]),
    { initialProps: 0 },
  );

  rerender(1);
  await act(async () => waiting[0]?.resolve('stale'));
  expect(result.current).toEqual(['none', undefined, true]);

  await act(async () => waiting[1]?.resolve('fresh'));
  rerender(2);
  expect(result.current).toEqual(['fresh', undefined, false]);

  await act(async () => waiting[2]?.reject('offline'));
  expect(result.current).toEqual(['none', 'offline', false]);
});

it('remembers the value of the render before, also when it is the same', () => {
  const { result, rerender } = renderHook(usePreviousValue, { initialProps: 1 });

  rerender(2);
  expect(result.current).toBe(1);
  rerender(2);
  expect(result.current).toBe(2);
});

it('keeps the timing of an interval when its callback changes, and stops at 0', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = renderHook((args: Parameters<typeof useInterval>) => useInterval(...args), {
    initialProps: [first, 1000],
  });

  jest.advanceTimersByTime(600);
  rerender([second, 1000]);
  jest.advanceTimersByTime(400);
  rerender([second, 0]);
  jest.advanceTimersByTime(5000);

  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

it('counts the keyboard as open from when it is shown until it is hidden', () => {
  const { result } = renderHook(useKeyboard);

  const seen = (['willShow', 'shown', 'willShow', 'hidden'] as const).map(change => {
    act(() => phone.fire('keyboard', change));
    return result.current.opened;
  });
  expect(seen).toEqual([false, true, true, false]);
});

it('warns of a scroll outside a scroll view, and goes on', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const done = jest.fn();

  renderHook(() => useScroll({ current: null })).result.current.scrollToElement(done);

  expect(warn).toHaveBeenCalledWith('scroll hooks used outside of a scrollview context');
  expect(done).toHaveBeenCalled();
});
