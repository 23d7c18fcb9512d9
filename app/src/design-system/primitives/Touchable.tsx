import { type Ref, use } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { notePress } from '#app/design-system/accessibility/focus';
import { pressedByKey } from '#app/design-system/accessibility/keyboard';
import { ThemeContext } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  noFeedback?: boolean;
};

const PRESSED = { opacity: 0.6 };
const HOVERED = { opacity: 0.88 };

const feedbackOf = (
  { pressed, hovered }: { pressed: boolean; hovered?: boolean },
  fadesOnHover: boolean,
) => (pressed ? PRESSED : hovered && fadesOnHover && HOVERED);

/** Phones call a chosen button "selected". A browser only knows "pressed". */
const choiceInBrowser = ({ role, 'aria-selected': isSelected }: TouchableProps) =>
  isBrowser && role === 'button' && isSelected !== undefined
    ? { 'aria-selected': undefined, 'aria-pressed': isSelected }
    : undefined;

const noted =
  (onPress: NonNullable<PressableProps['onPress']>) => (event: GestureResponderEvent) => {
    // A test may press without an event.
    notePress(event?.currentTarget);
    onPress(event);
  };

/**
 * The base of everything pressable: it fades under finger and mouse, and handles the keys of its
 * role.
 */
export function Touchable({ style, noFeedback, ...given }: TouchableProps) {
  const props = { ...given, onPress: given.onPress && noted(given.onPress) };
  // Under a resting mouse, a faded label would fall below the contrast that this theme promises.
  const fadesOnHover = use(ThemeContext)?.variant !== 'contrast';

  return (
    <Pressable
      {...(props.disabled ? undefined : pressedByKey(props.role, props.onPress))}
      {...props}
      {...choiceInBrowser(props)}
      style={
        noFeedback || props.disabled ? style : state => [style, feedbackOf(state, fadesOnHover)]
      }
    />
  );
}
