import { recorded } from '#app/phone/browser/phone';
import type { ScreenReader } from './screenReader.types';
import { screenReader as browser } from './screenReader.web';

export const screenReader: ScreenReader = {
  ...browser,
  focus: recorded('screenReader', 'focus'),
  announce: recorded('screenReader', 'announce'),
};
