import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useLatest } from '#app/design-system/hooks/useLatest';

type Drag = {
  /** Called at each move, until it returns true. */
  claims(gesture: PanResponderGestureState): boolean;
  onMove(gesture: PanResponderGestureState): void;
  onRelease(gesture: PanResponderGestureState): void;
  /** The system has taken the gesture away. */
  onInterrupt(): void;
};

/** The props that make a view follow a finger or a mouse. */
export function useDrag(drag: Drag) {
  const latest = useLatest(drag);

  // Made once: a new responder would forget the gesture under way.
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, gesture) => latest.current.claims(gesture),
      onPanResponderMove: (_, gesture) => latest.current.onMove(gesture),
      onPanResponderRelease: (_, gesture) => latest.current.onRelease(gesture),
      onPanResponderTerminate: () => latest.current.onInterrupt(),
      onPanResponderTerminationRequest: () => false,
    }),
  );

  return panHandlers;
}
