import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver, lasting, useAnimatedNumber } from '#app/design-system/motion';

export type RotatingViewHandle = { animate(): void };

type Props = { ref?: Ref<RotatingViewHandle>; children: ReactNode };

/** With `animated`, each `animate()` rotates the children by 180°, in alternating directions. */
export function RotatingView({ animated, ...props }: Props & { animated?: boolean }) {
  return animated ? <Turntable {...props} /> : props.children;
}

function Turntable({ ref, children }: Props) {
  const turn = useAnimatedNumber(0);
  const isTurned = useRef(false);

  useImperativeHandle(ref, () => ({
    animate() {
      isTurned.current = !isTurned.current;
      Animated.timing(turn, {
        toValue: isTurned.current ? 1 : 0,
        duration: lasting(350),
        easing: Easing.elastic(1),
        useNativeDriver: hasNativeDriver,
      }).start();
    },
  }));

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
