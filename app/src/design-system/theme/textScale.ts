import { PixelRatio } from 'react-native';
import { _private, type AppTheme, type FontSize, useTheme } from '#app/design-system/styling';

// Above this scale, elements that are side by side or overlaid no longer fit.
const LARGE_TYPE = 1.3;

/** How much larger than designed the texts are drawn, by the phone's setting or by the theme. */
export const useTextScale = () =>
  (useTheme().font.size.m / _private.privateDefaultTheme.font.size.m) * PixelRatio.getFontScale();

export const useIsLargeType = () => useTextScale() > LARGE_TYPE;

/** The style of a text that belongs to a drawing, and stops growing where large type begins. */
export function useCappedSize(size: FontSize) {
  const excess = Math.max(useTextScale() / LARGE_TYPE, 1);
  return { fontSize: useTheme().font.size[size] / excess };
}

/** A browser has no text size setting, so the theme simulates the phone's. */
export function withTextScale(theme: AppTheme, scale: number): AppTheme {
  const sizes = Object.entries(theme.font.size).map(([name, size]) => [name, size * scale]);
  return { ...theme, font: { size: Object.fromEntries(sizes) } };
}
