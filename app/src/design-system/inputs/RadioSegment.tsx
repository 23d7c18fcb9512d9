import type { Ref } from 'react';
import type { View } from 'react-native';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Radio, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, type AppTheme, useTheme } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';

type Position = 'left' | 'middle' | 'right';

type Props = {
  ref: Ref<View>;
  testID: string;
  label: string;
  detail?: string;
  groupLabel?: string;
  position: Position;
  width?: number;
  /** The options are stacked, the left one on top. */
  isStacked: boolean;
  isSelected: boolean;
  /** A group is one tab stop; the arrow keys move within it. */
  isTabStop: boolean;
  isOneLine?: boolean;
  hasError: boolean;
  disabled?: boolean;
  onPress(): void;
};

export function RadioSegment(props: Props) {
  const { label, detail, isSelected, disabled, width, isStacked } = props;
  const { colors } = useTheme();
  const color = isSelected ? colors.common.white : colors.grey.darker;

  return (
    <Segment
      noFeedback
      ref={props.ref}
      testID={props.testID}
      role="radio"
      aria-label={withPause(props.groupLabel, label, detail)}
      aria-checked={isSelected}
      accessibilityState={{ selected: isSelected }}
      disabled={disabled}
      onPress={props.onPress}
      {...(isBrowser && { tabIndex: props.isTabStop && !disabled ? 0 : -1 })}
      style={[
        lookOf(colors, props),
        !isStacked && (width === undefined ? SHARING : { width, flexShrink: 1 }),
      ]}
      $isStacked={isStacked}
      $position={props.position}
    >
      <Radio checked={isSelected} disabled={disabled} />
      <Texts>
        <Text weight={500} color={color} numberOfLines={props.isOneLine ? 1 : undefined}>
          {label}
        </Text>
        {detail ? (
          <Text size="xs" color={color}>
            {detail}
          </Text>
        ) : null}
      </Texts>
    </Segment>
  );
}

function lookOf({ grey, primary, state }: AppTheme['colors'], props: Props) {
  const { isSelected, disabled, hasError } = props;
  const selectedColor = disabled ? grey.dark : primary.main;
  const restingColor = disabled ? state.disabled.background : 'transparent';

  return {
    borderColor: isSelected || hasError ? 'transparent' : grey.light,
    backgroundColor: isSelected ? selectedColor : restingColor,
    // The bar would clip a focus ring that lies outside.
    outlineOffset: -3,
  };
}

const SHARING = { flex: 1 };

function bordersInRow(side: Position) {
  const outerSide = `
    border-${side}-width: 1px;
    border-top-${side}-radius: 6px;
    border-bottom-${side}-radius: 6px;
  `;
  return `border-top-width: 1px; border-bottom-width: 1px; ${side === 'middle' ? '' : outerSide}`;
}

function bordersInColumn(position: Position) {
  const end = position === 'left' ? 'top' : 'bottom';
  const corners = `border-${end}-left-radius: 6px; border-${end}-right-radius: 6px;`;
  return `
    border-width: 1px;
    border-top-width: ${position === 'left' ? 1 : 0}px;
    ${position === 'middle' ? '' : corners}
  `;
}

const Segment = styled(Touchable)<{ $position: Position; $isStacked: boolean }>`
  flex-direction: row;
  align-items: center;
  padding: ${activeTheme.spaces.xxxs}px 12px;
  ${({ $position, $isStacked }) => ($isStacked ? bordersInColumn : bordersInRow)($position)}
`;

const Texts = styled.View`
  flex-shrink: 1;
  margin-left: ${activeTheme.spaces.xxs}px;
`;
