import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import type { FloorName } from '../data/seatMapData';
import { useActions, useSeatMap, useTheme } from '../root/context';
import { WHITE } from '../theme';
import { HiddenHeading, Text } from './Text';

type Props = {
  accessibilityLabel: string;
  wordings: { up: string; down: string; upFloorSelected: string; downFloorSelected: string };
};

const KNOB = 24;
const OFFSETS = { up: 0, down: KNOB };

const slide = (offset: Animated.Value, floor: FloorName) =>
  Animated.timing(offset, {
    toValue: OFFSETS[floor],
    duration: 250,
    easing: Easing.inOut(Easing.cubic),
    useNativeDriver: Platform.OS !== 'web',
  });

export function FloorToggle({ accessibilityLabel, wordings }: Props) {
  const { parameters, selection } = useSeatMap();
  const { toggleFloor } = useActions();
  const { primary, greyLighter } = useTheme().colors;
  const { floor } = selection;
  const [offset] = useState(() => new Animated.Value(OFFSETS[floor]));
  useEffect(() => slide(offset, floor).start(), [offset, floor]);
  if (parameters.isOneFloorCarriage) return null;

  // A second press interrupts the first, and the two count as one.
  const toggle = () => slide(offset, floor).start(({ finished }) => finished && toggleFloor());

  const titleOf = (name: FloorName) => (
    <Text centered uppercase weight={name === floor ? 'medium' : 'normal'}>
      {wordings[name]}
    </Text>
  );

  return (
    <View>
      <HiddenHeading label={accessibilityLabel} />
      <Pressable
        role="switch"
        aria-checked={floor === 'up'}
        aria-label={wordings[`${floor}FloorSelected`]}
        {...onSpaceBar(toggle)}
        onPress={toggle}
        style={styles.toggle}
      >
        {titleOf('up')}
        <View style={[styles.track, { borderColor: greyLighter }]}>
          <Animated.View
            style={[styles.knob, { backgroundColor: primary, transform: [{ translateY: offset }] }]}
          />
        </View>
        {titleOf('down')}
      </Pressable>
    </View>
  );
}

/** In a browser, a pressable ignores the key of a switch. */
const onSpaceBar = (press: () => void): object =>
  Platform.OS === 'web'
    ? {
        onKeyDown(event: KeyboardEvent) {
          if (event.key !== ' ') return;
          event.preventDefault();
          if (!event.repeat) press();
        },
      }
    : {};

const styles = StyleSheet.create({
  toggle: { alignItems: 'center', rowGap: 4 },
  track: {
    width: KNOB,
    height: 2 * KNOB,
    borderWidth: 1,
    borderRadius: KNOB / 2,
    backgroundColor: WHITE,
  },
  knob: { width: KNOB, height: KNOB, margin: -1, borderRadius: KNOB / 2 },
});
