import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

export function CalendarPromoBanner({ label }: { label: string }) {
  const color = useTheme().colors.secondary.main;

  return (
    <Row centeredAlign centeredContent paddingVertical="xxs" paddingHorizontal="xs">
      <Icon name="calendarPromo24" size={25} color={color} onLeft />
      <Label size="s" weight="medium" color={color}>
        {label}
      </Label>
    </Row>
  );
}

const Label = styled(Text)`
  flex-shrink: 1;
`;
