import { phone } from '#app/phone/browser/phone';
import type { Links } from './links.types';
import { links as browser } from './links.web';

export const links: Links = {
  ...browser,

  async open(url) {
    if (!phone.settings.canOpen) throw new Error('Nothing opens this link');
    phone.record('links', 'open', url);
  },

  openInBrowser: url => links.open(url),
};
