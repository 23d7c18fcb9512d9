import { type ReactNode, type Ref, useRef } from 'react';
import { Pressable, View } from 'react-native';
import { isBrowser } from '#app/phone/platform';
import { isDecisive } from './sheetGeometry';
import { useDrag } from './useDrag';
import type { SheetMotion } from './useSheetMotion';

type Props = {
  id: string;
  motion: SheetMotion;
  touchableRef?: Ref<View>;
  onPressedChange(isPressed: boolean): void;
  children: ReactNode;
};

const DRAG_SLOP = 5;
// A mouse drag ends with a click, which must not undo it.
const CLICK_AFTER_DRAG_MS = 100;

/** The handle: a press toggles the sheet, a drag moves it. */
export function SheetHeading({ id, motion, touchableRef, onPressedChange, children }: Props) {
  const { isOpened, open, close, follow } = motion;
  const releasedAt = useRef(-Infinity);

  const drag = useDrag({
    claims: ({ dx, dy }) => Math.abs(dx) > DRAG_SLOP || Math.abs(dy) > DRAG_SLOP,
    onMove: ({ dy }) => follow(dy),
    onRelease(gesture) {
      releasedAt.current = performance.now();
      const opens = isOpened ? !isDecisive(gesture, 'down') : isDecisive(gesture, 'up');
      if (opens) open();
      else close();
    },
    onInterrupt: close,
  });

  const toggle = () => {
    if (performance.now() - releasedAt.current < CLICK_AFTER_DRAG_MS) return;
    if (isOpened) close();
    else open();
  };

  return (
    <View {...drag} style={NO_BROWSER_GESTURES}>
      <Pressable
        id={id}
        ref={touchableRef}
        role="button"
        aria-expanded={isOpened}
        onPress={toggle}
        onPressIn={() => onPressedChange(true)}
        onPressOut={() => onPressedChange(false)}
        style={({ pressed }) => pressed && PRESSED}
      >
        {children}
      </Pressable>
    </View>
  );
}

const PRESSED = { opacity: 0.8 };
const NO_BROWSER_GESTURES: object = isBrowser ? { touchAction: 'none' } : {};
