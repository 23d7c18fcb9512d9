import { contrastPalette, normalPalette, type Palette } from './palettes';

export type { ColorGroup, Palette } from './palettes';

export type ThemeVariant = { colors: Palette; variant: 'normal' | 'contrast'; name: string };

export const themeVariants: readonly [ThemeVariant, ThemeVariant] = [
  { colors: contrastPalette, variant: 'contrast', name: 'Default' },
  { colors: normalPalette, variant: 'normal', name: 'Default' },
];

/** An unknown variant falls back to the high-contrast theme. */
export const getTheme = (variant = 'normal') =>
  themeVariants.find(entry => entry.variant === variant) ?? themeVariants[0];
