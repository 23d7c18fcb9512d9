import { Fragment } from 'react';
import {
  Dividers,
  Icon,
  type IconName,
  RoundedBox,
  Text,
  TouchableFocusOnBack,
} from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

export type BookingAction = { icon: IconName; label: string; onPress(): void };

export function BookingActionList({ actions }: { actions: BookingAction[] }) {
  const { primary } = useTheme().colors;

  return (
    <RoundedBox small>
      {actions.map(({ icon, label, onPress }, index) => (
        <Fragment key={label}>
          {index > 0 ? <Dividers.Horizontal /> : null}
          <ActionRow role="button" onPress={() => onPress()}>
            <Icon onLeft name={icon} size={24} color={primary.main} />
            <Label weight={500}>{label}</Label>
          </ActionRow>
        </Fragment>
      ))}
    </RoundedBox>
  );
}

const ActionRow = styled(TouchableFocusOnBack)`
  flex-direction: row;
  align-items: center;
  padding-vertical: ${activeTheme.spaces.xs}px;
`;

const Label = styled(Text)`
  flex-shrink: 1;
`;
