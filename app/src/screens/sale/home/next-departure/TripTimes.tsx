import { spokenAs } from '#app/design-system/accessibility/spoken';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { StrikethroughText } from '#app/design-system/travel/StrikethroughText';
import { useTravelTimes } from '#app/Hooks';
import type { NextDepartureTrip } from './nextDepartureModel';

type Props = {
  travel: NextDepartureTrip;
  hasConnection: boolean;
  isDepartureDeleted: boolean;
  isArrivalDeleted: boolean;
};

export function TripTimes({ travel: { departure, arrival, infoService }, ...props }: Props) {
  const { grey, secondary } = useTheme().colors;
  const times = useTravelTimes({
    departureStation: { ...departure, isDisruptedStation: props.isDepartureDeleted },
    arrivalStation: { ...arrival, isDisruptedStation: props.isArrivalDeleted },
    departureEvent: infoService?.travelDeparture,
    arrivalEvent: infoService?.travelArrival,
  });

  return (
    <Row marginVertical="xs">
      <End accessible {...spokenAs(times.departureAccessibilityLabel)}>
        <StrikethroughText
          isLarge
          orientation="row"
          text={times.departureTime}
          originalText={times.originalDepartureTime}
          isDeletedOnly={props.isDepartureDeleted}
        />
        <Text isDeleted={props.isDepartureDeleted}>{departure.name}</Text>
      </End>
      <Way>
        <Icon
          name={
            props.hasConnection ? 'horizontalJourneyTimingWithDots24' : 'horizontalJourneyTiming24'
          }
          width={50}
          height={20}
          color={secondary.main}
        />
        <Text size="s" color={grey.darker}>
          {times.travelInfo}
        </Text>
      </Way>
      <RightEnd accessible {...spokenAs(times.arrivalAccessibilityLabel)}>
        <StrikethroughText
          isLarge
          orientation="row"
          text={times.arrivalTime}
          originalText={times.originalArrivalTime}
          isDeletedOnly={props.isArrivalDeleted}
        />
        <RightText isDeleted={props.isArrivalDeleted}>{arrival.name}</RightText>
      </RightEnd>
    </Row>
  );
}

const End = styled.View`
  flex: 1;
`;

const RightEnd = styled(End)`
  align-items: flex-end;
`;

const RightText = styled(Text)`
  text-align: right;
`;

const Way = styled.View`
  align-items: center;
  margin: 6px ${activeTheme.spaces.xxs}px 0;
`;
