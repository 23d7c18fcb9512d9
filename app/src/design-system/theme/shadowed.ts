import { type ComponentType, createElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type NativeTarget, useTheme } from 'styled-components/native';
import type { AppTheme } from './themes';

const SHADOWS = {
  soft: ({ colors }: AppTheme) => `0 2px 8px ${colors.shadow.elevation1}`,
  strong: ({ colors }: AppTheme) => `0 6px 24px ${colors.shadow.elevation2}`,
};

type Strength = keyof typeof SHADOWS;

/**
 * The style of a raised surface. It cannot be in a styled template, which turns `box-shadow` into
 * rules that Android ignores and the browser warns about.
 */
export const shadowOf = (theme: AppTheme, strength: Strength = 'soft') => ({
  boxShadow: SHADOWS[strength](theme),
});

/** Raises a styled component above the page. */
export function shadowed<Props extends { style?: StyleProp<ViewStyle> }>(
  Component: ComponentType<Props>,
  strength?: Strength,
) {
  return function Shadowed({ forwardedAs, ...props }: Props & { forwardedAs?: NativeTarget }) {
    const theme = useTheme();
    return createElement(Component as NativeTarget, {
      ...props,
      ...(forwardedAs && { as: forwardedAs }),
      style: [shadowOf(theme, strength), props.style],
    });
  };
}
