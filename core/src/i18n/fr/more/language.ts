/**
 * Holds the one French heading used for choosing the language.
 */
export const language = {
  title: 'Langue',
} as const;
