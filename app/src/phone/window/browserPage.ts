import type { BrowserPage } from './browserPage.types';

export const browserPage: BrowserPage = {
  takePath: () => undefined,
  setLanguage() {},
  holdBackButton() {},
  onUnhandledBack: () => () => {},
};
