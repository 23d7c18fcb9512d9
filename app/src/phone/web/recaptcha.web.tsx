import { useImperativeHandle } from 'react';
import { phone } from '#app/phone/browser/phone';
import type { RecaptchaProps } from './recaptcha.types';

const LATE_MS = 12_000;
const TOKEN = 'invented-recaptcha-token';

/** Returns a fake token, depending on the phone's `recaptcha` setting. */
export function RecaptchaCheck({ ref, action, onToken }: RecaptchaProps) {
  useImperativeHandle(ref, () => ({
    requestToken() {
      const { recaptcha } = phone.settings;
      phone.record('recaptcha', 'requestToken', action);
      if (recaptcha === 'silent') return;
      setTimeout(onToken, recaptcha === 'late' ? LATE_MS : 0, recaptcha === 'failing' ? '' : TOKEN);
    },
  }));

  return null;
}
