/**
 * Provides the French texts for choosing a country and a language. headingInfos is one sentence
 * cut into five pieces whose spaces sit inside them, so they must be joined in order with nothing
 * added. Language names are written in their own language.
 */
export const countrySelection = {
  heading: 'Choisissez votre pays et votre langue',
  headingInfos: [
    'ZENTA circule en ',
    'France',
    ' et en ',
    'Espagne',
    '. Chaque pays a son site de réservation.',
  ],
  France: {
    name: 'ZENTA France',
    country: 'France',
    languages: { fr: 'Français', en: 'English' },
  },
  Spain: {
    name: 'ZENTA Espagne',
    country: 'Espagne',
    languages: {
      es: 'Español',
      ca: 'Català',
      en: 'English',
    },
  },
} as const;
