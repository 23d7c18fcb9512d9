import type { Page } from '@playwright/test';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, onSlowPhone, serve } from '../browser';
import { type Case, median } from '../measure';

const ROUNDS = 5;

type Moments = { splash: number; home: number; splashGone: number };

/** Records when each element is first drawn, relative to the page request. */
const WATCH = `window.moments = new Promise(resolve => {
  const moments = {};
  const has = selector => !!document.querySelector(selector);
  const note = name => {
    moments[name] ??= new Promise(drawn => requestAnimationFrame(() => setTimeout(() => drawn(performance.now()))));
  };
  new MutationObserver(async () => {
    if (has('[data-testid=splash]')) note('splash');
    else if (moments.splash) note('splashGone');
    if (has('[data-testid=outbound-calendar-input]')) note('home');
    if (moments.home && moments.splashGone)
      resolve({ splash: await moments.splash, home: await moments.home, splashGone: await moments.splashGone });
  }).observe(document, { childList: true, subtree: true });
})`;

const firstPictureOf = (page: Page) =>
  page.evaluate<number>(`new Promise(resolve =>
    new PerformanceObserver(list => {
      const [paint] = list.getEntriesByName('first-contentful-paint');
      if (paint) resolve(paint.startTime);
    }).observe({ type: 'paint', buffered: true }))`);

async function startOf(page: Page, address: string) {
  await page.addInitScript(WATCH);
  await page.goto(address, { waitUntil: 'commit' });
  return {
    ...(await page.evaluate<Moments>('window.moments')),
    picture: await firstPictureOf(page),
  };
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
    { name: 'KB of script at the start, gzipped', count: atStart, aim: 550 },
    `whole bundles, gzipped: browser ${whole('web')} KB, Android ${whole('android')} KB, iOS ${whole('ios')} KB`,
  ];
}

export default (async () => {
  const app = build('app', { platform: 'all' });
  const [address, oneLine] = [await serve(app), await serve(build('bench/one-line'))];

  const starts = [];
  const plainPictures = [];
  const animations = [];
  for (let round = 0; round < ROUNDS; round++) {
    starts.push(await onSlowPhone(page => startOf(page, address)));
    plainPictures.push(
      await onSlowPhone(page => page.goto(oneLine).then(() => firstPictureOf(page))),
    );
    const atFullSpeed = await onSlowPhone(page => startOf(page, address), 1);
    animations.push(atFullSpeed.splashGone - atFullSpeed.splash);
  }
  const picture = median(starts.map(start => start.picture));
  const home = median(starts.map(start => start.home));
  const splashGone = median(starts.map(start => start.splashGone));

  return [
    {
      name: 'first picture',
      against: 'an Expo app of one line',
      aim: 0.5,
      ours: picture,
      plain: median(plainPictures),
    },
    {
      name: 'home tab drawn',
      against: 'the end of the splash',
      aim: 1,
      ours: home,
      plain: splashGone,
    },
    {
      name: 'splash gone',
      against: 'its animation alone',
      aim: 1.5,
      ours: splashGone,
      plain: median(animations),
    },
    ...sizesOf(app),
  ];
}) satisfies Case;
