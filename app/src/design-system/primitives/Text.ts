import type { ComponentProps } from 'react';
import styled, { _private, type FontSize, ownProps } from '#app/design-system/styling';
import { fontFamiliesByWeight, type FontWeight } from '#app/design-system/theme/typeface';

type Props = {
  size?: FontSize;
  weight?: FontWeight;
  color?: string;
  isLabel?: boolean;
  uppercase?: boolean;
  centered?: boolean;
  isDeleted?: boolean;
};

// In a browser the theme scales texts, and must skip those that a phone would not scale.
const UNSCALED = _private.privateDefaultTheme;

export const Text = styled.Text.withConfig(
  ownProps('size', 'weight', 'color', 'isLabel', 'uppercase', 'centered', 'isDeleted'),
)<Props>`
  color: ${({ theme, color }) => color || theme.colors.common.black};
  font-family: '${({ weight = 'normal' }) => fontFamiliesByWeight[weight]}';
  font-size: ${({ theme, isLabel, size = 'm', allowFontScaling = true }) => (allowFontScaling ? theme : UNSCALED).font.size[isLabel ? 's' : size]}px;
  margin-bottom: ${({ theme, isLabel }) => (isLabel ? theme.spaces.xxs : 0)}px;
  ${({ uppercase, isLabel }) => (uppercase || isLabel) && 'text-transform: uppercase;'}
  ${({ centered }) => centered && 'text-align: center;'}
  ${({ isDeleted }) => isDeleted && 'text-decoration-line: line-through;'}
`;

export type TextProps = ComponentProps<typeof Text>;
