import { expect, test } from './gallery';

for (const look of ['theme=normal&lang=fr&text=100', 'theme=contrast&lang=en&text=200'])
  test(`every page opens with ${look}, and is no wider than the phone`, async ({ page }) => {
    test.slow();
    await page.goto('/');
    const entries = page.getByRole('navigation').getByRole('button');
    await expect(entries.first()).toBeVisible();

    for (const name of await entries.allTextContents())
      await test.step(name, async () => {
        await page.goto(`/?page=${name}&${look}`);
        const body = page.getByTestId('page');
        await expect(body).toBeVisible();
        expect(await body.evaluate(({ scrollWidth }) => scrollWidth)).toBeLessThanOrEqual(390);
      });
  });

test('the switches change what is drawn, and last over a reload', async ({ page }) => {
  await page.goto('/?page=primitives');
  await expect(page.getByText('Voie 12')).toHaveCSS('color', 'rgb(0, 150, 202)');

  for (const name of ['theme', 'lang', 'text'])
    await page.getByRole('button', { name: `${name}:` }).click();
  const platform = page.getByText('Platform 12');
  await expect(platform).toHaveCSS('color', 'rgb(28, 114, 172)');

  await page.reload();
  await expect(platform).toHaveCSS('font-size', '15px');
});
