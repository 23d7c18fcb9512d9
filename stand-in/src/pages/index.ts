import { contentPictures } from '../content/contentPictures';
import { sitePages } from '../content/sitePages';
import { signOnPages } from '../customers/signOnPages';
import type { Page } from '../frame/operation';
import { refundPages } from '../payment/refundPages';
import { securePages } from '../payment/securePages';
import { reversedSeatPictures, seatPictures } from '../seats/seatPictures';

export const pages: Page[] = [
  ...signOnPages,
  ...sitePages,
  ...contentPictures.pages,
  ...securePages,
  ...refundPages,
  ...seatPictures.pages,
  ...reversedSeatPictures.pages,
];
