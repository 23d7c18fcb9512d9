import { memo } from 'react';
import { Animated } from 'react-native';
import { Icon } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useAnimation } from './useAnimation';

type Props = { animate: boolean; color?: string; size?: number; withMarginTop?: boolean };

/** Points down, and turns up with `animate`. */
export const AnimatedArrow = memo(function AnimatedArrow({
  animate,
  color,
  size,
  withMarginTop,
}: Props) {
  const { spaces } = useTheme();
  const rotate = useAnimation({ animate }).interpolate({
    inputRange: [0, 1],
    outputRange: ['450deg', '270deg'],
  });

  return (
    <Animated.View style={{ marginTop: withMarginTop ? spaces.xxs : 0, transform: [{ rotate }] }}>
      <Icon name="arrowRight16" size={size} color={color} />
    </Animated.View>
  );
});
