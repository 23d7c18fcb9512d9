import { type APITypes, Utils } from '@zenta/core';
import { View } from 'react-native';
import { ErrorMessageBadge } from '#app/components/journey/ErrorMessageBadge';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { InfoNotice, StrikethroughText } from '#app/DesignSystem';
import { useTravelTimes } from '#app/Hooks';
import { useIntl } from '#app/intl';

type Props = {
  departureStop: APITypes.ServiceStop;
  arrivalStop: APITypes.ServiceStop;
  stops: APITypes.ServiceStop[];
  serviceName: string;
  isZentaSlow: boolean;
};

/** When a train leaves and arrives, and whether it is on time. */
export function TrainOverview(props: Props) {
  const { departureStop, arrivalStop, stops, serviceName, isZentaSlow } = props;
  const { t } = useIntl();
  const { primary, secondary } = useTheme().colors;
  const status = Utils.trafficInfo.getTrafficInfoItemDisplayedBadge(
    departureStop.departure,
    arrivalStop.arrival,
    stops.slice(1, -1),
  );

  return (
    <Rows>
      <Times {...props} />
      <Spread centeredAlign wrapped>
        <Row centeredAlign>
          <Icon
            name="logoFull126"
            size={14}
            color={(isZentaSlow ? primary : secondary).main}
            onLeft={4}
          />
          <Text size="s" weight={500}>
            {t('trafficInfo.journeyList.trainNumber', { trainNumber: serviceName })}
          </Text>
        </Row>
        {status.type === 'onTime' ? <InfoNotice /> : null}
        {status.type === 'onTimeWithDisruption' ? (
          <InfoNotice
            hasIntermediaryDisruption
            messageTitle={t('trafficInfo.badge.onTimeWithDisruption')}
          />
        ) : null}
      </Spread>
      {status.type === 'delayed' ? (
        <InfoNotice
          noHorizontalPadding
          when={status.at}
          delay={status.delay}
          message={status.message}
        />
      ) : null}
      {status.type === 'blocked' ? (
        <ErrorMessageBadge title={status.title} message={status.message} />
      ) : null}
    </Rows>
  );
}

function Times({
  departureStop: { departure, station: from },
  arrivalStop: { arrival, station: to },
}: Props) {
  const { grey, secondary } = useTheme().colors;
  const times = useTravelTimes({
    departureStation: { name: from.name, departureTimestamp: departure.time },
    arrivalStation: { name: to.name, arrivalTimestamp: arrival.time },
    departureEvent: departure,
    arrivalEvent: arrival,
  });

  // Side by side, large names would run into the duration.
  const isStacked = useIsLargeType();
  const [Line, NearSide, FarSide] = isStacked ? [Stack, View, View] : [Spread, End, FarEnd];

  return (
    <Line>
      <NearSide>
        <StrikethroughText
          orientation="row"
          text={times.departureTime}
          originalText={times.originalDepartureTime}
          isDeletedOnly={departure.blocked}
          textAccessibilityLabel={times.departureAccessibilityLabel}
        />
        <Text aria-hidden isDeleted={departure.blocked}>
          {from.name}
        </Text>
      </NearSide>
      <Middle>
        <Icon name="horizontalJourneyTiming24" width={50} height={20} color={secondary.main} />
        <Text size="xs" color={grey.darker}>
          {times.travelInfo}
        </Text>
      </Middle>
      <FarSide>
        <StrikethroughText
          orientation="row"
          text={times.arrivalTime}
          originalText={times.originalArrivalTime}
          isDeletedOnly={arrival.blocked}
          textAccessibilityLabel={times.arrivalAccessibilityLabel}
        />
        <Text aria-hidden isDeleted={arrival.blocked} style={isStacked ? undefined : RIGHT}>
          {to.name}
        </Text>
      </FarSide>
    </Line>
  );
}

const Rows = styled.View`
  row-gap: ${activeTheme.spaces.xxs}px;
  margin-bottom: ${activeTheme.spaces.xxs}px;
`;

const Spread = styled(Row)`
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
`;

const End = styled.View`
  flex: 1;
`;

const FarEnd = styled(End)`
  align-items: flex-end;
`;

const Middle = styled.View`
  align-items: center;
`;

const Stack = styled.View`
  align-items: flex-start;
  row-gap: ${activeTheme.spaces.xxs}px;
`;

const RIGHT = { textAlign: 'right' } as const;
