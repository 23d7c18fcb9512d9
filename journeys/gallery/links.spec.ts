import { presetPhone } from '../fixtures';
import { destination, expect, openedOutside, specimen, test } from './gallery';

test('a link opens its page in the app, and leaves its own handler uncalled', async ({ page }) => {
  await page.goto('/?page=links');
  await page.getByRole('link', { name: 'A page', exact: true }).press('Enter');

  expect(await destination(page, 'WebViewModal')).toEqual({
    title: 'Help',
    uri: 'https://zenta.example/help',
    openOtherLinksInBrowser: true,
    withGoBackIcon: false,
  });
  await page.keyboard.press('Escape');
  await expect(page.getByText('pressed')).toBeHidden();
});

test('asking a page to hide its header leaves the rest of the address alone', async ({ page }) => {
  await page.goto('/?page=links');
  await page.getByRole('link', { name: 'without its header' }).click();

  expect(await destination(page, 'WebViewModal')).toMatchObject({
    uri: '/help?q=a%20b&IN_MOBILE_APP=1#bikes',
  });
});

test('a document opens outside the app', async ({ page }) => {
  await page.goto('/?page=links');
  await page.getByRole('link', { name: 'A document' }).tap();

  expect(await openedOutside(page)).toEqual(['/sales/site/terms.pdf']);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('each link of a paragraph can be activated by keyboard, once', async ({ page }) => {
  await page.goto('/?page=links');

  await page.getByRole('button', { name: "changer d'avis" }).press('Space');
  await expect(specimen(page, 'Link').getByRole('log')).toHaveText('pressed');
  await page.getByRole('link', { name: 'conditions générales' }).press('Enter');
  expect(await destination(page, 'WebViewModal')).toMatchObject({
    uri: 'https://zenta.example/terms',
  });
});

for (const what of ['a link', 'an error'])
  test(`${what} that appears far below is brought into view, and read out`, async ({ page }) => {
    await presetPhone(page, { screenReader: true });
    await page.goto('/?page=links');
    await page.getByRole('button', { name: `Show ${what}` }).click();

    await expect(page.getByText('Far below')).toBeInViewport();
    await expect(page.locator(':focus')).toHaveText('Far below');
  });

test('a notification leads into the app, outside, or nowhere', async ({ page }) => {
  await page.goto('/?page=notices');
  const notifications = specimen(page, 'Notification').getByRole('link');
  await expect(notifications).toHaveCount(3);

  await notifications.getByText('To no screen').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await notifications.getByText('Outside').click();
  expect(await openedOutside(page)).toEqual(['https://elsewhere.example/booking']);

  await notifications.getByText('Into the app').click();
  expect(await destination(page, 'AfterSales')).toEqual({ action: 'tickets' });
});

test('the bell says its count, and opens the inbox', async ({ page }) => {
  await page.goto('/?page=headers');
  await page.getByRole('button', { name: '3 notifications' }).click();

  expect(await destination(page, 'Sales')).toMatchObject({ screen: 'Notifications' });
  await expect(page.getByText('bell pressed')).toBeAttached();
});
