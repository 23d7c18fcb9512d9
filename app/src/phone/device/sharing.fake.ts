import { phone } from '#app/phone/browser/phone';
import type { Sharing } from './sharing.types';

export const sharing: Sharing = {
  share: async message => phone.record('sharing', 'share', message),
};
