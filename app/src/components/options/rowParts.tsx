import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { RoundedBox } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';

type CardProps = PropsWithChildren<{ name: string; isSelected: boolean; minHeight?: number }>;

export function OptionCard({ name, isSelected, minHeight, children }: CardProps) {
  const { common, primary } = useTheme().colors;

  // The border is always there, so that nothing moves when it shows.
  return (
    <Card
      role="group"
      aria-label={name}
      borderColor={isSelected ? primary.main : common.white}
      style={{ minHeight }}
    >
      {children}
    </Card>
  );
}

/** In large type the details go under the tile: beside it, names would break within a word. */
export function TileAndDetails({ children }: PropsWithChildren) {
  return <View style={useIsLargeType() ? STACKED : SIDE_BY_SIDE}>{children}</View>;
}

const STACKED = { gap: 12 };
const SIDE_BY_SIDE = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;

export const OptionCards = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;

export const Details = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  gap: ${activeTheme.spaces.xxxs}px;
`;

/** Where there is no room for both, the control goes under the price. */
export const PriceAndControl = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  gap: ${activeTheme.spaces.xxs}px;
  margin-top: ${activeTheme.spaces.xxxs}px;
`;

export const Price = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
`;

const Card = styled(RoundedBox)`
  justify-content: center;
  gap: ${activeTheme.spaces.xxs}px;
  padding-horizontal: 12px;
  padding-vertical: 11px;
`;
