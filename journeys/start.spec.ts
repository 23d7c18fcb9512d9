import { expect, test } from '@playwright/test';

test('the app opens, with its back end on the same address', async ({ page, request }) => {
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('ZENTA Next');
  expect(await (await request.get('/data/api/Data/GetStations')).json()).toEqual([]);
});
