import { phone } from './browser/phone';
import type { Links } from './links.types';
import { links as browser } from './links.web';

export const links: Links = { ...browser, open: async url => phone.record('links', 'open', url) };
