import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useId,
  useState,
} from 'react';
import {
  Animated,
  Pressable,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { keepFocusInSight } from '#app/design-system/accessibility/keyboard';
import { keepInside } from '#app/design-system/modal/useDialogKeyboard';
import { Dividers } from '#app/design-system/primitives';
import { useScrollLock } from '#app/design-system/scrolling/useScrollLock';
import { elevation, useTheme, zIndex } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';
import { SheetBody } from './SheetBody';
import { DEFAULT_HANDLER_HEIGHT, getHandlerHeight } from './sheetGeometry';
import { SheetHeading } from './SheetHeading';
import { useCover } from './SheetPage';
import { useSheetMotion } from './useSheetMotion';

export { ANIMATION_DURATION, DEFAULT_HANDLER_HEIGHT, getHandlerHeight } from './sheetGeometry';

export type DraggableBottomSheetProps = {
  heading: ReactNode;
  children: ReactNode;
  stickyFooterContent?: ReactNode;
  onOpenedChange(isOpened: boolean): void;
  /** The screen's own scroll view, which is locked while the sheet is open or pressed. */
  scrollViewRef?: RefObject<ScrollView | null>;
  touchableRef?: Ref<View>;
  /** The sheet opens when this is or becomes true. */
  openOnMount?: boolean;
  handlerHeight?: number;
  /** For a short content: the sheet opens no further. */
  maxHeight?: number;
  style?: StyleProp<ViewStyle>;
};

/** The sheet of a `SheetPage`. It reserves the space of its heading there. */
export function DraggableBottomSheet(props: DraggableBottomSheetProps) {
  const { openOnMount, handlerHeight = DEFAULT_HANDLER_HEIGHT } = props;
  const { spaces } = useTheme();
  const closedHeight = getHandlerHeight(false, handlerHeight);
  const motion = useSheetMotion(closedHeight, props.onOpenedChange, props.maxHeight);
  const { isOpened, isRaised, close } = motion;
  const headingId = useId();

  const [isPressed, setPressed] = useState(false);
  useScrollLock(props.scrollViewRef, isOpened || isPressed);
  useCover(isOpened);
  // The sheet comes back when the focus has left a text field.
  useEffect(keepFocusInSight, []);

  const ensureOpen = useEffectEvent(() => isOpened || motion.open());
  useEffect(() => {
    if (openOnMount) ensureOpen();
  }, [openOnMount]);

  return (
    <>
      <View style={{ height: closedHeight }} />
      {isRaised ? (
        <Animated.View
          aria-hidden
          style={[
            StyleSheet.absoluteFill,
            styles.backdrop,
            { opacity: motion.backdropOpacity, pointerEvents: isOpened ? 'auto' : 'none' },
          ]}
        >
          <Pressable testID="sheet-backdrop" tabIndex={-1} style={styles.whole} onPress={close} />
        </Animated.View>
      ) : null}
      <Animated.View
        {...(isOpened && asDialog(headingId, close))}
        testID="sheet"
        style={[
          styles.sheet,
          UNSELECTABLE,
          { height: motion.height, paddingBottom: isOpened ? 0 : spaces.m },
          props.style,
        ]}
      >
        <SheetHeading
          id={headingId}
          motion={motion}
          touchableRef={props.touchableRef}
          onPressedChange={setPressed}
        >
          {props.heading}
        </SheetHeading>
        <Dividers.Horizontal />
        <SheetBody motion={motion} footer={props.stickyFooterContent}>
          {props.children}
        </SheetBody>
      </Animated.View>
    </>
  );
}

/** The open sheet traps the keyboard focus. Keyboard and screen reader can both close it. */
function asDialog(headingId: string, close: () => void): object {
  if (!isBrowser) return { onAccessibilityEscape: close };

  const onKeyDown = (event: KeyboardEvent) => {
    const sheet = event.currentTarget;
    if (!(sheet instanceof HTMLElement)) return;

    if (event.key === 'Tab') keepInside(sheet, event);
    if (event.key === 'Escape') {
      // Moves the focus back to the heading, since the content is about to be hidden.
      sheet.querySelector('button')?.focus();
      close();
    }
  };
  return { role: 'dialog', 'aria-modal': true, 'aria-labelledby': headingId, onKeyDown };
}

// A mouse that drags would select the texts on its way.
const UNSELECTABLE: object = isBrowser ? { userSelect: 'none' } : {};

const ON_TOP = { zIndex: zIndex.stratospheric, elevation: elevation.stratospheric };

const styles = StyleSheet.create({
  backdrop: { ...ON_TOP, backgroundColor: 'black' },
  whole: { flex: 1 },
  sheet: {
    ...ON_TOP,
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    maxHeight: '100%',
    overflow: 'hidden',
  },
});
