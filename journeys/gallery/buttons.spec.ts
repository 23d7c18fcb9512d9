import { expect, specimen, test } from './gallery';

test.beforeEach(({ page }) => page.goto('/?page=buttons'));

test('a button works by touch, mouse and keyboard, and the tab key skips a disabled one', async ({
  page,
}) => {
  const buttons = specimen(page, 'Button');
  const button = (name: string) => buttons.getByRole('button', { name, exact: true });
  const log = buttons.getByRole('log');

  await button('Outlined').tap();
  await expect(log).toHaveText('outlined pressed');
  await button('Filled').click();
  await expect(log).toHaveText('filled pressed');

  await page.keyboard.press('Tab');
  await expect(button('Secondary')).not.toHaveCSS('outline-style', 'none');
  await page.keyboard.press('Enter');
  await expect(log).toHaveText('secondary pressed');

  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(log).toHaveText('outlined pressed');
});

test('a loading button keeps its name, and shows its label only as a block', async ({ page }) => {
  const loading = specimen(page, 'Button, loading');
  const plain = loading.getByRole('button', { name: 'Loading', exact: true });

  await expect(plain).toBeDisabled();
  await expect(plain).toHaveText('');
  await expect(loading.getByText('Paiement en cours')).toBeVisible();
});

test('a submit button is busy for as long as its form', async ({ page }) => {
  const submit = page.getByRole('button', { name: 'Submit' });

  await submit.click();
  await expect(submit).toBeDisabled();
  await expect(specimen(page, 'Button, in a form').getByRole('log')).toHaveText('submitted');
  await expect(submit).toBeEnabled();
});

test('a round button still works when greyed out, and rotates both ways', async ({ page }) => {
  const circles = specimen(page, 'CircleButton');
  await circles.getByRole('button', { name: 'greyed out' }).press('Enter');
  await expect(circles.getByRole('log')).toHaveText('greyed out pressed');
  await expect(circles.getByRole('button', { name: 'disabled' })).toBeDisabled();

  const turning = circles.getByRole('button', { name: 'turning' });
  await turning.click();
  await expect(turning.locator('> *')).toHaveCSS('transform', 'matrix(-1, 0, 0, -1, 0, 0)');
  await turning.click();
  await expect(turning.locator('> *')).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
});

test('a card that looks disabled can still be pressed, a disabled tile cannot', async ({
  page,
}) => {
  await page.goto('/?page=primitives');

  await page.getByRole('button', { name: 'Looks disabled' }).click();
  await expect(page.getByRole('log')).toHaveText('card pressed');
  await expect(page.getByRole('button', { name: 'Disabled tile' })).toBeDisabled();
});
