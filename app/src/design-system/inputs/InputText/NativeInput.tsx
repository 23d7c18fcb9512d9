import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { isBrowser } from '#app/phone/platform';

export type NativeInputProps = TextInputProps & { ref?: Ref<TextInput>; color?: string };

/** Rendered at every keystroke, so its style is not a styled template. */
export function NativeInput({ color, style, ...props }: NativeInputProps) {
  const fontSize = useTheme().font.size.m;
  const input = (
    <TextInput
      {...props}
      {...autofillInBrowser(props)}
      style={[styles.input, { color, fontSize }, style]}
    />
  );

  // In the flow of its frame, each keystroke would make a browser lay out the whole form.
  return isBrowser ? <View style={styles.place}>{input}</View> : input;
}

/** React Native's name for the birth date is not that of HTML, and its types know only their own. */
const autofillInBrowser = ({ autoComplete }: TextInputProps): object | false =>
  isBrowser && autoComplete === 'birthdate-full' && { autoComplete: 'bday' };

/** A browser has no accessibility hints, so there the hint is appended to the label. */
export const hinted = ({ accessibilityLabel = '' }: TextInputProps, hint: string) =>
  isBrowser ? { accessibilityLabel: accessibilityLabel + hint } : { accessibilityHint: hint };

const styles = StyleSheet.create({
  place: { flex: 1, alignSelf: 'stretch' },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: fontFamiliesByWeight.medium,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...(isBrowser &&
      ({
        position: 'absolute',
        width: '100%',
        height: '100%',
        textOverflow: 'ellipsis',
        contain: 'strict',
      } as const)),
  },
});
