import { PixelRatio } from 'react-native';
import { _private, useTheme } from '../styling';

// Beyond it, what lies side by side or over something else no longer has the room.
const LARGE_TYPE = 1.3;

/** How much larger than designed the texts are drawn, by the phone's setting or by the theme. */
export const useTextScale = () =>
  (useTheme().font.size.m / _private.privateDefaultTheme.font.size.m) * PixelRatio.getFontScale();

export const useIsLargeType = () => useTextScale() > LARGE_TYPE;
