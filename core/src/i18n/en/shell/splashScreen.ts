import type { splashScreen as french } from '#core/i18n/fr/shell/splashScreen';
import type { Translated } from '#core/i18n/translated';

export const splashScreen: Translated<typeof french> = {
  label: ['Take the train,', 'leave the rest to us'],
};
