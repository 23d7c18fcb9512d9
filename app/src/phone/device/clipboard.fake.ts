import { phone } from '#app/phone/browser/phone';
import type { Clipboard } from './clipboard.types';

export const clipboard: Clipboard = {
  setText: async text => phone.record('clipboard', 'setText', text),
};
