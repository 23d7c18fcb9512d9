import { StyleSheet, View } from 'react-native';
import { seatMapDefaultTheme, WHITE } from '../theme';
import { Choice } from './Choice';
import { Text } from './Text';

type Props = {
  wrapperComponent?: 'view' | 'button';
  seatNumber?: string;
  carriage?: { label: string; number: number };
  arrow?: 'right' | 'down';
  color?: string;
  selected?: boolean;
  onPress?(): void;
  wrapperSize?: number;
  boxSize?: number;
};

const FAINT = '20';

/** A seat number in a rounded box. */
export function SeatBox({
  wrapperComponent = 'view',
  seatNumber = '-',
  carriage,
  arrow,
  color = seatMapDefaultTheme.colors.textDefault,
  selected = false,
  onPress,
  wrapperSize = 48,
  boxSize = 40,
}: Props) {
  const isFilled = selected && !!arrow;
  const ink = isFilled ? WHITE : color;
  const look = {
    width: boxSize,
    height: boxSize,
    borderColor: color,
    borderWidth: selected && !arrow ? 2 : 1,
    backgroundColor: isFilled ? color : selected ? color + FAINT : WHITE,
  };

  const wrapper = {
    style: [
      arrow ? styles.withArrow : styles.centred,
      arrow === 'right' && styles.row,
      { width: wrapperSize, height: wrapperSize },
    ],
    children: (
      <>
        <View style={[styles.centred, styles.box, look]}>
          <Text weight="medium" size={14} color={ink}>
            {seatNumber}
          </Text>
          {carriage ? (
            <Text
              size={8}
              color={ink}
              numberOfLines={1}
            >{`${carriage.label} ${carriage.number}`}</Text>
          ) : null}
        </View>
        {selected && arrow ? <View style={[styles.arrow, pointing(arrow, color)]} /> : null}
      </>
    ),
  };
  if (wrapperComponent === 'view') return <View {...wrapper} />;
  return <Choice {...wrapper} selected={selected} disabled={!onPress} onPress={onPress} />;
}

const pointing = (arrow: 'right' | 'down', color: string) =>
  arrow === 'down'
    ? { borderTopColor: color, borderBottomWidth: 0 }
    : { borderLeftColor: color, borderRightWidth: 0 };

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  withArrow: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  box: { borderRadius: 8 },
  arrow: { borderWidth: 5, borderColor: 'transparent' },
});
