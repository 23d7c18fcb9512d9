import type { countrySelection as french } from '#core/i18n/fr/more/countrySelection';
import type { Translated } from '#core/i18n/translated';

export const countrySelection: Translated<typeof french> = {
  heading: 'Choose your country and language',
  headingInfos: [
    'ZENTA runs trains in ',
    'France',
    ' and ',
    'Spain',
    '. Each country has its own booking site.',
  ],
  France: {
    name: 'ZENTA France',
    country: 'France',
    languages: { fr: 'Français', en: 'English' },
  },
  Spain: {
    name: 'ZENTA Spain',
    country: 'Spain',
    languages: {
      es: 'Español',
      ca: 'Català',
      en: 'English',
    },
  },
};
