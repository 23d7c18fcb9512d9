import type { BookingTypes } from '@zenta/core';
import { useTravelTimes } from '#app/design-system/hooks/useTravelTimes';
import { Box, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { StrikethroughText } from '#app/design-system/travel/StrikethroughText';
import { markedStation, type TimingSegment } from './timingModel';

type Props = {
  segments: readonly TimingSegment[];
  serviceInfo?: Pick<BookingTypes.ServiceInfoSummary, 'travelDeparture' | 'travelArrival'>;
};

/** A whole direction on one line. */
export function HorizontalTiming({ segments, serviceInfo }: Props) {
  const { grey, secondary } = useTheme().colors;
  // In large type half the width would break a long name mid-word, so the names wrap as wholes.
  const isLargeType = useIsLargeType();
  const name = isLargeType ? AS_WIDE_AS_NEEDED : HALF;
  const { travelDeparture: departureEvent, travelArrival: arrivalEvent } = serviceInfo ?? {};
  const departureStation = markedStation(segments[0], 'departureStation', departureEvent?.blocked);
  const arrivalStation = markedStation(segments.at(-1), 'arrivalStation', arrivalEvent?.blocked);
  const isDepartureStruck = departureStation.isDisruptedStation;
  const isArrivalStruck = arrivalStation.isDisruptedStation;
  const times = useTravelTimes({ departureStation, arrivalStation, departureEvent, arrivalEvent });

  return (
    <Box>
      <Ends centeredAlign marginHorizontal="xxs">
        <Icon name="location16" color={secondary.main} />
        <Line />
        <Text color={secondary.main}>{times.travelInfo}</Text>
        <Line />
        <Icon name="destination24" size={20} color={secondary.main} />
      </Ends>
      <Ends marginTop="xxxs">
        <StrikethroughText
          orientation="row"
          text={times.departureTime}
          originalText={times.originalDepartureTime}
          isDeletedOnly={isDepartureStruck}
          textAccessibilityLabel={times.departureAccessibilityLabel}
        />
        <StrikethroughText
          orientation="row"
          text={times.arrivalTime}
          originalText={times.originalArrivalTime}
          isDeletedOnly={isArrivalStruck}
          textAccessibilityLabel={times.arrivalAccessibilityLabel}
        />
      </Ends>
      <Ends aria-hidden wrapped={isLargeType}>
        <Text style={name} size="s" color={grey.darker} isDeleted={isDepartureStruck}>
          {departureStation.name}
        </Text>
        <RightName style={name} size="s" color={grey.darker} isDeleted={isArrivalStruck}>
          {arrivalStation.name}
        </RightName>
      </Ends>
    </Box>
  );
}

const HALF = { flex: 1 };
const AS_WIDE_AS_NEEDED = { flexGrow: 1, flexShrink: 1 };

const Ends = styled(Row)`
  justify-content: space-between;
  column-gap: ${activeTheme.spaces.xxs}px;
`;

const Line = styled.View`
  flex: 1;
  height: 2px;
  opacity: 0.4;
  background-color: ${activeTheme.colors.secondary.main};
`;

const RightName = styled(Text)`
  text-align: right;
`;
