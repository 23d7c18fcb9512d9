import type { BookingTypes } from '@zenta/core';
import { useTravelTimes } from '../../../design-system/hooks/useTravelTimes';
import { Box } from '../../../design-system/primitives/Box';
import { Icon } from '../../../design-system/primitives/Icon';
import { Row } from '../../../design-system/primitives/Row';
import { Text } from '../../../design-system/primitives/Text';
import styled, { activeTheme, useTheme } from '../../../design-system/styling';
import { StrikethroughText } from '../../../design-system/travel/StrikethroughText';
import type { TimingSegment } from './timingModel';

type Props = {
  segments: readonly Pick<TimingSegment, 'departureStation' | 'arrivalStation'>[];
  serviceInfo?: Pick<BookingTypes.ServiceInfoSummary, 'travelDeparture' | 'travelArrival'>;
};

/** A whole direction on one line. */
export function HorizontalTiming({ segments, serviceInfo }: Props) {
  const { grey, secondary } = useTheme().colors;
  const departureStation = segments[0]?.departureStation;
  const arrivalStation = segments.at(-1)?.arrivalStation;
  const { travelDeparture: departureEvent, travelArrival: arrivalEvent } = serviceInfo ?? {};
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
          isDeletedOnly={departureEvent?.blocked}
          textAccessibilityLabel={times.departureAccessibilityLabel}
        />
        <StrikethroughText
          orientation="row"
          text={times.arrivalTime}
          originalText={times.originalArrivalTime}
          isDeletedOnly={arrivalEvent?.blocked}
          textAccessibilityLabel={times.arrivalAccessibilityLabel}
        />
      </Ends>
      <Ends aria-hidden>
        <LeftName size="s" color={grey.darker} isDeleted={departureEvent?.blocked}>
          {departureStation?.name}
        </LeftName>
        <RightName size="s" color={grey.darker} isDeleted={arrivalEvent?.blocked}>
          {arrivalStation?.name}
        </RightName>
      </Ends>
    </Box>
  );
}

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

const LeftName = styled(Text)`
  flex: 1;
`;

const RightName = styled(LeftName)`
  text-align: right;
`;
