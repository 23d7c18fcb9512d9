import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { isBrowser } from '../../../phone/platform';
import { useTheme } from '../../styling';
import { fontFamiliesByWeight } from '../../theme/typeface';

export type NativeInputProps = TextInputProps & { ref?: Ref<TextInput>; color?: string };

/** Drawn at every keystroke, so its style is no template. */
export function NativeInput({ color, style, ...props }: NativeInputProps) {
  const fontSize = useTheme().font.size.m;
  return <TextInput {...props} style={[styles.input, { color, fontSize }, style]} />;
}

/** A browser has no hints: there the hint ends the label. */
export const hinted = ({ accessibilityLabel = '' }: TextInputProps, hint: string) =>
  isBrowser ? { accessibilityLabel: accessibilityLabel + hint } : { accessibilityHint: hint };

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: fontFamiliesByWeight.medium,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...(isBrowser && { textOverflow: 'ellipsis' }),
  },
});
