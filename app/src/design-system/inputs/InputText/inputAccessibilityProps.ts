import type { Role } from 'react-native';
import { withPause } from '#app/design-system/accessibility/spoken';
import { isBrowser } from '#app/phone/platform';

type SpokenProps = {
  label?: string;
  placeholder?: string;
  value?: string | null;
  errorMessage?: string;
  secureTextEntry?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

export type PressProps = {
  /** Nothing can be typed, and the whole frame is one button. */
  clickable?: boolean;
  /** Blocks the presses of a clickable field. It is `editable` that greys a field. */
  disabled?: boolean;
  onPress?(): void;
  accessibilityRole?: Role;
  'aria-expanded'?: boolean;
  'aria-controls'?: string;
};

const spoken = (props: SpokenProps, content?: string | null) =>
  withPause(
    props.accessibilityLabel || props.label,
    props.errorMessage,
    content,
    props.accessibilityHint,
  );

const openValue = ({ value, secureTextEntry }: SpokenProps) => (secureTextEntry ? '' : value);

/** A browser speaks the value itself, and would repeat a label that changes at each keystroke. */
export function inputLabel(props: SpokenProps) {
  if (!isBrowser) return spoken(props, openValue(props));
  return spoken({ ...props, label: props.label || props.placeholder });
}

/** What makes the whole frame one pressable element. */
export const inputAccessibilityProps = (props: SpokenProps & PressProps) => ({
  role: props.accessibilityRole ?? 'button',
  accessibilityLabel: spoken(props, openValue(props) || props.placeholder),
  disabled: props.disabled || !props.clickable,
  'aria-expanded': props['aria-expanded'],
  'aria-controls': props['aria-controls'],
  onPress: props.onPress,
});
