import { View } from 'react-native';
import { spokenAs } from '#app/design-system/accessibility/spoken';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { StrikethroughText } from '#app/DesignSystem';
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
  // Side by side, the two times would run into each other.
  const isStacked = useIsLargeType();
  const times = useTravelTimes({
    departureStation: { ...departure, isDisruptedStation: props.isDepartureDeleted },
    arrivalStation: { ...arrival, isDisruptedStation: props.isArrivalDeleted },
    departureEvent: infoService?.travelDeparture,
    arrivalEvent: infoService?.travelArrival,
  });

  return (
    <Row marginVertical="xs" style={isStacked ? STACKED : undefined}>
      <View accessible {...spokenAs(times.departureAccessibilityLabel)} style={!isStacked && HALF}>
        <StrikethroughText
          isLarge
          orientation="row"
          text={times.departureTime}
          originalText={times.originalDepartureTime}
          isDeletedOnly={props.isDepartureDeleted}
        />
        <Text isDeleted={props.isDepartureDeleted}>{departure.name}</Text>
      </View>
      <Way style={isStacked ? STACKED_WAY : undefined}>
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
      <View
        accessible
        {...spokenAs(times.arrivalAccessibilityLabel)}
        style={!isStacked && RIGHT_HALF}
      >
        <StrikethroughText
          isLarge
          orientation="row"
          text={times.arrivalTime}
          originalText={times.originalArrivalTime}
          isDeletedOnly={props.isArrivalDeleted}
        />
        <Text isDeleted={props.isArrivalDeleted} style={!isStacked && RIGHT_TEXT}>
          {arrival.name}
        </Text>
      </View>
    </Row>
  );
}

const STACKED = { flexDirection: 'column' } as const;
const STACKED_WAY = { flexDirection: 'row', gap: 8, marginHorizontal: 0, marginBottom: 6 } as const;
const HALF = { flex: 1 };
const RIGHT_HALF = { flex: 1, alignItems: 'flex-end' } as const;
const RIGHT_TEXT = { textAlign: 'right' } as const;

const Way = styled.View`
  align-items: center;
  margin: 6px ${activeTheme.spaces.xxs}px 0;
`;
