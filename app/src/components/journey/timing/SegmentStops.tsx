import type { APITypes } from '@zenta/core';
import { ExpandableBox } from '#app/design-system/folding/ExpandableBox';
import { useTravelTime } from '#app/design-system/hooks/useTravelTimes';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { StrikethroughText } from '#app/design-system/travel/StrikethroughText';
import { useIntl } from '#app/intl';
import type { SpeedColor } from '../speed';
import { FADED } from './markers';

type Props = { stops?: readonly APITypes.ServiceStop[]; colorTheme: SpeedColor };

/** The stops between the first and the last of `stops`, folded away. */
export function SegmentStops({ stops = [], colorTheme }: Props) {
  const { t } = useIntl();
  const { colors } = useTheme();
  const between = stops.slice(1, -1);
  if (between.length === 0) return null;

  const label = t('journeySearch.nextDepartureTripCard.serviceInfo.stopCount', {
    count: between.length,
  });

  return (
    <Fold
      noBlock
      showDetailButtonPosition="topLeft"
      openLabel={label}
      closeLabel={label}
      arrowAndLabelColor={colors[colorTheme].main}
    >
      {between.map(stop => (
        <Stop key={stop.station.uicCode} {...stop} colorTheme={colorTheme} />
      ))}
    </Fold>
  );
}

function Stop(props: APITypes.ServiceStop & Pick<Props, 'colorTheme'>) {
  const { station, arrival, departure, colorTheme } = props;
  const { t } = useIntl();
  const { colors } = useTheme();
  const { time, originalTime } = useTravelTime(arrival.time, arrival.realTime);
  const isBlocked = arrival.blocked && departure.blocked;

  return (
    <Row accessible centeredAlign paddingVertical="xxxs">
      <Dash style={{ backgroundColor: colors[colorTheme].main }} />
      <TimeBlock>
        <StrikethroughText
          isSmall
          orientation="row"
          text={time}
          originalText={originalTime}
          isDeletedOnly={isBlocked}
          colorTheme={colorTheme}
        />
      </TimeBlock>
      <Name size="xs" color={colors.grey.dark} isDeleted={isBlocked}>
        {station.name}
      </Name>
      {isBlocked ? (
        <Icon
          name="alert16"
          size={10}
          color={colors.secondary.main}
          onRight={4}
          accessibilityLabel={t('journeySearch.nextDepartureTripCard.serviceInfo.blocked')}
        />
      ) : null}
    </Row>
  );
}

// It reaches back to the track, so that each stop's dash touches it.
const Fold = styled(ExpandableBox)`
  margin-top: ${activeTheme.spaces.xxs}px;
  margin-left: -16px;
`;

const Dash = styled.View`
  width: 8px;
  height: 2px;
  opacity: ${FADED};
`;

const TimeBlock = styled.View`
  min-width: 76px;
  padding-horizontal: ${activeTheme.spaces.xxs}px;
`;

const Name = styled(Text)`
  flex-shrink: 1;
`;
