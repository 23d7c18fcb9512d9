import type { ThemeTypes } from '@zenta/core';
import { spokenAs } from '#app/design-system/accessibility/spoken';
import { Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

type Props = {
  /** Read by screen readers only while it holds, unless it has a label. */
  text: string;
  /** What `text` replaces. */
  originalText?: string;
  orientation?: 'row' | 'column';
  isSmall?: boolean;
  isLarge?: boolean;
  colorTheme?: ThemeTypes.ColorGroup;
  /** `text` itself is struck through, and nothing replaces it. */
  isDeletedOnly?: boolean;
  textAccessibilityLabel?: string;
};

export function StrikethroughText(props: Props) {
  const {
    text,
    originalText,
    orientation,
    isSmall,
    colorTheme = 'secondary',
    isDeletedOnly,
  } = props;
  const { colors } = useTheme();
  const isChanged = !!originalText && !isDeletedOnly;
  const plainColor = isSmall ? colors.grey.dark : undefined;

  return (
    <Pair $isColumn={orientation === 'column'}>
      <Text
        size={isSmall ? 'xs' : props.isLarge ? 'xl' : 's'}
        weight={isSmall ? 'normal' : 500}
        color={isChanged ? colors[colorTheme].main : plainColor}
        isDeleted={isDeletedOnly}
        {...spokenAs(props.textAccessibilityLabel)}
        aria-hidden={!!isDeletedOnly && !props.textAccessibilityLabel}
      >
        {text}
      </Text>
      {isChanged ? (
        <Text aria-hidden size="xs">
          {orientation === 'row' ? ' ' : null}
          <Text isDeleted size="xs" color={plainColor}>
            {originalText}
          </Text>
        </Text>
      ) : null}
    </Pair>
  );
}

const Pair = styled.View<{ $isColumn: boolean }>`
  ${({ $isColumn }) =>
    $isColumn
      ? 'flex-direction: column-reverse;'
      : 'flex-direction: row; flex-wrap: wrap; align-items: baseline;'}
`;
