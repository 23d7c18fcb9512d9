import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver as useNativeDriver } from '../../design-system/motion';
import { height } from '../../design-system/windowMetrics';
import { reducedMotion } from '../../phone/accessibility/reducedMotion';

/** How far the panel reaches below the window, so that its lift shows nothing behind it. */
export const OVERHANG = 50;

const STILL_PICTURE_MS = 600;
/** A hidden window draws no frames, and an animation without frames never ends. */
const LONGEST_MS = 5000;

const createValues = () => ({
  logoScale: new Animated.Value(10),
  lettering: new Animated.Value(0),
  reveal: new Animated.Value(0),
  train: new Animated.Value(0),
  exit: new Animated.Value(0),
  opacity: new Animated.Value(1),
});

type Values = ReturnType<typeof createValues>;
type Spring = Omit<Animated.SpringAnimationConfig, 'toValue' | 'useNativeDriver'>;

// A spring counts as at rest once its movement is too small to see.
const spring = (value: Animated.Value, toValue: number, config?: Spring) =>
  Animated.spring(value, {
    toValue,
    useNativeDriver,
    restDisplacementThreshold: 0.01,
    restSpeedThreshold: 0.1,
    ...config,
  });

const play = ({ logoScale, lettering, reveal, train, exit, opacity }: Values) =>
  Animated.sequence([
    // A browser counts a spring's own delay as elapsed time, so the spring would jump.
    Animated.delay(50),
    spring(logoScale, 1, { speed: 55, bounciness: 8 }),
    Animated.timing(lettering, { toValue: 1, duration: 200, useNativeDriver }),
    spring(reveal, 1, { tension: 80 }),
    Animated.delay(400),
    spring(train, 1, { mass: 1, stiffness: 100, damping: 15 }),
    Animated.delay(400),
    Animated.parallel(
      [
        Animated.timing(opacity, { toValue: 0, delay: 300, duration: 150, useNativeDriver }),
        spring(exit, -25),
        Animated.sequence([
          Animated.delay(250),
          spring(exit, height + OVERHANG, { overshootClamping: true }),
        ]),
      ],
      { stopTogether: false },
    ),
  ]);

function standStill({ logoScale, lettering, reveal, train }: Values) {
  for (const value of [logoScale, lettering, reveal, train]) value.setValue(1);
  return Animated.delay(STILL_PICTURE_MS);
}

/** Plays the splash once. `onEnd` is called exactly once, even if the animation never finishes. */
export function useSplashAnimation(onEnd: () => void) {
  const [values] = useState(createValues);
  const [hasEnded, setHasEnded] = useState(false);
  const reportEnd = useEffectEvent(onEnd);

  useEffect(() => {
    if (hasEnded) return reportEnd();

    const end = () => setHasEnded(true);
    const deadline = setTimeout(end, LONGEST_MS);
    const animation = reducedMotion
      .isEnabled()
      .catch(() => false)
      .then(isReduced => {
        const chosen = isReduced ? standStill(values) : play(values);
        chosen.start(end);
        return chosen;
      });

    return () => {
      clearTimeout(deadline);
      void animation.then(running => running.stop());
    };
  }, [values, hasEnded]);

  return { ...values, hasEnded };
}
