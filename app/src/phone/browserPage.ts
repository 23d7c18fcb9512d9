import type { BrowserPage } from './browserPage.types';

export const browserPage: BrowserPage = {
  takePath: () => undefined,
  holdBackButton() {},
  onUnansweredBack: () => () => {},
};
