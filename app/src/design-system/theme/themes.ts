import { Theme, type ThemeTypes } from '@zenta/core';

const fontSizes = { xxs: 8, xs: 10, s: 12, m: 14, l: 18, xl: 24, xxl: 30 };
const spaces = { xxxs: 4, xxs: 8, xs: 16, s: 24, m: 32, l: 40, xl: 64, xxl: 80 };

export type FontSize = keyof typeof fontSizes;
export type Space = keyof typeof spaces;

export type AppTheme = ThemeTypes.ThemeVariant & {
  font: { size: Record<FontSize, number> };
  spaces: Record<Space, number>;
  infos: { isLandscape: boolean };
};

declare module 'styled-components/native' {
  export interface DefaultTheme extends AppTheme {}
}

const createTheme = (variant: AppTheme['variant']): Readonly<AppTheme> =>
  Object.freeze({
    ...Theme.getTheme(variant),
    font: { size: fontSizes },
    spaces,
    infos: { isLandscape: false },
  });

/** For whoever provides the theme. A component reads `activeTheme` or `useTheme`. */
export const _private = {
  privateDefaultTheme: createTheme('normal'),
  privateHighContrastTheme: createTheme('contrast'),
};

export const zIndex = { initial: 0, elevated: 1, stratospheric: 2 } as const;

export const elevation = {
  initial: 0,
  elevated: 4,
  elevatedStrong: 16,
  stratospheric: 20,
} as const;
