import { expect, specimen, test } from './gallery';

test.beforeEach(({ page }) => page.goto('/?page=folds'));

test('a closed accordion keeps its content mounted, but not focusable', async ({ page }) => {
  const header = page.getByRole('button', { name: /^Bagages/ });
  const link = page.getByText('En savoir plus');
  const focused = page.locator(':focus');

  await expect(header).toHaveAccessibleName(/Accordéon replié.*Toucher pour ouvrir/);
  await expect(link).toBeAttached();
  await expect(link).not.toBeInViewport();
  await header.press('Tab');
  await expect(focused).toHaveText('Unfold it');

  await header.press('Space');
  await expect(header).toHaveAttribute('aria-expanded', 'true');
  await expect(link).toBeInViewport({ ratio: 0.99 });
  await header.press('Tab');
  await expect(focused).toHaveText('En savoir plus');
});

test('an accordion follows its handle, and reports the change', async ({ page }) => {
  const log = specimen(page, 'AccordionDropdown').getByRole('log');

  await page.getByRole('button', { name: 'Close it' }).click();
  await expect(log).toHaveText('closed');
  await page.getByRole('button', { name: 'Unfold it' }).click();
  await expect(log).toHaveText('open');
  await expect(page.getByRole('link', { name: 'En savoir plus' })).toBeInViewport();
});

test('an expandable box holds its content only while it is open', async ({ page }) => {
  const box = specimen(page, 'ExpandableBox');
  const content = box.getByText('Un bagage cabine');
  await expect(box.getByRole('log')).toHaveText('closed');

  await box.getByRole('button', { name: 'Voir le détail' }).tap();
  await expect(content).toBeInViewport({ ratio: 0.99 });
  await expect(box.getByRole('log')).toHaveText('open');

  await box.getByRole('button', { name: 'Masquer le détail' }).press('Enter');
  await expect(content).not.toBeAttached();

  // The handler's label looks like a link, but is not a separate tab stop.
  await page.keyboard.press('Tab');
  await expect(box.locator(':focus')).toHaveCount(0);
});

test('an expandable box at the foot of a page scrolls up as it opens', async ({ page }) => {
  const box = specimen(page, 'ExpandableBox, scrolling to itself');
  await box.getByRole('button').click();

  await expect.poll(async () => (await box.boundingBox())?.y).toBeLessThan(260);
});
