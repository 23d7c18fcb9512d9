import { expect, openedOutside, specimen, test } from './gallery';

test.beforeEach(({ page }) => page.goto('/?page=html'));

test('external HTML keeps its headings, lists, links and pictures', async ({ page }) => {
  const article = specimen(page, 'HTML');

  await expect(article.getByRole('heading', { name: 'Vos bagages' })).toBeVisible();
  await expect(article.getByRole('listitem')).toHaveCount(4);
  await expect(article.getByText('Bon voyage')).toHaveCSS('position', 'relative');
  await article.getByRole('img').scrollIntoViewIfNeeded();
  await expect.poll(async () => (await article.getByRole('img').boundingBox())?.width).toBe(326);

  await article.getByRole('link', { name: 'les dimensions' }).press('Enter');
  expect(await openedOutside(page)).toEqual(['https://zenta.example/luggage']);
});

test('hostile HTML cannot run, load or link to anything', async ({ page }) => {
  const hostile = specimen(page, 'HTML, hostile');
  await hostile.getByText('this is no link').click();

  await expect(hostile).toHaveText('HTML, hostileOnly this text is left, and this is no link.');
  await expect(hostile.locator('script, style, iframe, img, [role=link]')).toHaveCount(0);
  await expect(page).not.toHaveTitle('broken into');
  expect(await openedOutside(page)).toEqual([]);
});
