import { type ComponentType, createElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type NativeTarget, useTheme } from 'styled-components/native';
import type { AppTheme } from './themes';

const SHADOWS = {
  soft: ({ colors }: AppTheme) => `0 2px 8px ${colors.shadow.elevation1}`,
  strong: ({ colors }: AppTheme) => `0 6px 24px ${colors.shadow.elevation2}`,
};

/**
 * Raises a styled component above the page. A template cannot: it turns `box-shadow` into rules
 * that Android ignores and the browser complains about.
 */
export function shadowed<Props extends { style?: StyleProp<ViewStyle> }>(
  Component: ComponentType<Props>,
  strength: keyof typeof SHADOWS = 'soft',
) {
  return function Shadowed({ forwardedAs, ...props }: Props & { forwardedAs?: NativeTarget }) {
    const shadow = { boxShadow: SHADOWS[strength](useTheme()) };
    return createElement(Component as NativeTarget, {
      ...props,
      ...(forwardedAs && { as: forwardedAs }),
      style: [shadow, props.style],
    });
  };
}
