import type { Ref } from 'react';
import type { StyleProp, Text as NativeText, TextProps, TextStyle } from 'react-native';
import { Text } from './Text';

type Props = Omit<TextProps, 'style'> & {
  requiredLabel?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  accessibleRef?: Ref<NativeText>;
};

export function Label({ requiredLabel, labelStyle, accessibleRef, children, ...props }: Props) {
  return (
    <Text {...props} isLabel style={labelStyle} ref={accessibleRef}>
      {children}
      {requiredLabel ? ' *' : null}
    </Text>
  );
}
