import { expect, test } from '../fixtures';
import { openedOutside } from './gallery';

test('a page runs the script, and its own redirect is refused before anything is sent', async ({
  page,
}) => {
  const hosts = new Set<string>();
  page.on('request', request => hosts.add(new URL(request.url()).hostname));
  await page.goto('/?page=web');
  await expect(page.getByRole('log')).toContainText(/message \S/);

  await page.getByRole('button', { name: 'Log-out' }).click();

  await expect(page.getByRole('log')).toContainText(/refused https:\S+\/logout/);
  await expect(page.frameLocator('iframe').getByRole('link')).toBeVisible();
  expect([...hosts]).toEqual(['localhost']);
});

test('a page that cannot be loaded shows an error, and can be retried', async ({ page }) => {
  await page.route('**/sales/site/**', route => route.abort(), { times: 1 });
  await page.goto('/?page=web');
  await expect(page.getByRole('log')).toContainText('error');

  await page.getByRole('button', { name: 'Again' }).click();

  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
});

test('a page of another address opens in a window of its own', async ({ page }) => {
  await page.goto('/?page=web');
  await page.getByRole('button', { name: 'Elsewhere' }).click();

  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await openedOutside(page)).toEqual(['https://zenta.example/help']);
});
