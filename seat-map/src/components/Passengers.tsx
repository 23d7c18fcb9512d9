import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type PassengerView, usePassengers } from '../display/usePassengers';
import { getA11ySeatNumber } from '../display/utils';
import { useActions, usePriceFormatter } from '../root/context';
import { BabyIcon } from './BabyIcon';
import { Choice } from './Choice';
import { SeatBox } from './SeatBox';
import { HiddenHeading, Text } from './Text';

type Wordings = {
  carriage: string;
  carriageShort?: string;
  travelOrientationNormal?: string;
  travelOrientationReversed?: string;
};

type Props = {
  accessibilityLabel: string;
  wordings: Wordings;
  onBabyPassengerSelected?(): void;
  displayPrices?: boolean;
};

const nameOf = ({ firstName, lastName }: PassengerView) => `${firstName ?? ''} ${lastName ?? ''}`;

function labelOf(passenger: PassengerView, { carriage }: Wordings) {
  const { seat } = passenger;
  const place = seat
    ? `${seat.seatType.name} , ${getA11ySeatNumber(seat.seatNumber)} , ${carriage} ${seat.carriageNumber}`
    : '';
  return `${nameOf(passenger)} , ${place}  `;
}

/** One box for each passenger, and below them the one whose seat is being chosen. */
export function Passengers({
  accessibilityLabel,
  wordings,
  onBabyPassengerSelected,
  displayPrices = true,
}: Props) {
  const { passengers, hasBabyPassengers } = usePassengers();
  const { selectPassenger } = useActions();
  const current = passengers.find(({ selected }) => selected);
  const carriageOf = ({ seat }: PassengerView) =>
    seat && wordings.carriageShort
      ? { label: wordings.carriageShort, number: seat.carriageNumber }
      : undefined;

  return (
    <View>
      <HiddenHeading label={accessibilityLabel} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {passengers.map(passenger => (
          <Choice
            key={passenger.id}
            aria-label={labelOf(passenger, wordings)}
            selected={passenger.selected}
            onPress={() => selectPassenger(passenger.id)}
          >
            <SeatBox
              arrow="down"
              seatNumber={passenger.seat?.seatNumber}
              carriage={carriageOf(passenger)}
              selected={passenger.selected}
              color={passenger.seatColor}
            />
          </Choice>
        ))}
        {hasBabyPassengers ? (
          <Pressable
            disabled={!onBabyPassengerSelected}
            onPress={onBabyPassengerSelected}
            style={styles.baby}
          >
            <BabyIcon size={40} />
          </Pressable>
        ) : null}
      </ScrollView>
      {current ? (
        <Details passenger={current} wordings={wordings} displayPrices={displayPrices} />
      ) : null}
    </View>
  );
}

function Details({
  passenger,
  wordings,
  displayPrices,
}: {
  passenger: PassengerView;
  wordings: Wordings;
  displayPrices: boolean;
}) {
  const formatPrice = usePriceFormatter();
  const { seat, seatColor, seatPrice } = passenger;
  const { travelOrientationNormal: normal, travelOrientationReversed: reversed } = wordings;
  useAnnouncedOnIOS([nameOf(passenger), seat?.seatType.name].filter(Boolean).join(' , '));

  return (
    <View aria-live="polite" style={styles.details}>
      <View style={styles.line}>
        <Text size={14} weight="medium" numberOfLines={1} style={styles.name}>
          {nameOf(passenger)}
        </Text>
        {seat ? (
          <Text size={14} weight="medium" color={seatColor}>
            {seat.seatType.name}
          </Text>
        ) : null}
        {displayPrices && seatPrice !== undefined ? (
          <Text size={14} weight="medium">
            {formatPrice(seatPrice)}
          </Text>
        ) : null}
      </View>
      {seat?.travelOrientation && normal && reversed ? (
        <Text>{seat.travelOrientation === 'normal' ? normal : reversed}</Text>
      ) : null}
    </View>
  );
}

/** Announces each new text, since iOS knows no live region. */
function useAnnouncedOnIOS(text: string) {
  const last = useRef(text);

  useEffect(() => {
    if (Platform.OS === 'ios' && text !== last.current)
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    last.current = text;
  }, [text]);
}

const styles = StyleSheet.create({
  baby: { marginLeft: 4 },
  details: { paddingHorizontal: 4 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: { flex: 1, textTransform: 'capitalize' },
});
