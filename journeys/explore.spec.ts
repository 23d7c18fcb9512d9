import type { Locator, Page } from '@playwright/test';
import { button, expect, openApp, test } from './fixtures';
import { isoDay } from './steps/search';

const trains = (page: Page) => page.getByTestId(/^JourneyItem-/);

/** A link searches at once when the stations are already loaded. */
async function searchFromParis(page: Page, query: string) {
  await openApp(page);
  await button(page, /^Départ ,/).click();
  await expect(button(page, 'Paris Sud')).toBeVisible();
  await page.evaluate(
    link => window.phone.fire('link', `https://next.zenta.example/fr-FR/orientation/${link}`),
    `deep-link/?origin=87990102&outboundDate=${isoDay(10)}&${query}`,
  );
}

const boxOf = async (element: Locator) => (await element.boundingBox())!;

async function pinchOpen(page: Page) {
  const session = await page.context().newCDPSession(page);
  const fingers = (gap: number) =>
    [-gap, gap].map((offset, id) => ({ id, x: 200, y: 450 + offset }));

  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(40) });
  for (let gap = 50; gap <= 100; gap += 10)
    await session.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: fingers(gap),
    });
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('the table of prices leads to the trains of other days', async ({ page }) => {
  await searchFromParis(page, `target=pivot-table&destination=87990201&inboundDate=${isoDay(16)}`);
  const search = page.getByRole('dialog').getByRole('button', { name: 'Rechercher' });
  await expect(search).toBeEnabled();

  await button(page, 'Revenir un jour plus tard').click();
  await expect(search).toBeDisabled();
  await button(page, /^Aller le /)
    .last()
    .click();
  const [request] = await Promise.all([
    page.waitForRequest(/Sale\/journeysearch/i),
    search.click(),
  ]);

  expect(request.postDataJSON()).toMatchObject({
    outbound_date: isoDay(12),
    inbound_date: isoDay(19),
  });
  await expect(trains(page).first()).toBeVisible();
});

test('the map pans, zooms, filters and leads to the trains', async ({ page }) => {
  await searchFromParis(page, 'target=map&destination=anywhere');
  const destinations = page.getByTestId('map').getByRole('button');
  const lyon = button(page, /^Lyon ,/);
  const lille = button(page, /^Lille ,/);
  await expect.poll(async () => (await boxOf(lyon)).height).toBeGreaterThan(15);
  const opened = await boxOf(lyon);

  await test.step('a drag that starts on a price pans, and searches nothing', async () => {
    await lyon.hover();
    await page.mouse.down();
    await page.mouse.move(opened.x + opened.width / 2 - 80, opened.y + opened.height / 2, {
      steps: 8,
    });
    await page.mouse.up();
    expect((await boxOf(lyon)).x).toBeCloseTo(opened.x - 80, -1);
  });

  await test.step('the wheel zooms out to the limit, two fingers zoom in', async () => {
    await page.mouse.wheel(0, 2000);
    await expect.poll(async () => (await boxOf(page.getByTestId('map'))).height).toBe(419);
    await pinchOpen(page);
    await expect.poll(async () => (await boxOf(lyon)).width).toBeGreaterThan(opened.width * 1.3);
  });

  await test.step('the keyboard brings each destination into view', async () => {
    await page.mouse.move(0, 0);
    await lille.focus();
    for (const destination of await destinations.all()) {
      await expect(destination).toBeFocused();
      await expect(destination).toBeInViewport({ ratio: 0.95 });
      await page.keyboard.press('Tab');
    }
  });

  await test.step('the filters narrow the map', async () => {
    await button(page, 'Filtres').click();
    await page.getByRole('slider').click({ position: { x: 2, y: 20 } });
    await expect(page.getByText(/^Oups/)).toBeVisible();
    await page.getByRole('slider').press('End');
    await page.getByRole('checkbox', { name: 'Grande vitesse' }).click();
    await page.keyboard.press('Escape');
    await expect(lille).toBeHidden();
  });

  await button(page, /^Dijon ,/).press('Enter');
  await expect(trains(page).first()).toBeVisible();
});
