import { StyleSheet, View } from 'react-native';
import { WHITE } from '../theme';

const GREY = '#B2B2B2';
const DRAWN_SIZE = 40;

/** A baby's face on a tile. */
export const BabyIcon = ({ size }: { size: number }) => (
  <View style={[styles.tile, { width: size, height: size }]}>
    <View style={[styles.face, { transform: [{ scale: size / DRAWN_SIZE }] }]}>
      <View style={styles.curl} />
      <View style={[styles.eye, { left: 5 }]} />
      <View style={[styles.eye, { right: 5 }]} />
      <View style={styles.dummy} />
    </View>
  </View>
);

const ring = (size: number) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  borderWidth: 1.5,
  borderColor: GREY,
});

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: GREY,
    backgroundColor: WHITE,
  },
  face: { ...ring(24), alignItems: 'center' },
  curl: { ...ring(6), position: 'absolute', top: -3, borderLeftColor: 'transparent' },
  eye: { ...ring(3), position: 'absolute', top: 8, backgroundColor: GREY },
  dummy: { ...ring(7), position: 'absolute', top: 12 },
});
