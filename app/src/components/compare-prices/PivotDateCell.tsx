import type { ComparePricesTypes } from '@zenta/core';
import type { ViewStyle } from 'react-native';
import { Icon, Text, Touchable } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { PIVOT_ITEM_NORMAL_SIZE } from './pivotUtils';

export type PivotDateItemProps = {
  label: string;
  rangeDates: ComparePricesTypes.PivotDates;
  onAddDay(): void;
  onSubtractDay(): void;
};

/** For each arrow: its position in the cell, and how the texts make room for it. */
const ARROWS = {
  left: {
    icon: 'arrowLeft16',
    place: { alignItems: 'flex-start', justifyContent: 'center' },
    room: { paddingLeft: 14 },
  },
  right: {
    icon: 'arrowRight16',
    place: { alignItems: 'flex-end', justifyContent: 'center' },
    room: { paddingRight: 14 },
  },
  up: {
    icon: 'arrowUp16',
    place: { alignItems: 'center', justifyContent: 'flex-start' },
    room: { paddingTop: 12 },
  },
  down: {
    icon: 'arrowDown16',
    place: { alignItems: 'center', justifyContent: 'flex-end' },
    room: { paddingBottom: 12 },
  },
} as const;

export type Arrow = {
  points: keyof typeof ARROWS;
  label: string;
  disabled?: boolean;
  onPress(): void;
};

type Props = { label: string; date?: string; isSelected: boolean; size: ViewStyle; arrow?: Arrow };

/** A day at the edge of the table. When it has an arrow, the whole cell is that arrow's button. */
export function PivotDateCell({ label, date, isSelected, size, arrow }: Props) {
  const { common, grey, primary } = useTheme().colors;
  const dateFont = useCappedSize('s');
  const ink = (color: string) => (isSelected ? common.white : color);
  const backgroundColor = isSelected ? primary.main : grey.background;

  return (
    <Cell style={[size, { backgroundColor }, arrow && ARROWS[arrow.points].room]}>
      <Text aria-hidden allowFontScaling={false} color={ink(grey.dark)} style={LABEL_FONT}>
        {label}
      </Text>
      <Text
        aria-hidden
        centered
        weight={500}
        numberOfLines={2}
        color={ink(grey.darker)}
        style={[dateFont, { lineHeight: dateFont.fontSize * 1.15 }]}
      >
        {date}
      </Text>
      {arrow ? (
        <ArrowButton
          role="button"
          aria-label={arrow.label}
          disabled={arrow.disabled}
          style={ARROWS[arrow.points].place}
          onPress={arrow.onPress}
        >
          <Icon
            name={ARROWS[arrow.points].icon}
            size={20}
            color={arrow.disabled ? grey.light : ink(primary.main)}
          />
        </ArrowButton>
      ) : null}
    </Cell>
  );
}

// The longest label just fits its cell, so it grows with the cell only.
const LABEL_FONT = { fontSize: PIVOT_ITEM_NORMAL_SIZE * 0.18 };

const Cell = styled.View`
  align-items: center;
  justify-content: center;
  border-radius: 4px;
`;

const ArrowButton = styled(Touchable)`
  position: absolute;
  inset: 0;
`;
