// The page has two entries in the browser's history, and stays on the second. Screens get no
// entries: they would show in the address bar, and "forward" would reopen closed screens.
import { phone } from '#app/phone/browser/phone';
import type { BrowserPage } from './browserPage.types';

const HELD = 'held';
let hasSecondEntry = history.state === HELD;

window.addEventListener('popstate', ({ state }) => {
  if (state === HELD) return;
  if (phone.pressBack()) return history.forward();
  hasSecondEntry = false;
  history.back();
});

export const browserPage: BrowserPage = {
  takePath() {
    const path = location.pathname + location.search;
    history.replaceState(history.state, '', '/');
    return path === '/' ? undefined : path;
  },

  setLanguage: tag => void (document.documentElement.lang = tag),

  holdBackButton() {
    if (!hasSecondEntry) history.pushState(HELD, '');
    hasSecondEntry = true;
  },

  onUnhandledBack: handler => phone.on('unhandledBack', handler),
};
