import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type ConnectionProps = {
  connectionDuration?: string;
  /** By the timetable. */
  originalConnectionDuration?: string;
  /** The traveller may miss the next train. */
  durationUnderThreshold?: boolean;
  isConnectionSameStation?: boolean;
};

export function ConnectionBlock(props: ConnectionProps) {
  const { connectionDuration: duration = '', originalConnectionDuration: planned } = props;
  const { durationUnderThreshold: isAtRisk, isConnectionSameStation: isSameStation } = props;
  const { t } = useIntl();
  const { grey, secondary } = useTheme().colors;

  const caption = isAtRisk
    ? t('journeySearch.nextDepartureTripCard.serviceInfo.correspondanceBreak')
    : t('cartSummary.connection.duration');
  const place = t(`cartSummary.connection.${isSameStation ? 'sameStation' : 'changeStation'}`);
  const placeColor = isSameStation ? grey.darker : secondary.main;
  const hasChanged = !isAtRisk && !!planned && planned !== duration;

  return (
    <Block padding="xs">
      <Row centeredAlign accessible accessibilityLabel={withPause(duration, caption)}>
        <Icon name="clock16" size={12} width={16} onLeft />
        <Line size="s" color={grey.darker}>
          {isAtRisk ? null : `${duration} `}
          {hasChanged ? (
            <Text aria-hidden isDeleted size="s" color={grey.darker}>
              {planned}
            </Text>
          ) : null}
          {hasChanged ? ` ${caption}` : caption}
        </Line>
      </Row>
      <Row centeredAlign marginTop="xxxs" accessible accessibilityLabel={withPause(place)}>
        <Icon name={isSameStation ? 'waiting16' : 'manWalking16'} color={placeColor} onLeft />
        <Line size="s" color={placeColor}>
          {place}
        </Line>
      </Row>
    </Block>
  );
}

const Block = styled(Box)`
  border-radius: 8px;
  background-color: ${activeTheme.colors.state.disabled.background};
`;

const Line = styled(Text)`
  flex-shrink: 1;
`;
