import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

type Props = {
  label?: string;
  backgroundColor?: string;
  color?: string;
  small?: boolean;
  large?: boolean;
  uppercase?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const SIZES = {
  small: { height: 12, padding: '1.5px 3px', radius: 6, text: 'xxs' },
  normal: { height: 16, padding: '2px 6px', radius: 8, text: 'xs' },
  large: { height: 20, padding: '3px 8px', radius: 8, text: 's' },
} as const;

export function Badge({ label = '-', small, large, uppercase, style, ...props }: Props) {
  const { common, primary, secondary } = useTheme().colors;
  const { backgroundColor = primary.main } = props;
  const { color = backgroundColor === secondary.main ? common.white : undefined } = props;
  const size = SIZES[small ? 'small' : large ? 'large' : 'normal'];

  return (
    <Pill accessibilityLabel={` , ${label} , `} $size={size} style={[{ backgroundColor }, style]}>
      <Text
        centered
        weight="medium"
        size={size.text}
        color={color}
        uppercase={uppercase}
        style={props.textStyle}
      >
        {label}
      </Text>
    </Pill>
  );
}

const Pill = styled.View<{ $size: (typeof SIZES)[keyof typeof SIZES] }>`
  align-items: center;
  justify-content: center;
  max-width: 100%;
  min-height: ${({ $size }) => $size.height}px;
  padding: ${({ $size }) => $size.padding};
  border-radius: ${({ $size }) => $size.radius}px;
`;
