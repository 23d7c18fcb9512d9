import { phone } from '#app/phone/browser/phone';
import type { Links } from './links.types';

// Links also come from the back end, and "javascript:" would run in the app's own page.
const OPENED_PROTOCOLS = ['http:', 'https:', 'mailto:', 'tel:'];

export const links: Links = {
  canOpen: async () => phone.settings.canOpen,

  async open(url) {
    if (!phone.settings.canOpen) throw new Error('Nothing opens this link');
    // Query and fragment may hold a token.
    phone.record('links', 'open', url.replace(/[?#].*/s, ''));
    const { protocol, href } = new URL(url, location.href);
    if (OPENED_PROTOCOLS.includes(protocol)) window.open(href, '_blank', 'noopener,noreferrer');
  },

  openInBrowser: url => links.open(url),

  onLink: listener => phone.on('link', listener),
  openAppSettings: async () => phone.record('links', 'openAppSettings'),
};
