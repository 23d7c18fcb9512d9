import type { Page } from '@playwright/test';
import { test as base, expect } from '../fixtures';

/** A test that also fails on warnings or errors in the page's console. */
export const test = base.extend({
  page: async ({ page }, provide) => {
    const complaints: string[] = [];
    page.on('console', message => {
      if (['warning', 'error'].includes(message.type())) complaints.push(message.text());
    });

    await provide(page);
    expect(complaints).toEqual([]);
  },
});

export { expect };

/** One component in its states, by the title that it has in the gallery. */
export const specimen = (page: Page, name: string) =>
  page.getByRole('region', { name, exact: true });

/** The addresses that the app has handed to the phone, without their queries. */
export const openedOutside = (page: Page) =>
  page.evaluate(() =>
    window.phone.calls.filter(({ call }) => call === 'open').map(({ args }) => args[0]),
  );

/** The parameters with which a component has opened this route of the app. */
export const destination = async (page: Page, name: string) =>
  JSON.parse(await page.getByRole('dialog', { name }).getByText('{').innerText());
