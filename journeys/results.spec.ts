import type { Page } from '@playwright/test';
import { button, expect, openScene, presetPhone, test } from './fixtures';

const results = { until: 'SearchResults' } as const;

const trains = (page: Page) => button(page, /^item \d+ of \d+/);
const days = (page: Page) => page.getByTestId(/^Day-/);

test.use({ locale: 'en-GB' });

test('moves from day to day and through the month, then chooses a train', async ({
  page,
  standIn,
}) => {
  await openScene(page, { sale: results });
  await expect(page.getByText('Fares for 1 Adult')).toBeVisible();
  await expect(trains(page)).toHaveCount(8);

  // The response to the first press comes last.
  await standIn('faults', { match: { path: '*/journeysearch' }, play: 'delay', ms: 1500 });
  await days(page).nth(3).click();
  const wanted = await days(page).nth(4).getAttribute('data-testid');
  await days(page).nth(4).click();
  await expect(trains(page)).toHaveCount(8);
  await page.waitForTimeout(1500);
  await expect(days(page).nth(2)).toHaveAttribute('data-testid', wanted!);

  await button(page, 'Over the month').click();
  await button(page, /^Next month/i).click();
  await button(page, /\b15\b.* \d{4} , €/).click();
  await expect(page.getByRole('slider', { name: /\b15\b.* \d{4} ,/ })).toBeVisible();

  await trains(page).and(page.locator(':enabled')).first().click();
  await expect(trains(page)).toHaveCount(0);
});

test('cuts off no price of a family on a narrow phone with large type', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 844 });
  await presetPhone(page, { textSize: '200 %' });
  await openScene(page, { sale: { ...results, passengers: Array(5).fill({ type: 'A' }) } });
  await expect(days(page).getByText(/^€\d{3}$/)).toHaveCount(5);

  const cutOff = await days(page)
    .getByText('€')
    .evaluateAll(prices => prices.filter(price => price.scrollWidth > price.clientWidth).length);
  expect(cutOff).toBe(0);
});

test('widens the search to all stations of the city, and changes it in place', async ({ page }) => {
  await openScene(page, { sale: results });
  await button(page, /Widen your search.*Paris/).click();
  await expect(button(page, /Widen your search/)).toHaveCount(0);
  await expect(trains(page).first()).toBeVisible();

  await button(page, 'Change search').click();
  await button(page, /^(Refresh|Update)/i)
    .last()
    .click();
  await expect(button(page, 'Change search')).toBeVisible();
  await expect(trains(page).first()).toBeVisible();
});

test('unfolds a journey with connections, and explains the promoted offer', async ({ page }) => {
  await openScene(page, { sale: { ...results, from: 'lyon', to: 'madrid' } });
  await button(page, /^Show details/)
    .first()
    .click();
  await expect(button(page, /^Journey details.*Barcelon/i)).toBeVisible();

  await openScene(page, { sale: { ...results, to: 'barcelona' } });
  await button(page, 'See the offer').click();
  await expect(page.getByRole('dialog')).toContainText('left luggage');
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('offers alternatives for trains that cannot be booked', async ({ page }) => {
  await openScene(page, { sale: { ...results, from: 'parisEst', to: 'dijon' } });
  await expect(page.getByText('Seats have come free')).toBeVisible();
  await expect(button(page, /departure at 09h04/)).toBeDisabled();
  await expect(button(page, 'Join the waiting list').first()).toBeEnabled();

  await button(page, 'Notify me').first().click();
  await page.getByRole('textbox').fill('ada@example.org');
  await button(page, 'Confirm').click();
  await expect(
    page.getByText('We will let you know as soon as booking opens', { exact: true }),
  ).toBeVisible();
});

test('lets the traveller continue when the search fails', async ({ page, standIn }) => {
  await openScene(page, { sale: results });
  await standIn('faults', { match: { path: '*/journeysearch' }, play: 'cutBefore', times: 0 });
  await days(page).nth(3).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(trains(page)).toHaveCount(0);

  await page.request.delete('/standin/faults');
  await page.getByTestId('nextDepartureBtn').click();
  await expect(trains(page)).toHaveCount(8);
});

test('explains how a classic train differs from a high-speed one', async ({ page }) => {
  await openScene(page, { sale: { ...results, from: 'parisEst', to: 'dijon' } });
  await button(page, /departure at 20h34/).click();
  await button(page, /a gentler fare/)
    .first()
    .click();

  const comparison = page.getByRole('dialog', { name: /^Two ways to travel/ });
  await comparison.getByRole('button', { name: 'OK' }).click();
  await expect(comparison).toHaveCount(0);
});
