import type { updateApp as french } from '../../fr/shell/updateApp';
import type { Translated } from '../../translated';

export const updateApp: Translated<typeof french> = {
  title: 'Update needed',
  subtitle: 'A new version of the ZENTA app is ready for you.',
  cta: 'Update the app',
  continue: 'Later',
  version: 'Version',
};
