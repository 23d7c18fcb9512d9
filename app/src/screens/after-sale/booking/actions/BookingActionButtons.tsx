import type { ReactNode } from 'react';
import { Icon, Text, TouchableFocusOnBack } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import type { BookingAction } from './BookingActionList';

export type ActionButton = BookingAction & {
  description?: ReactNode;
  /** Marks an urgent action. */
  theme?: 'error';
  fillColor?: string;
};

export function BookingActionButtons({ buttons }: { buttons: ActionButton[] }) {
  if (buttons.length === 0) return null;

  return (
    <Column>
      {buttons.map(button => (
        <ActionCard key={button.label} {...button} />
      ))}
    </Column>
  );
}

function ActionCard({ icon, label, description, theme, fillColor, onPress }: ActionButton) {
  const { common, primary, secondary, state } = useTheme().colors;
  const look =
    theme === 'error'
      ? { border: state.error.main, tile: secondary.light, icon: state.error.main }
      : { border: common.white, tile: primary.light, icon: primary.main };

  return (
    <RaisedCard role="button" style={{ borderColor: look.border }} onPress={() => onPress()}>
      <Tile style={{ backgroundColor: look.tile }}>
        <Icon name={icon} size={32} color={look.icon} fill={fillColor ?? look.icon} />
      </Tile>
      <Texts>
        <Text weight={500}>{label}</Text>
        {description}
      </Texts>
    </RaisedCard>
  );
}

const Column = styled.View`
  row-gap: ${activeTheme.spaces.xs}px;
`;

const Card = styled(TouchableFocusOnBack)`
  flex-direction: row;
  align-items: center;
  column-gap: ${activeTheme.spaces.xs}px;
  padding: 12px;
  border-width: 1px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.common.white};
`;

const RaisedCard = shadowed(Card);

const Tile = styled.View`
  padding: ${activeTheme.spaces.xxs}px;
  border-radius: 8px;
`;

const Texts = styled.View`
  flex: 1;
`;
