import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { Keyframes as KeyframesView, Pose } from './keyframes.types';

const keyframeOf = ({ opacity, translateX, translateY, scale }: Pose) => ({
  opacity,
  transform: `translate(${translateX}px, ${translateY}px) scale(${scale})`,
});

export const Keyframes: KeyframesView = ({ motion, style, children }) => {
  const view = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    const animation = view.current?.animate(motion.poses.map(keyframeOf), {
      duration: motion.durationMs,
      fill: 'forwards',
    });
    return () => animation?.cancel();
  }, [motion]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
