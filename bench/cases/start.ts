import type { Page } from '@playwright/test';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, onSlowPhone, serve } from '../browser';
import { type Case, median } from '../measure';

const ROUNDS = 7;
const SCRIPT_AIM_KB = 400;

/** Since the page was asked for: its first picture, and the frame after `selector` has come. */
async function startOf(page: Page, address: string, selector: string) {
  await page.addInitScript(`window.usable = new Promise(resolve =>
    new MutationObserver((_, observer) => {
      if (!document.querySelector('${selector}')) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    }).observe(document, { childList: true, subtree: true }))`);
  await page.goto(address, { waitUntil: 'commit' });

  const usable = await page.evaluate<number>('window.usable');
  const picture = await page.evaluate<number>(`new Promise(resolve =>
    new PerformanceObserver(list => {
      const [paint] = list.getEntriesByName('first-contentful-paint');
      if (paint) resolve(paint.startTime);
    }).observe({ type: 'paint', buffered: true }))`);
  return { picture, usable };
}

const kilobytes = (files: string[]) =>
  Math.round(files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1000);

function sizesOf(folder: string) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const atStart = kilobytes(
    [...page.matchAll(/<script src="([^"]+)"/g)].map(([, file]) => join(folder, file!)),
  );
  const whole = (platform: string) => {
    const scripts = join(folder, '_expo/static/js', platform);
    return kilobytes(readdirSync(scripts).map(file => join(scripts, file)));
  };

  return [
    `script at start: ${atStart} KB gzipped (aim ${SCRIPT_AIM_KB}${atStart > SCRIPT_AIM_KB ? ', MISSED' : ''})`,
    `whole bundles, gzipped: browser ${whole('web')} KB, Android ${whole('android')} KB, iOS ${whole('ios')} KB`,
  ];
}

export default (async () => {
  const app = build('app', { platform: 'all' });
  const addresses = { ours: await serve(app), plain: await serve(build('bench/one-line')) };

  const ours = [];
  const plain = [];
  for (let round = 0; round < ROUNDS; round++) {
    ours.push(await onSlowPhone(page => startOf(page, addresses.ours, '[role=tab]')));
    plain.push(await onSlowPhone(page => startOf(page, addresses.plain, '[role=heading]')));
  }
  const timesOf = (moment: 'picture' | 'usable', starts: Record<typeof moment, number>[]) =>
    median(starts.map(start => start[moment]));
  const against = 'an Expo app of one line';

  return [
    {
      name: 'first picture',
      against,
      aim: 0.5,
      ours: timesOf('picture', ours),
      plain: timesOf('picture', plain),
    },
    {
      name: 'first tab, under the splash',
      against,
      aim: 3,
      ours: timesOf('usable', ours),
      plain: timesOf('usable', plain),
    },
    ...sizesOf(app),
  ];
}) satisfies Case;
