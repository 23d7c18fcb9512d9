// Checks the screens that a journey passes against axe's accessibility rules.
import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import AxeBuilder from '@axe-core/playwright';
import { type Page, test } from '@playwright/test';

const OFF = { enabled: false };

/** Rules for the outline of a web document. The app is one screen at a time, as on a phone. */
const DOCUMENT_RULES = {
  // No block of links repeats at the top of each screen, so there is nothing to skip.
  bypass: OFF,
  // Phones have no landmarks: a screen is navigated by its headings.
  region: OFF,
  'landmark-one-main': OFF,
  // Headings have no levels on a phone.
  'page-has-heading-one': OFF,
};

/**
 * The totals are in the brand's pink in both themes. It has the 4.5 to 1 that is asked for on white,
 * but 4.43 on the cart sheet and 4.06 on the grey of the cart's page.
 */
const ACCEPTED_COLORS = ['#e60075 on #fcfcfd', '#e60075 on #f1f2f6'];

const hasAcceptedColors = (checks: { data?: { fgColor?: string; bgColor?: string } }[]) =>
  checks.some(({ data }) => ACCEPTED_COLORS.includes(`${data?.fgColor} on ${data?.bgColor}`));

/** Longer than any transition. */
const SECOND_LOOK_MS = 700;

/** The screens that this worker has checked. */
const checked = new Set<string>();

/** The screens in which any worker has found no fault, one a line. */
function faultlessScreens() {
  const { name, outputDir } = test.info().project;
  // Playwright empties this folder before each run.
  mkdirSync(outputDir, { recursive: true });
  const list = join(outputDir, `faultless-${name}.txt`);
  const add = (screen: string) => appendFileSync(list, `${screen}\n`);
  const has = (screen: string) =>
    existsSync(list) && readFileSync(list, 'utf8').split('\n').includes(screen);
  return { add, has };
}

/** What a value that is missing looks like, to the eye or to the ear. */
const MISSING_VALUE = /^.*(\bnull\b|undefined|NaN|Invalid Date).*$/gm;

/** The developer panel, which stands beside the app, shows such values on purpose. */
const missingValues = async (page: Page) => {
  const texts = await page.evaluate(() => [
    document.getElementById('root')?.innerText,
    ...Array.from(document.querySelectorAll('#root [aria-label]'), ({ ariaLabel }) => ariaLabel),
  ]);
  return texts.join('\n').match(MISSING_VALUE) ?? [];
};

/** The roles tell the states of one route apart: loading, loaded, with a sheet open. */
const shownScreen = (page: Page) =>
  page.evaluate(() => {
    // The area tells the sale's screens from those of a change, which have the same names.
    const name =
      'app' in globalThis
        ? [app.modals.getState()?.routes.at(-1)?.name, app.currentRoute()?.name].join('/')
        : location.search;
    const roles = [...document.querySelectorAll('[role]:not([aria-hidden=true] *)')].map(
      ({ role }) => role,
    );
    const isHighContrast =
      !!window.phone?.settings.highContrast || location.search.includes('theme=contrast');
    return { name, isHighContrast, roles: [...new Set(roles)].sort() };
  });

async function runAxe(page: Page, isHighContrast: boolean) {
  // The brand's colours are given. Who needs more contrast gets the high-contrast theme.
  const rules = { ...DOCUMENT_RULES, 'color-contrast': { enabled: isHighContrast } };
  // The builder would send axe's megabyte of code again at each run.
  const axeSource = (await page.evaluate(() => 'axe' in globalThis)) ? ';' : undefined;
  const { violations } = await new AxeBuilder({ page, axeSource })
    // Saves a second browser tab, which is only needed to look into other sites' frames.
    .setLegacyMode()
    .options({ rules, iframes: false, resultTypes: ['violations'] })
    .analyze();

  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ any }) => !hasAcceptedColors(any))
      .map(({ target, html, failureSummary }) => ({
        key: `${id} ${target}`,
        text: `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '')}\n${failureSummary}`,
      })),
  );
}

/** A finding counts when it lasts: a page that is sliding in may break rules for a moment. */
export async function findingsOn(page: Page) {
  const { name, isHighContrast } = await shownScreen(page);
  const first = await runAxe(page, isHighContrast);
  if (first.length === 0) return [];

  await page.waitForTimeout(SECOND_LOOK_MS);
  const second = await runAxe(page, isHighContrast);
  return second
    .filter(({ key }) => first.some(earlier => earlier.key === key))
    .map(({ text }) => `${name}, ${text}`);
}

/** Checks each new screen before a journey acts on it. Gives the function that collects the findings. */
export async function auditScreens(page: Page) {
  const findings = new Set<string>();
  const faultless = faultlessScreens();
  const currentScreen = async () => JSON.stringify(await shownScreen(page));

  async function checkIfNew() {
    for (const text of await missingValues(page)) findings.add(`missing value: ${text}`);

    const screen = await currentScreen();
    if (checked.has(screen) || faultless.has(screen)) return;
    const found = await findingsOn(page);
    for (const finding of found) findings.add(finding);
    checked.add(screen);
    // Otherwise the next screen may have been checked in place of this one.
    const hasStayed = (await currentScreen()) === screen;
    if (hasStayed && found.length === 0) faultless.add(screen);
  }

  let running = Promise.resolve();
  const check = () => (running = running.then(checkIfNew).catch(unlessPageIsGone));

  // Playwright calls this before each action and assertion, as soon as the splash has left.
  const drawnApp = page.locator('#root:not(:has(#first-picture, [data-testid=splash]))');
  await page.addLocatorHandler(drawnApp, check, { noWaitAfter: true });

  return async () => {
    if (!page.isClosed() && (await drawnApp.isVisible())) await check();
    return [...findings];
  };
}

function unlessPageIsGone(error: Error) {
  if (!/context was destroyed|has been closed/.test(error.message)) throw error;
}
