import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver, lasting, useAnimatedNumber } from '#app/design-system/motion';

const STEP_MS = 300;
const FLIP_MS = 500;

/** Cycles through `values`, from the first, until `target` is shown. */
export function useFlaps(values: readonly string[], target: string) {
  const [index, setIndex] = useState(0);
  const flip = useAnimatedNumber(0);
  const shown = values[index];
  // A value that is on no flap would keep them turning forever.
  const isOnItsWay = shown !== target && values.includes(target);

  useEffect(() => {
    if (!isOnItsWay) return;
    const step = setTimeout(() => setIndex((index + 1) % values.length), STEP_MS);
    return () => clearTimeout(step);
  }, [isOnItsWay, index, values.length]);

  // Before the paint, or the new value would be seen ahead of its flap.
  useLayoutEffect(() => {
    flip.setValue(0);
    const fall = Animated.timing(flip, {
      toValue: 1,
      duration: lasting(FLIP_MS),
      easing: Easing.bounce,
      useNativeDriver: hasNativeDriver,
    });
    fall.start();
    return () => fall.stop();
  }, [flip, index]);

  return { shown, previous: values.at(index - 1), flip };
}
