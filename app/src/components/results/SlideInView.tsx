import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver, lasting } from '#app/design-system/motion';
import { width } from '#app/design-system/windowMetrics';

export const CARDS_GAP = 12;

const WAIT_MS = 500;
const SLIDE_MS = 300;
const EASING = Easing.bezier(0.42, 0, 0.58, 1);

/**
 * One progress value per item. They run to 1 one after the other, shortly after `list` has arrived.
 */
export function useSlideIn(count: number, list: readonly unknown[]) {
  const [values] = useState(() => Array.from({ length: count }, () => new Animated.Value(0)));

  useEffect(() => {
    const timing = {
      toValue: 1,
      duration: lasting(SLIDE_MS),
      easing: EASING,
      useNativeDriver: hasNativeDriver,
    };
    const timers = values.map((value, index) =>
      setTimeout(() => Animated.timing(value, timing).start(), lasting(WAIT_MS + index * SLIDE_MS)),
    );
    return () => timers.forEach(clearTimeout);
  }, [values, list]);

  return values;
}

/** One or more cards that come in from the left as `animation` goes from 0 to 1. */
export function SlideInView({
  animation,
  children,
}: PropsWithChildren<{ animation: Animated.Value }>) {
  const style = useMemo(() => {
    const translateX = animation.interpolate({
      inputRange: [0, 1],
      outputRange: [-1.7 * width, 0],
    });
    return { gap: CARDS_GAP, transform: [{ translateX }] };
  }, [animation]);

  return <Animated.View style={style}>{children}</Animated.View>;
}
