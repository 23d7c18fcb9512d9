import { expect, type Page, test as base } from '@playwright/test';
import type { Scene } from '../app/src/steering/scene';
import { auditScreens } from './audit';
import { serve } from './serve';

export { expect };

type StandIn = (control: string, body?: object) => Promise<unknown>;

type Options = {
  /** The traveller has answered the consent banner in an earlier run, so it is not shown. */
  hasAnsweredConsent: boolean;
};

/** Each worker has a stand-in of its own, and each test finds it as it was seeded. */
export const test = base.extend<Options & { standIn: StandIn }, { build: string; address: string }>(
  {
    build: ['app/dist', { scope: 'worker', option: true }],
    address: [async ({ build }, provide) => provide(await serve(build)), { scope: 'worker' }],
    baseURL: ({ address }, provide) => provide(address),

    standIn: [
      async ({ request }, provide) => {
        const standIn: StandIn = async (control, data) => {
          const response = await request.fetch(`/standin/${control}`, {
            method: data ? 'POST' : 'GET',
            data,
          });
          await expect(response).toBeOK();
          return response.json();
        };
        await standIn('reset', {});
        await standIn('settings', { latencyMs: 0 });
        await provide(standIn);
      },
      { auto: true },
    ],

    hasAnsweredConsent: [true, { option: true }],

    page: async ({ page, hasAnsweredConsent }, provide) => {
      await takeClockOfStandIn(page);
      if (hasAnsweredConsent) await presetPhone(page, { consentGiven: [] });
      const crashes: Error[] = [];
      page.on('pageerror', crash => crashes.push(crash));
      const accessibilityFindings = await auditScreens(page);
      await provide(page);
      expect(crashes).toEqual([]);
      expect(await accessibilityFindings()).toEqual([]);
    },
  },
);

/** For each page that a test opens itself. */
export async function takeClockOfStandIn(page: Page) {
  const { date } = (await page.request.get('/standin/settings')).headers();
  await page.clock.install({ time: date });
}

/** Settings of the browser's phone, for the next start. */
export const presetPhone = (page: Page, settings: object) =>
  page.addInitScript(preset => {
    if (window !== top) return;
    const kept = JSON.parse(localStorage.getItem('phone.settings') ?? '{}');
    localStorage.setItem('phone.settings', JSON.stringify({ ...preset, ...kept }));
  }, settings);

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Where several have the name, such as one for each traveller. */
export const firstButton = (page: Page, name: string | RegExp) => button(page, name).first();

/** Where the name is also a part of another button's. */
export const exactButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name: new RegExp(`^${name}`) });

/** The home tab's title, in either language. */
export const home = (page: Page) =>
  page.getByRole('heading', { name: /^(Où partez-vous \?|Where are you off to\?)$/ });

/** Opens the app without the splash's animation, and waits for the splash to go. */
export async function openApp(page: Page, path = '/') {
  await presetPhone(page, { reducedMotion: true });
  await page.goto(path);
  await page.locator('#first-picture, [data-testid=splash]').waitFor({ state: 'detached' });
  await page.waitForFunction(() => 'app' in globalThis);
}

/** Opens the app at a step that a traveller would reach by the steps before it. */
export async function openScene(page: Page, scene: Scene, address?: string) {
  await openApp(page, address);
  await page.evaluate(wanted => app.setScene(wanted), scene);
}

/** An account of the stand-in, by the first part of its address. */
export const customer = (name = 'alice') => ({
  email: `${name}@example.test`,
  password: 'Voyage-2026',
});

export const booking = (bookingNumber: string) => ({ bookingNumber, email: 'guest@example.test' });
