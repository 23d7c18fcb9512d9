import { expect, test } from './gallery';

test('a proofreader finds a text by its wording, and reads it in both languages', async ({
  page,
}) => {
  await page.goto('/?page=texts');
  await page.getByRole('textbox').fill('où partez-vous le plus');

  await expect(page.getByRole('listitem')).toHaveText([
    /favoriteOriginField\.placeholder.*souvent.*Where do you usually leave from/,
  ]);
});
