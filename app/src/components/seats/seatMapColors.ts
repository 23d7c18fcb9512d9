import type { AppTheme } from '#app/design-system/styling';

/** What replaces the seat map's own colours. Its light blues and greys fail in high contrast. */
export function seatMapColors({ colors, variant }: AppTheme) {
  const { common, grey, primary, secondary } = colors;
  const brand = { primary: primary.main, secondary: secondary.main };
  if (variant !== 'contrast') return brand;

  return {
    ...brand,
    textDefault: common.black,
    grey: grey.lighter,
    greyDarker: grey.dark,
    FR_PLUG: primary.main,
    FR_UFR: primary.main,
    FR_ACC: primary.main,
    FR_BE: grey.dark,
    ES_STANDARD: primary.main,
  };
}
