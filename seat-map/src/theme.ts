/**
 * Gives the seat map its default colours, keyed by plain names for general use and by code for
 * seat types, so that looking up an unlisted code yields undefined.
 */
const colors = {
  primary: '#00acd0',
  secondary: '#E60075',
  grey: '#d8d8d8',
  greyDarker: '#b2b2b2',
  greyLighter: '#ececec',
  textDefault: '#333333',

  FR_STANDARD: '#087187',
  FR_PLUG: '#0096ca',
  FR_SOLO: '#ca005d',
  FR_BE: '#8c8c8c',
  FR_UFR: '#0096ca',
  FR_ACC: '#0096ca',
  ES_XL: '#e60075',
  ES_STANDARD: '#00acd0',
};

/** Named colours, and one for each seat type code. */
export type SeatMapColors = typeof colors & Partial<Record<string, string>>;
export type SeatMapTheme = { colors: SeatMapColors };

export const seatMapDefaultTheme: SeatMapTheme = { colors };

export const WHITE = '#ffffff';
