import { type RefObject, useState } from 'react';
import type { HostInstance, TextInput, TextInputProps } from 'react-native';
import type { AccessibleRef } from '#app/design-system/accessibility/focus';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { useTheme } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';
import { MaskedNativeInput, type MaskProps } from './MaskedNativeInput';

export type FieldInputProps = Omit<TextInputProps, 'style' | 'value'> &
  MaskProps & {
    value?: string | null;
    /** Blanks at the ends are shown until the blur, and never get into the value. */
    autoTrimOnBlur?: boolean;
    disablePaste?: boolean;
    /** The keyboard's return key. */
    onSubmit?(): void;
    /** The return key moves on to `nextInputRef`. */
    isNextInputFocusable?: boolean;
    nextInputRef?: RefObject<Pick<HostInstance, 'focus'> | null>;
    inputMaskStyle?: TextInputProps['style'];
    /** The input, or the frame when that is a button. */
    accessibleRef?: AccessibleRef<HostInstance>;
  };

type Props = FieldInputProps & {
  labelId?: string;
  isInButton: boolean;
  isReadOnly?: boolean;
  onFocusChange(isFocused: boolean): void;
};

/** A pasted accent can be a character of its own, which the back end does not know in a name. */
const cleaned = (text: string) => text.trim().normalize();

/** The input of a field: its colours, its return key, and what happens on blur. */
export function FieldInput({
  editable = true,
  autoTrimOnBlur,
  disablePaste,
  onSubmit,
  isNextInputFocusable,
  nextInputRef,
  inputMaskStyle,
  accessibleRef,
  labelId,
  isInButton,
  isReadOnly,
  onFocusChange,
  ...props
}: Props) {
  const { common, grey } = useTheme().colors;
  const { defaultValue } = props;
  const [typed, setTyped] = useState<string>();
  const value = typed && cleaned(typed) === props.value ? typed : props.value;
  // An undefined value must not turn the input into an uncontrolled one.
  const isControlled = 'value' in props;

  const submit = () => {
    if (isNextInputFocusable) nextInputRef?.current?.focus();
    onSubmit?.();
  };

  // In a browser the label element would replace the spoken label, and Enter would drop the focus.
  const platformProps: TextInputProps = isBrowser
    ? { blurOnSubmit: false }
    : {
        accessibilityLabelledBy: labelId,
        submitBehavior: isNextInputFocusable ? 'submit' : undefined,
      };

  return (
    <MaskedNativeInput
      ref={accessibleRef as AccessibleRef<TextInput>}
      color={editable ? common.black : grey.dark}
      placeholderTextColor={grey.darker}
      style={[isInButton && UNTOUCHABLE, inputMaskStyle]}
      editable={isReadOnly ? false : editable}
      contextMenuHidden={disablePaste}
      returnKeyType={onSubmit ? 'send' : isNextInputFocusable ? 'next' : undefined}
      onSubmitEditing={submit}
      {...platformProps}
      {...props}
      {...(isInButton && LEFT_TO_THE_BUTTON)}
      value={isControlled ? (value ?? defaultValue ?? '') : undefined}
      defaultValue={isControlled ? undefined : defaultValue}
      onChangeText={text => {
        if (autoTrimOnBlur) setTyped(text);
        props.onChangeText?.(autoTrimOnBlur ? cleaned(text) : text);
      }}
      onFocus={event => {
        onFocusChange(true);
        props.onFocus?.(event);
      }}
      onBlur={event => {
        onFocusChange(false);
        setTyped(undefined);
        props.onBlur?.(event);
      }}
    />
  );
}

const UNTOUCHABLE = { pointerEvents: 'none' } as const;

const LEFT_TO_THE_BUTTON = {
  ref: undefined,
  testID: undefined,
  accessibilityLabel: undefined,
  accessible: false,
  tabIndex: -1,
  ...outOfReach(true),
} as const;
