import { isBrowser } from '#app/phone/platform';

export const fontFamilies = [
  'ZentaRounded-Light',
  'ZentaRounded-Book',
  'ZentaRounded-Medium',
  'ZentaRounded-Bold',
] as const;

// A browser uses the system font until ours has loaded. A phone accepts one name only.
const withFallback = (family: string) => (isBrowser ? `${family}, System` : family);

const light = withFallback(fontFamilies[0]);
const normal = withFallback(fontFamilies[1]);
const medium = withFallback(fontFamilies[2]);
const bold = withFallback(fontFamilies[3]);

/** A weight is a family of its own. Put it in quotes in a template. */
export const fontFamiliesByWeight = {
  100: light,
  200: light,
  light,
  300: normal,
  400: normal,
  normal,
  500: medium,
  600: medium,
  medium,
  700: bold,
  800: bold,
  900: bold,
  bold,
};

type WeightName = keyof typeof fontFamiliesByWeight;
export type FontWeight = WeightName | `${WeightName}`;
