import type { Page } from '@playwright/test';
import { openApp } from '../fixtures';

/** The real app, with the handles that a screen has. Gives the function that runs a line on them. */
export async function openSteeredApp(page: Page) {
  await openApp(page);
  return (script: string) =>
    page.evaluate(`(async ({ Store, select, request, modals, sales, afterSales, resetToSales }) => {
      ${script}
    })(app)`);
}

/** The two ways to go back, which must behave alike. */
export const BACK = {
  "the phone's key": (page: Page) => page.evaluate(() => window.phone.fire('back')),
  "the browser's button": (page: Page) =>
    page.evaluate(
      () =>
        new Promise<void>(resolve => {
          // Until the page stands on its own entry again, from where a person would press next.
          window.addEventListener('popstate', ({ state }) => state && resolve());
          history.back();
        }),
    ),
};
