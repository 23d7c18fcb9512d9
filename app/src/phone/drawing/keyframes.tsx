import { useEffect, useMemo } from 'react';
import { Animated, Easing } from 'react-native';
import type { Keyframes as KeyframesView, Motion, Pose } from './keyframes.types';

function animate({ poses, durationMs: duration }: Motion) {
  const progress = new Animated.Value(0);
  const inputRange = poses.map((_, index) => index / (poses.length - 1));
  const track = (name: keyof Pose) =>
    progress.interpolate({ inputRange, outputRange: poses.map(pose => pose[name]) });

  return {
    timing: Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    }),
    pose: {
      opacity: track('opacity'),
      transform: [
        { translateX: track('translateX') },
        { translateY: track('translateY') },
        { scale: track('scale') },
      ],
    },
  };
}

export const Keyframes: KeyframesView = ({ motion, style, children }) => {
  const { timing, pose } = useMemo(() => animate(motion), [motion]);

  useEffect(() => {
    timing.start();
    return () => timing.stop();
  }, [timing]);

  return <Animated.View style={[style, pose]}>{children}</Animated.View>;
};
