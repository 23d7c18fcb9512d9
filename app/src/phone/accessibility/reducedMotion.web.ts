import { phone } from '../browser/phone';
import { prefers } from '../browser/prefers';
import type { ReducedMotion } from './reducedMotion.types';

export const reducedMotion: ReducedMotion = {
  isEnabled: async () => phone.settings.reducedMotion || prefers('reduced-motion: reduce'),
};
