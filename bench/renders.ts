import type { Page } from '@playwright/test';

declare global {
  interface Window {
    renders: number;
  }
}

// React reports each commit to its developer tools. In every tree it keeps the one before as the
// alternate, and marks the components that have run.
const COUNTER = `
  const COMPONENTS = [0, 1, 11, 15];
  const HAS_RUN = 1;

  window.renders = 0;
  const count = (fiber, before) => {
    if (COMPONENTS.includes(fiber.tag) && (!before || fiber.flags & HAS_RUN)) window.renders++;
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) count(child, before && child.alternate);
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, { current }) => count(current, current.alternate),
    onCommitFiberUnmount() {},
  };`;

/** Counts the components that React renders on the pages to come. No noise blurs it. */
export const countRenders = (page: Page) => page.addInitScript({ content: COUNTER });

/** How many components have rendered by the time that the page rests. */
export async function rendersOf(page: Page, work: () => Promise<unknown>) {
  const soFar = () => page.evaluate(() => window.renders ?? 0);
  const before = await soFar();
  await work();

  // A countdown may go on.
  const AT_REST = 10;
  for (let last = -Infinity, now = await soFar(); now - last > AT_REST; now = await soFar()) {
    last = now;
    await page.waitForTimeout(2000);
  }
  return (await soFar()) - before;
}
