import type { updateApp as french } from '#core/i18n/fr/shell/updateApp';
import type { Translated } from '#core/i18n/translated';

export const updateApp: Translated<typeof french> = {
  title: 'Update needed',
  subtitle: 'A new version of the ZENTA app is ready for you.',
  cta: 'Update the app',
  continue: 'Later',
  version: 'Version',
};
