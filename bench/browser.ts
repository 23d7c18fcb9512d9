import { chromium, type Page } from '@playwright/test';
import { execFileSync, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { findBrowser } from '../journeys/browser';

/** Builds an Expo project for release, into a folder that goes when the run ends. */
export function build(project: string, { platform = 'web', env = {} } = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'zenta-bench-'));
  process.once('exit', () => rmSync(folder, { recursive: true }));
  const options = ['export', project, '--platform', platform, '--output-dir', folder];
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), ...options], {
    env: { ...process.env, ...env },
    stdio: 'pipe',
  });
  return folder;
}

const freePort = () =>
  new Promise<number>(resolve => {
    const probe = createServer().listen(0, 'localhost', () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });

/** Serves a build with the stand-in behind it, until the run ends. Gives its address. */
export async function serve(folder: string) {
  const port = await freePort();
  const server = spawn(process.execPath, ['--import', 'tsx', 'stand-in/src/server.ts', folder], {
    env: { ...process.env, PORT: `${port}` },
    stdio: 'ignore',
  });
  server.unref();
  process.once('exit', () => server.kill());

  const address = `http://localhost:${port}`;
  while (!(await fetch(address).catch(() => false))) {
    if (server.exitCode !== null) throw new Error('The stand-in did not start.');
    await wait(100);
  }
  return address;
}

/** A new browser with a phone's screen, and a processor slowed to a phone's pace. */
export async function onSlowPhone<Result>(visit: (page: Page) => Promise<Result>) {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    return await visit(page);
  } finally {
    await browser.close();
  }
}
