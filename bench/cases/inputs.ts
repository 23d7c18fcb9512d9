import type { Page } from '@playwright/test';
import { build, busyMs, onSlowPhone, serve } from '../browser';
import { type Case, median } from '../measure';

const ROUNDS = 3;
const TYPED = 'Marie-Antoinette de Saint-Exupery';

async function keystrokeMs(page: Page) {
  const field = page.getByRole('textbox').nth(5);
  await field.pressSequentially(TYPED);
  await field.clear();
  return (await busyMs(page, () => page.keyboard.type(TYPED, { delay: 30 }))) / TYPED.length;
}

// Two rows a frame, until the last stations are in sight.
const SCROLL_TO_THE_END = `new Promise(resolve => {
  const list = [...document.querySelectorAll('div')].find(div => getComputedStyle(div).overflowY === 'auto');
  const step = () => {
    list.scrollTop += 120;
    if (list.scrollTop > 580 * 58) resolve();
    else requestAnimationFrame(step);
  };
  step();
})`;

async function scrollingMs(page: Page) {
  await page.getByText('Gare 1', { exact: true }).waitFor();
  return busyMs(page, () => page.evaluate(SCROLL_TO_THE_END));
}

export default (async () => {
  const address = await serve(build('bench/inputs'));

  const compare = (subject: 'Form' | 'List', measure: (page: Page) => Promise<number>) =>
    onSlowPhone(async page => {
      const times = { our: Array<number>(), plain: Array<number>() };
      for (let round = 0; round < ROUNDS; round++)
        for (const side of ['our', 'plain'] as const) {
          await page.goto(`${address}/?${side}${subject}`);
          times[side].push(await measure(page));
        }
      return { ours: median(times.our), plain: median(times.plain), aim: 1.5 };
    });

  return [
    {
      name: 'a keystroke in a form of 100 fields',
      against: 'a plain TextInput',
      ...(await compare('Form', keystrokeMs)),
    },
    {
      name: 'scrolling through 600 stations',
      against: 'a plain FlatList',
      ...(await compare('List', scrollingMs)),
    },
  ];
}) satisfies Case;
