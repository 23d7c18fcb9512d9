import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { BadgeText } from './BadgeText';
import { infoNoticeModel, type Punctuality } from './infoNoticeModel';
import { useErrorBadgeColor } from './useErrorBadgeColor';

type Props = Punctuality & { hideIfOnTime?: boolean; noHorizontalPadding?: boolean };

export function InfoNotice({ hideIfOnTime, noHorizontalPadding, ...punctuality }: Props) {
  const { t } = useIntl();
  const { colors, spaces } = useTheme();
  const errorColor = useErrorBadgeColor();
  const { badgeType, icon, title, message, isOnTime } = infoNoticeModel(punctuality, t);
  if (hideIfOnTime && isOnTime) return null;

  const color = badgeType === 'error' ? errorColor : colors.state[badgeType].main;
  const body = (
    <BadgeText badgeType={badgeType} noBorder>
      <Row centeredAlign paddingTop="xxxs">
        <Icon name={icon} size={14} color={color} onLeft={spaces.xxxs} />
        <Title size="xs" weight="bold" color={color}>
          {title}
        </Title>
      </Row>
      {message ? (
        <Box marginTop="xxxs">
          <Text size="xs" color={color}>
            {capitalizeFirstLetter(message)}
          </Text>
        </Box>
      ) : null}
    </BadgeText>
  );

  if (isOnTime || !message) return <NaturalWidth>{body}</NaturalWidth>;
  return <Box paddingHorizontal={noHorizontalPadding ? 0 : 'xxs'}>{body}</Box>;
}

const Title = styled(Text)`
  flex-shrink: 1;
`;

const NaturalWidth = styled.View`
  align-self: flex-start;
  max-width: 100%;
`;
