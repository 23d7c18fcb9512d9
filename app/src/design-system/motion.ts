import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { reducedMotion } from '#app/phone/accessibility/reducedMotion';
import { isBrowser } from '#app/phone/platform';

/** For `useNativeDriver`: a browser has none, and says so in its console. */
export const hasNativeDriver = !isBrowser;

let isReduced = false;

/** Asks the phone whether the traveller wants less motion. What moves from then on knows. */
export const askForReducedMotion = async () => (isReduced = await reducedMotion.isEnabled());

/** How long something may move: not at all under reduced motion. */
export const lasting = (durationMs: number) => (isReduced ? 0 : durationMs);

export const useAnimatedNumber = (initial: number) =>
  useState(() => new Animated.Value(initial))[0];

type Timing = {
  durationMs: number;
  /** The initial value; by default the target. */
  from?: number;
  /** Must keep its identity between renders. */
  easing?: EasingFunction;
  /** Sizes and margins cannot be moved by the native driver. */
  movesLayout?: boolean;
};

/** An animated value that runs to `toValue` whenever that changes. */
export function useTiming(toValue: number, timing: Timing) {
  const { durationMs, from = toValue, easing, movesLayout } = timing;
  const value = useAnimatedNumber(from);

  useEffect(() => {
    const useNativeDriver = hasNativeDriver && !movesLayout;
    const duration = lasting(durationMs);
    const animation = Animated.timing(value, { toValue, duration, easing, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [value, toValue, durationMs, easing, movesLayout]);

  return value;
}
