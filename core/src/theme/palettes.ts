type Tint = { main: string; light: string };

/** The hues in which the two palettes differ. */
type Hues = {
  black: string;
  blue: Tint;
  yellow: string;
  green: string;
  greys: { darker: string; dark: string; light: string; lighter: string };
};

function createPalette({ black, blue, yellow, green, greys }: Hues) {
  const secondary = { main: '#E60075', dark: '#CA005D', light: '#FCE5F1' };
  const tertiaryYellow = { main: yellow, light: '#F8EBD0' };
  const tertiaryGreen = { main: green, light: '#DBECD5' };

  return {
    common: { black, white: '#FFFFFF', darkLayer: '#3333334c' },
    primary: { ...blue, dark: '#2C7BB6', variant1: '#087187', transparent25: '#0096CA40' },
    secondary,
    grey: { ...greys, darkBackground: '#D8D8D8', background: '#F1F2F6', altBackground: '#FCFCFD' },
    tertiaryYellow,
    tertiaryGreen,
    state: {
      error: secondary,
      warning: tertiaryYellow,
      neutral: blue,
      success: tertiaryGreen,
      disabled: { main: '#B2B2B2', background: '#ECECEC' },
    },
    shadow: { elevation1: 'rgba(44, 123, 182, 0.22)', elevation2: 'rgba(44, 123, 182, 0.27)' },
  };
}

export type Palette = ReturnType<typeof createPalette>;

/** The groups that have a `main` colour. */
export type ColorGroup = 'primary' | 'secondary' | 'tertiaryYellow' | 'tertiaryGreen';

export const normalPalette = createPalette({
  black: '#333333',
  blue: { main: '#0096CA', light: '#E5F4F9' },
  yellow: '#E5B142',
  green: '#6FB557',
  greys: { darker: '#5B5B5B', dark: '#8C8C8C', light: '#B2B2B2', lighter: '#D8D8D8' },
});

export const contrastPalette = createPalette({
  black: '#000000',
  blue: { main: '#1C72AC', light: '#E5F6FA' },
  yellow: '#88621B',
  green: '#327420',
  greys: { darker: '#333333', dark: '#5B5B5B', light: '#757575', lighter: '#757575' },
});
