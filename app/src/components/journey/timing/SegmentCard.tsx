import type { APITypes } from '@zenta/core';
import type { ReactNode } from 'react';
import { spokenAs } from '#app/design-system/accessibility/spoken';
import { useTravelTimes } from '#app/design-system/hooks/useTravelTimes';
import { InfoNotice } from '#app/design-system/notices/InfoNotice';
import { Box, PlatformLabel, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { StrikethroughText } from '#app/design-system/travel/StrikethroughText';
import { useIntl } from '#app/intl';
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
      <Row>
        <DepartureMarker color={color} rank={rank} />
        <Stop
          alignItems="flex-end"
          time={times.departureTime}
          originalTime={times.originalDepartureTime}
          isStruck={isDepartureStruck}
        >
          <Text
            {...spokenAs(times.departureAccessibilityLabel)}
            weight={isShadowed || rank !== undefined ? 500 : 'normal'}
            isDeleted={isDepartureStruck}
          >
            {departureStation.name}
          </Text>
        </Stop>
      </Row>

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
        <Stop
          alignItems="flex-start"
          time={times.arrivalTime}
          originalTime={times.originalArrivalTime}
          isStruck={isArrivalStruck}
        >
          <Text
            {...spokenAs(times.arrivalAccessibilityLabel)}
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
        </Stop>
      </Row>
    </Box>
  );
}

type StopProps = {
  time: string;
  originalTime?: string;
  isStruck?: boolean;
  /** The edge that faces the track. */
  alignItems: 'flex-start' | 'flex-end';
  children: ReactNode;
};

/** A time and its station. In large type they are stacked, or a long name would break mid-word. */
function Stop({ time, originalTime, isStruck, alignItems, children }: StopProps) {
  const isStacked = useIsLargeType();

  return (
    <Beside style={!isStacked && { flexDirection: 'row', alignItems }}>
      <TimeColumn>
        <StrikethroughText
          orientation="column"
          text={time}
          originalText={originalTime}
          isDeletedOnly={isStruck}
        />
      </TimeColumn>
      {isStacked ? <Box marginLeft="xxs">{children}</Box> : <Beside>{children}</Beside>}
    </Beside>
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

const TimeColumn = styled.View`
  align-items: flex-start;
  min-width: 60px;
  padding-vertical: 1px;
  padding-horizontal: ${activeTheme.spaces.xxs}px;
`;

const Beside = styled(Box)`
  flex: 1;
`;
