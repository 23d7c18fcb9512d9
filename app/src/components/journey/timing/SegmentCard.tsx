import type { APITypes } from '@zenta/core';
import { useTravelTimes } from '../../../design-system/hooks/useTravelTimes';
import { InfoNotice } from '../../../design-system/notices/InfoNotice';
import { Box } from '../../../design-system/primitives/Box';
import { PlatformLabel } from '../../../design-system/primitives/PlatformLabel';
import { Row } from '../../../design-system/primitives/Row';
import { Text } from '../../../design-system/primitives/Text';
import styled, { activeTheme, useTheme } from '../../../design-system/styling';
import { useTextScale } from '../../../design-system/theme/textScale';
import { StrikethroughText } from '../../../design-system/travel/StrikethroughText';
import { useIntl } from '../../../intl';
import { speedColorOf } from '../speed';
import { ArrivalMarker, DepartureMarker, Track } from './markers';
import { SegmentStops } from './SegmentStops';
import { ServiceLine } from './ServiceLine';
import { StationAccess } from './StationAccess';
import { type Ends, LAST, type Rank, type TimingStation } from './timingModel';

export type SegmentCardProps = {
  departureStation: TimingStation;
  arrivalStation: TimingStation;
  serviceName?: string;
  isZentaSlow?: boolean;
  rank?: Rank;
  /** In a box of its own, or without one (the default). */
  presentation?: 'shadowed' | 'flat';
  /** Shows the link to the map of the departure station. */
  isAccesPlanRoute?: boolean;
  /** Leaves out everything between the two stations, except the stops. */
  hideAccessPlan?: boolean;
  delayEvent?: Ends<APITypes.StopEvent>;
  platforms?: Ends<string | null>;
  stopList?: readonly APITypes.ServiceStop[];
  isAfterSale?: boolean;
  hideOnTimeTrainBadge?: boolean;
};

export function SegmentCard(props: SegmentCardProps) {
  const { departureStation, arrivalStation, isZentaSlow, rank, platforms } = props;
  const { departure, arrival } = props.delayEvent ?? {};
  const speedColor = speedColorOf(isZentaSlow);
  const color = useTheme().colors[speedColor].main;
  const times = useTravelTimes({
    departureStation,
    arrivalStation,
    departureEvent: departure,
    arrivalEvent: arrival,
  });

  const isShadowed = props.presentation === 'shadowed';
  const isDepartureStruck = departureStation.isDisruptedStation || departure?.blocked;
  const isArrivalStruck = arrivalStation.isDisruptedStation || arrival?.blocked;
  const hidesOnTime = props.hideOnTimeTrainBadge || arrival?.blocked || !!arrival?.event?.delay;

  return (
    <Box>
      <DepartureRow>
        <DepartureMarker color={color} rank={rank} />
        <Time
          text={times.departureTime}
          originalText={times.originalDepartureTime}
          isDeletedOnly={isDepartureStruck}
        />
        <Beside>
          <Text
            accessibilityLabel={times.departureAccessibilityLabel}
            weight={isShadowed || rank !== undefined ? 500 : 'normal'}
            isDeleted={isDepartureStruck}
          >
            {departureStation.name}
          </Text>
        </Beside>
      </DepartureRow>
      <Row>
        <Track color={color} />
        <Beside marginLeft="xxs" paddingVertical="xxs">
          {props.hideAccessPlan ? null : (
            <>
              <StationAccess station={departureStation} showsMap={props.isAccesPlanRoute} />
              <ServiceLine
                duration={times.travelInfo}
                isZentaSlow={isZentaSlow}
                serviceName={props.serviceName}
                isShort={isShadowed}
                platform={platforms?.departure}
              />
              {departure ? <Punctuality stop={departure} hideIfOnTime={hidesOnTime} /> : null}
            </>
          )}
          {props.isAfterSale ? null : (
            <SegmentStops stops={props.stopList} colorTheme={speedColor} />
          )}
        </Beside>
      </Row>
      <Row>
        <ArrivalMarker color={color} rank={rank} />
        <Time
          text={times.arrivalTime}
          originalText={times.originalArrivalTime}
          isDeletedOnly={isArrivalStruck}
        />
        <Beside>
          <Text
            accessibilityLabel={times.arrivalAccessibilityLabel}
            weight={isShadowed || rank === LAST ? 500 : 'normal'}
            isDeleted={isArrivalStruck}
          >
            {arrivalStation.name}
          </Text>
          {platforms?.arrival ? (
            <Box paddingTop="xxxs">
              <PlatformLabel platform={platforms.arrival} />
            </Box>
          ) : null}
          {arrival ? <Punctuality stop={arrival} hideIfOnTime /> : null}
        </Beside>
      </Row>
    </Box>
  );
}

const TIME_WIDTH = 60;

function Time(props: { text: string; originalText?: string; isDeletedOnly?: boolean }) {
  // Only the text grows with large type, not the room around it.
  const minWidth = TIME_WIDTH + (useTextScale() - 1) * (TIME_WIDTH / 2);

  return (
    <TimeColumn style={{ minWidth }}>
      <StrikethroughText orientation="column" {...props} />
    </TimeColumn>
  );
}

function Punctuality({ stop, hideIfOnTime }: { stop: APITypes.StopEvent; hideIfOnTime: boolean }) {
  const notServed = useIntl().t('journeySearch.nextDepartureTripCard.serviceInfo.blocked');
  const { blocked, event } = stop;
  if (hideIfOnTime && !blocked && !event?.delay) return null;

  return (
    <Box paddingTop="xxs">
      <InfoNotice
        delay={event?.delay}
        blocked={blocked}
        messageTitle={blocked ? notServed : undefined}
      />
    </Box>
  );
}

const DepartureRow = styled(Row)`
  align-items: flex-end;
`;

const TimeColumn = styled.View`
  padding-vertical: 1px;
  padding-horizontal: ${activeTheme.spaces.xxs}px;
`;

const Beside = styled(Box)`
  flex: 1;
`;
