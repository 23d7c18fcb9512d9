import { type DimensionValue, View } from 'react-native';
import { shadowOf, useTheme } from '#app/design-system/styling';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & {
  bgColor?: string;
  borderColor?: string;
  /** Changes nothing: the box itself has no padding. */
  small?: boolean;
  noPadding?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Each corner is round unless its flag is false. */
  topLeft?: boolean;
  topRight?: boolean;
  bottomLeft?: boolean;
  bottomRight?: boolean;
};

const radiusOf = (isRound = true) => (isRound ? 24 : 0);

/** `style` goes to the box and to the touchable in it, so that it sizes and aligns both. */
export function CustomizableRoundedBox({
  bgColor,
  borderColor,
  small: _small,
  noPadding,
  width,
  height,
  topLeft,
  topRight,
  bottomLeft,
  bottomRight,
  disabled,
  style,
  ...props
}: Props) {
  const theme = useTheme();
  const { common, state } = theme.colors;

  const corners = {
    borderTopLeftRadius: radiusOf(topLeft),
    borderTopRightRadius: radiusOf(topRight),
    borderBottomLeftRadius: radiusOf(bottomLeft),
    borderBottomRightRadius: radiusOf(bottomRight),
  };
  const surface = disabled
    ? { backgroundColor: state.disabled.background }
    : { backgroundColor: bgColor ?? common.white, ...shadowOf(theme) };
  const border = borderColor ? { borderWidth: 1, borderColor } : null;
  const inside = { flexGrow: 1, padding: noPadding ? 0 : theme.spaces.xs };

  return (
    <View style={[corners, surface, border, { width, height }, style]}>
      <Touchable
        {...props}
        role="button"
        disabled={!!disabled || !props.onPress}
        style={[corners, inside, style]}
      />
    </View>
  );
}
