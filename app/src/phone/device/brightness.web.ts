import { phone } from '../browser/phone';
import type { Brightness } from './brightness.types';

export const brightness: Brightness = {
  get: async () => phone.settings.brightness,
  set: async level => phone.set({ brightness: level }),
};
