import { phone } from '#app/phone/browser/phone';
import type { Clipboard } from './clipboard.types';

export const clipboard: Clipboard = {
  async setText(text) {
    phone.record('clipboard', 'setText', text);
    await navigator.clipboard.writeText(text);
  },
};
