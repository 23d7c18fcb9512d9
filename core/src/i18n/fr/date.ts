/**
 * Gives three numeric date patterns, day before month: 5 March 2024 becomes 05/03/24, 05/03/2024
 * or 05/03.
 */
export const date = {
  formats: {
    tiny: 'DD/MM/YY',
    short: 'DD/MM/YYYY',
    withoutYear: 'DD/MM',
  },
} as const;
