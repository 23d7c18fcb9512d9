import type { Page } from '@playwright/test';

/** The two ways to go back, which must behave alike. */
export const BACK = {
  "the phone's key": (page: Page) => page.evaluate(() => window.phone.fire('back')),
  "the browser's button": (page: Page) =>
    page.evaluate(
      () =>
        new Promise<void>(resolve => {
          // Waits until the page is back on its own history entry, ready for the next press.
          window.addEventListener('popstate', ({ state }) => state && resolve());
          history.back();
        }),
    ),
};
