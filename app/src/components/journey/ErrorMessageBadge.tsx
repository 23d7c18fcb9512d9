import { BadgeText } from '#app/design-system/notices/BadgeText';
import { useErrorBadgeColor } from '#app/design-system/notices/useErrorBadgeColor';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';

type Props = { title: string; message?: string | null; iconLabel?: string };

/** Says that a train is cancelled, or that a station is not served. */
export function ErrorMessageBadge({ title, message, iconLabel }: Props) {
  const color = useErrorBadgeColor();

  return (
    <BadgeText badgeType="error" padding="xxs" marginBottom="xxs">
      <Row centeredAlign marginBottom={message ? 'xxs' : 0}>
        <Icon name="alert16" color={color} onLeft accessibilityLabel={iconLabel} />
        <Title size="s" weight="bold" color={color}>
          {title}
        </Title>
      </Row>
      {message ? (
        <Text size="xs" color={color}>
          {message}
        </Text>
      ) : null}
    </BadgeText>
  );
}

const Title = styled(Text)`
  flex-shrink: 1;
`;
