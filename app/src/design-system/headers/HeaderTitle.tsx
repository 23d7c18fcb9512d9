import type { Text as NativeText } from 'react-native';
import { useFocusAccessibleRefOnScreenChange } from '#app/design-system/accessibility/focus';
import { Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';

export function HeaderTitle({ title }: { title?: string }) {
  const { colors } = useTheme();
  const ref = useFocusAccessibleRefOnScreenChange<NativeText>();
  // The header has a fixed height, and two lines must fit in it.
  const size = useCappedSize('m');

  return (
    <Block>
      {title ? (
        <Text
          ref={ref}
          role="heading"
          centered
          weight={500}
          color={colors.common.white}
          style={size}
        >
          {title}
        </Text>
      ) : null}
    </Block>
  );
}

const Block = styled.View`
  min-height: 58px;
  margin-bottom: 2px;
  justify-content: center;
`;
