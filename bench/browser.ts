import { chromium, type Page } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser } from '../journeys/browser';
import { serve as serveFrom } from '../journeys/serve';

/** The pages keep the machine's time, so the stand-in does too. */
export const serve = (folder: string) => serveFrom(folder, new Date().toISOString());

/** Builds an Expo project for release, into a temporary folder. */
export function build(project: string, { platform = 'web', env = {} } = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'zenta-bench-'));
  process.once('exit', () => rmSync(folder, { recursive: true }));
  const options = ['export', '--platform', platform, '--output-dir', folder, project];
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), ...options], {
    env: { ...process.env, ...env },
    stdio: 'pipe',
  });
  return folder;
}

/** A new browser with a phone's screen, and a processor slowed to a phone's pace. */
export async function onSlowPhone<Result>(visit: (page: Page) => Promise<Result>, rate = 4) {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate });
    return await visit(page);
  } finally {
    await browser.close();
  }
}

/** How long the page's thread was busy while `work` was done. */
export async function busyMs(page: Page, work: () => Promise<unknown>) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busySoFar = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  };

  const before = await busySoFar();
  await work();
  return (await busySoFar()) - before;
}
