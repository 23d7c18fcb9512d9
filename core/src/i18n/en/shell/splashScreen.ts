import type { splashScreen as french } from '../../fr/shell/splashScreen';
import type { Translated } from '../../translated';

export const splashScreen: Translated<typeof french> = {
  label: ['Take the train,', 'leave the rest to us'],
};
