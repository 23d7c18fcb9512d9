import { phone } from '#app/phone/browser/phone';
import type { Brightness } from './brightness.types';

export const brightness: Brightness = {
  async maximise() {
    const level = phone.settings.brightness;
    phone.set({ brightness: 1 });
    return async () => phone.set({ brightness: level });
  },
};
