import { phone } from '#app/phone/browser/phone';
import { prefers } from '#app/phone/browser/prefers';
import type { ReducedMotion } from './reducedMotion.types';

export const reducedMotion: ReducedMotion = {
  isEnabled: async () => phone.settings.reducedMotion || prefers('reduced-motion: reduce'),
};
