import { Image, Platform, StyleSheet, View } from 'react-native';
import type { SeatView } from '../display/useCarriageFloor';
import { getA11ySeatNumber } from '../display/utils';
import { Choice } from './Choice';
import { memoByContent } from './memoByContent';
import { SeatBox } from './SeatBox';

// A browser reads no label of an element without a role.
const TAKEN_ROLE = Platform.OS === 'web' ? 'button' : 'none';

/** One seat on the plan. Its position and size are scaled already. */
export const Seat = memoByContent(function Seat(seat: SeatView) {
  const { seatNumber, seatType, size, allocated, selected, color } = seat;
  const square = { width: size, height: size };
  const style = [
    styles.seat,
    square,
    { left: seat.xPos, top: seat.yPos },
    seat.filtered && styles.faded,
  ];
  const label = `${getA11ySeatNumber(seatNumber)} - ${seatType.name}`;

  const face =
    seatType.icon && !allocated ? (
      <Image aria-hidden source={{ uri: seatType.icon }} style={square} />
    ) : (
      <SeatBox {...{ seatNumber, color, selected }} wrapperSize={size} boxSize={size} />
    );

  return seat.disabled ? (
    <View accessible role={TAKEN_ROLE} aria-disabled aria-label={label} style={style}>
      {face}
    </View>
  ) : (
    <Choice aria-label={label} selected={allocated} onPress={seat.onSelection} style={style}>
      {face}
    </Choice>
  );
});

const styles = StyleSheet.create({
  seat: { position: 'absolute' },
  faded: { opacity: 0.4 },
});
