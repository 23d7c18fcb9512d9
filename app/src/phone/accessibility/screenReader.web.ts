import { phone } from '#app/phone/browser/phone';
import { afterInteractions } from '#app/phone/window/afterInteractions';
import type { ScreenReader } from './screenReader.types';

const ANNOUNCEMENT_DELAY_MS = 50;
const ANNOUNCEMENT_LIFE_MS = 5000;

export const screenReader: ScreenReader = {
  isEnabled: async () => phone.settings.screenReader,
  onChange: listener => phone.watch('screenReader', listener),

  focus(element) {
    if (!(element instanceof HTMLElement)) return;
    if (element.tabIndex < 0) element.tabIndex = -1;
    element.focus();
    phone.record('screenReader', 'focus', element.ariaLabel ?? element.textContent?.slice(0, 80));
  },

  announce(text) {
    const region = document.body.appendChild(document.createElement('div'));
    region.ariaLive = 'polite';
    region.style.cssText = 'position:fixed;top:0;width:1px;height:1px;overflow:hidden;opacity:0';
    // Only changes are announced, so the live region must exist before its text.
    setTimeout(() => (region.textContent = text), ANNOUNCEMENT_DELAY_MS);
    setTimeout(() => region.remove(), ANNOUNCEMENT_LIFE_MS);
    phone.record('screenReader', 'announce', text);
  },

  afterInteractions,
};
