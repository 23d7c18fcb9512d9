import { picturePages } from '../content/pictures';
import { sitePages } from '../content/sitePages';
import { signOnPages } from '../customers/signOnPages';
import type { Page } from '../frame/operation';

export const pages: Page[] = [...signOnPages, ...sitePages, ...picturePages];
