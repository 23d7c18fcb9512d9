import { picturePages } from '../content/pictures';
import { sitePages } from '../content/sitePages';
import { signOnPages } from '../customers/signOnPages';
import type { Page } from '../frame/operation';
import { refundPages } from '../payment/refunds';
import { securePages } from '../payment/securePages';
import { seatPicturePages } from '../seats/seatPictures';

export const pages: Page[] = [
  ...signOnPages,
  ...sitePages,
  ...picturePages,
  ...securePages,
  ...refundPages,
  ...seatPicturePages,
];
