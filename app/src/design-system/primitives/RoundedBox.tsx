import type { GestureResponderEvent } from 'react-native';
import styled, {
  activeTheme,
  ownProps,
  shadowOf,
  spaced,
  useTheme,
} from '#app/design-system/styling';
import type { BoxProps } from './Box';
import { Touchable } from './Touchable';

type Look = { small?: boolean; borderColor?: string };

type RoundedBoxProps = BoxProps &
  Look & {
    onPress?: (event: GestureResponderEvent) => void;
    /** Visual only: the card can still be pressed. */
    disabled?: boolean;
    noShadow?: boolean;
  };

export function RoundedBox({ onPress, disabled, noShadow, style, ...props }: RoundedBoxProps) {
  const theme = useTheme();
  const pressable = onPress && ({ as: Touchable, role: 'button', onPress } as const);

  return (
    <Card
      {...pressable}
      {...props}
      $isDisabled={disabled}
      style={[!disabled && !noShadow && shadowOf(theme), style]}
    />
  );
}

const Surface = styled.View.withConfig(ownProps('small', 'borderColor'))<
  Look & { $isDisabled?: boolean }
>`
  padding-horizontal: ${activeTheme.spaces.xs}px;
  padding-vertical: ${({ theme, small }) => (small ? 0 : theme.spaces.xs)}px;
  border-radius: 12px;
  background-color: ${({ theme: { colors }, $isDisabled }) =>
    $isDisabled ? colors.state.disabled.background : colors.common.white};
  ${({ borderColor }) => borderColor && `border: 1px solid ${borderColor};`}
`;

const Card = spaced(Surface);
