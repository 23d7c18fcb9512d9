import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { lasting, useAnimatedNumber } from '#app/design-system/motion';
import { ANIMATION_DURATION, OPEN_HEIGHT } from './sheetGeometry';

export type SheetMotion = ReturnType<typeof useSheetMotion>;

const EASING = Easing.out(Easing.quad);

/** The sheet's position, and the functions that move it. */
export function useSheetMotion(
  closedHeight: number,
  onOpenedChange: (isOpened: boolean) => void,
  maxHeight = OPEN_HEIGHT,
) {
  // 0 when closed, negative when pulled up.
  const drag = useAnimatedNumber(0);
  const [isOpened, setOpened] = useState(false);
  const [isRaised, setRaised] = useState(false);

  const openHeight = Math.min(OPEN_HEIGHT, maxHeight);
  const openPosition = Math.min(closedHeight - openHeight, -1);
  const between = (whenOpen: number, whenClosed: number) =>
    drag.interpolate({
      inputRange: [openPosition, 0],
      outputRange: [whenOpen, whenClosed],
      extrapolate: 'clamp',
    });

  const moveTo = (opens: boolean, durationMs = ANIMATION_DURATION) => {
    const toValue = opens ? openPosition : 0;
    const duration = lasting(durationMs);
    if (opens) setRaised(true);
    Animated.timing(drag, { toValue, duration, easing: EASING, useNativeDriver: false }).start(
      ({ finished }) => finished && setRaised(opens),
    );
    setOpened(opens);
    onOpenedChange(opens);
  };

  return {
    isOpened,
    /** It is above its closed position: open, dragged, or still closing. */
    isRaised,
    height: between(openHeight, closedHeight),
    backdropOpacity: between(0.3, 0),
    open: (duration?: number) => moveTo(true, duration),
    close: () => moveTo(false),
    follow(distance: number) {
      setRaised(true);
      drag.setValue(Math.min(Math.max((isOpened ? openPosition : 0) + distance, openPosition), 0));
    },
  };
}
