import { phone } from '#app/phone/browser/phone';
import type { Sharing } from './sharing.types';

export const sharing: Sharing = {
  async share(message) {
    phone.record('sharing', 'share', message);
    await navigator.clipboard.writeText(message);
  },
};
