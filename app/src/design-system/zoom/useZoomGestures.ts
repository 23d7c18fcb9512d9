import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, type View, type ViewProps } from 'react-native';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { isBrowser } from '#app/phone/platform';
import type { Move, Point } from './camera';

const DRAG_SLOP = 6;
// A mouse drag ends with a click, which must not press what lies under it.
const CLICK_AFTER_DRAG_MS = 100;
const WHEEL_PIXELS_TO_DOUBLE = 300;

/** The point between the fingers, and how far apart they are. A mouse is one finger. */
function gripOf({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [first, second = first] = touches;
  if (!first || !second) return undefined;

  return {
    fingers: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

/** The properties with which a view reports drags, pinches and the mouse wheel. */
export function useZoomGestures(onMove: (move: Move) => void) {
  const ref = useRef<View>(null);
  const report = useLatest(onMove);
  const draggedAt = useRef(-Infinity);
  const grip = useRef<ReturnType<typeof gripOf>>(undefined);
  const middle = useRef({ x: 0, y: 0 });
  const fromMiddle = ({ x, y }: Point) => ({ x: x - middle.current.x, y: y - middle.current.y });

  const handlers: ViewProps = {
    onStartShouldSetResponderCapture(event) {
      grip.current = gripOf(event);
      ref.current?.measure((_x, _y, width, height, pageX, pageY) => {
        middle.current = { x: pageX + width / 2, y: pageY + height / 2 };
      });
      return false;
    },
    onStartShouldSetResponder: () => true,
    // A button inside keeps its touch until the finger moves.
    onMoveShouldSetResponderCapture(event) {
      const [start, now] = [grip.current, gripOf(event)];
      if (!start || !now) return false;
      return now.fingers > 1 || Math.hypot(now.x - start.x, now.y - start.y) > DRAG_SLOP;
    },
    onResponderTerminationRequest: () => false,
    onResponderMove(event) {
      const [last, now] = [grip.current, gripOf(event)];
      grip.current = now;
      if (!now || now.fingers !== last?.fingers) return;

      const zoom = last.spread ? now.spread / last.spread : 1;
      onMove({ from: fromMiddle(last), to: fromMiddle(now), zoom });
    },
    onResponderRelease: () => void (draggedAt.current = performance.now()),
  };

  useEffect(() => {
    const view = ref.current;
    if (!isBrowser || !(view instanceof HTMLElement)) return;

    const zoom = (event: WheelEvent) => {
      event.preventDefault();
      const { x, y, width, height } = view.getBoundingClientRect();
      const point = { x: event.clientX - x - width / 2, y: event.clientY - y - height / 2 };
      report.current({
        from: point,
        to: point,
        zoom: 2 ** (-event.deltaY / WHEEL_PIXELS_TO_DOUBLE),
      });
    };
    const dropClickOfDrag = (event: MouseEvent) => {
      if (performance.now() - draggedAt.current < CLICK_AFTER_DRAG_MS) event.stopPropagation();
    };

    const listening = new AbortController();
    const { signal } = listening;
    view.addEventListener('wheel', zoom, { passive: false, signal });
    view.addEventListener('click', dropClickOfDrag, { capture: true, signal });
    return () => listening.abort();
  }, [report]);

  return { ref, ...handlers };
}
