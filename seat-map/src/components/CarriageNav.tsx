import { StyleSheet, View } from 'react-native';
import { type CarriageView, useCarriageNav } from '../display/useCarriageNav';
import { useTheme } from '../root/context';
import { type SeatMapColors, WHITE } from '../theme';
import { Choice } from './Choice';
import { memoByContent } from './memoByContent';
import { HiddenHeading, Text } from './Text';

type Wordings = { carriage: string; trainSetHead: string; trainSetTail: string };
export type CarriageNavProps = { accessibilityLabel: string; wordings: Wordings };

/** The train seen from above, one tile for each carriage. */
export function CarriageNav({ accessibilityLabel, wordings }: CarriageNavProps) {
  return (
    <View style={styles.train}>
      <HiddenHeading label={accessibilityLabel} />
      {useCarriageNav().map(carriage => (
        <Tile key={carriage.id} carriage={carriage} wordings={wordings} />
      ))}
    </View>
  );
}

const Tile = memoByContent(function Tile({
  carriage,
  wordings,
}: {
  carriage: CarriageView;
  wordings: Wordings;
}) {
  const { colors } = useTheme();
  const {
    name,
    label,
    color = colors.primary,
    isTrainSetHead,
    isTrainSetTail,
    filteredSeatsCount,
  } = carriage;
  const { ink, ...frame } = lookOf(carriage, color, colors);
  const end = isTrainSetHead ? wordings.trainSetHead : isTrainSetTail && wordings.trainSetTail;

  return (
    <Choice
      aria-label={[wordings.carriage, name, end].filter(Boolean).join(' ')}
      selected={carriage.selected}
      disabled={carriage.isFull}
      onPress={carriage.onSelection}
      style={[styles.tile, frame, isTrainSetHead && styles.head, isTrainSetTail && styles.tail]}
    >
      <Text centered uppercase weight="medium" size={name.length > 2 ? 14 : 18} color={ink}>
        {name}
      </Text>
      {label ? (
        <View style={[styles.badge, { backgroundColor: color }]}>
          <Text size={10} color={WHITE} numberOfLines={1}>
            {label}
          </Text>
        </View>
      ) : null}
      {filteredSeatsCount ? (
        <View style={[styles.bubble, { backgroundColor: colors.secondary }]}>
          <Text size={10} color={WHITE}>{`x${filteredSeatsCount}`}</Text>
        </View>
      ) : null}
    </Choice>
  );
});

function lookOf(
  { isFull, selected, isHighlighted }: CarriageView,
  color: string,
  colors: SeatMapColors,
) {
  const { grey, greyDarker, greyLighter, textDefault } = colors;
  if (isFull) return { backgroundColor: greyLighter, borderColor: greyDarker, ink: greyDarker };
  if (selected) return { backgroundColor: color, borderColor: color, ink: WHITE };
  return { backgroundColor: WHITE, borderColor: isHighlighted ? color : grey, ink: textDefault };
}

const styles = StyleSheet.create({
  train: { alignItems: 'center', paddingTop: 12 },
  tile: {
    width: 40,
    height: 64,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  head: { borderTopLeftRadius: 40, borderTopRightRadius: 40 },
  tail: { borderBottomLeftRadius: 40, borderBottomRightRadius: 40, marginBottom: 16 },
  badge: { paddingHorizontal: 3, borderRadius: 4 },
  bubble: {
    position: 'absolute',
    top: -6,
    left: -16,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
