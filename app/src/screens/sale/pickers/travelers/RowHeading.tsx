import type { ReactNode } from 'react';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

const ICONS = {
  adults: 'adult24',
  children: 'child24',
  nbBabies: 'baby24',
  pets: 'pet24',
  discountCard: 'militaryCard48',
  wheelchairUser: 'wheelChair24',
} as const;

export const ICON_SIZE = 28;

type Props = { name: keyof typeof ICONS; title: string; isActive: boolean; children?: ReactNode };

/** The icon and the texts of a row, left of its control. */
export function RowHeading({ name, title, isActive, children }: Props) {
  const { grey, primary } = useTheme().colors;
  const color = isActive ? primary.dark : grey.darker;

  return (
    <Heading centeredAlign>
      <Icon
        name={ICONS[name]}
        size={ICON_SIZE}
        color={color}
        fill={name === 'discountCard' ? color : undefined}
      />
      <Texts>
        <Text weight="bold">{title}</Text>
        {children}
      </Texts>
    </Heading>
  );
}

export const PickerRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
  min-height: 72px;
  padding-vertical: 12px;
`;

const Heading = styled(Row)`
  flex: 1;
  gap: ${activeTheme.spaces.xs}px;
`;

const Texts = styled.View`
  flex: 1;
  gap: 2px;
`;
