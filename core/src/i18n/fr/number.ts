/**
 * Sets how euro amounts are written: amount first, unit straight after, and needless zeros
 * dropped, so 12 gives 12€ and not 12,00€.
 */
export const number = {
  currency: {
    format: {
      delimiter: ' ',
      format: '%n%u',
      precision: 2,
      separator: ',',
      strip_insignificant_zeros: true,
      unit: '€',
    },
  },
} as const;
