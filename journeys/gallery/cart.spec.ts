import type { Page } from '@playwright/test';
import { expect, test } from './gallery';

const CLOSED = 70;
const OPEN = 844 - 140;

const handle = (page: Page) => page.getByRole('button', { name: /(Voir|Masquer) le billet/ });
const height = async (page: Page) => (await page.getByTestId('sheet').boundingBox())?.height;
const restsAt = (page: Page, px: number) => expect.poll(() => height(page)).toBe(px);

type Pointer = Record<'down' | 'move', (y: number) => Promise<unknown>> & {
  up(): Promise<unknown>;
};

const POINTERS: Record<string, (page: Page) => Promise<Pointer>> = {
  mouse: async ({ mouse }) => ({
    down: y => mouse.move(200, y).then(() => mouse.down()),
    move: y => mouse.move(200, y),
    up: () => mouse.up(),
  }),

  async finger(page) {
    const session = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map(y => ({ x: 200, y })) });
    return {
      down: y => touch('touchStart', y),
      move: y => touch('touchMove', y),
      up: () => touch('touchEnd'),
    };
  },
};

/** Drags slowly, so that only the distance decides. It does not release. */
async function pull(page: Page, pointer: Pointer, from: number, by: number) {
  await pointer.down(from);
  for (let moved = 20; moved <= Math.abs(by); moved += 20) {
    await page.waitForTimeout(60);
    await pointer.move(from + moved * Math.sign(by));
  }
}

test.beforeEach(async ({ page }) => {
  await page.goto('/?page=cart');
  await page.getByRole('button', { name: 'RETURN' }).click();
  await expect(handle(page)).toContainText('Total aller-retour');
});

for (const [name, pointerOf] of Object.entries(POINTERS))
  test(`the sheet follows the ${name}`, async ({ page }) => {
    const pointer = await pointerOf(page);

    await pull(page, pointer, 810, -80);
    expect(await height(page)).toBeGreaterThan(CLOSED + 30);
    await pointer.up();
    await restsAt(page, CLOSED);

    await pull(page, pointer, 810, -160);
    await pointer.up();
    await restsAt(page, OPEN);

    await test.step('its content, pulled down from the top, closes it', async () => {
      await pull(page, pointer, 400, 160);
      await pointer.up();
      await restsAt(page, CLOSED);
    });
  });

test('content that is scrolled away from its top scrolls back, and leaves the sheet open', async ({
  page,
}) => {
  await handle(page).click();
  await restsAt(page, OPEN);
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 500);
  await expect(page.getByText('Trajet retour', { exact: true })).toBeInViewport();

  const finger = await POINTERS.finger!(page);
  await pull(page, finger, 400, 160);
  expect(await height(page)).toBe(OPEN);
  await finger.up();
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true');
});

test('the sheet opens and closes by keyboard, and traps the focus', async ({ page }) => {
  await handle(page).press('Enter');
  await expect(page.getByRole('dialog')).toContainText('Camille Garnier');

  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(handle(page)).toBeFocused();

  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await restsAt(page, CLOSED);
  await expect(handle(page)).toBeFocused();
});

test("the page scrolls again whenever the sheet has gone, also under the phone's keyboard", async ({
  page,
}) => {
  const body = page.getByTestId('page');
  await handle(page).click();
  await expect(body).toHaveCSS('overflow-y', 'hidden');

  await page.evaluate(() => window.phone.fire('keyboard', 'shown'));
  await expect(handle(page)).toBeHidden();
  await expect(body).toHaveCSS('overflow-y', 'auto');

  await page.evaluate(() => window.phone.fire('keyboard', 'hidden'));
  await restsAt(page, OPEN);
  await page.mouse.click(200, 100);
  await restsAt(page, CLOSED);
  await expect(body).toHaveCSS('overflow-y', 'auto');
});
