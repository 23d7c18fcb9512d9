import { booking, home, openScene, presetPhone } from '../fixtures';
import { expect, openedOutside, test } from '../gallery/gallery';
import { BACK } from './back';

test('a web page gets the consent, sets the title, and closes by the back key', async ({
  page,
}) => {
  await openScene(page, {});
  await page.evaluate(() => window.phone.set({ consentGiven: ['C0002'] }));
  await page.route('**/sales/site/news', route =>
    route.fulfill({ contentType: 'text/html', body: '<title>conditions</title><p>Hello</p>' }),
  );

  await page.evaluate(() =>
    app.modals.navigate('WebViewModal', { uri: '/sales/site/news', withGoBackIcon: true }),
  );
  const heading = page.getByRole('dialog').getByRole('heading');
  await expect(heading).toHaveText('Conditions');

  const frame = page.frame({ url: /news/ })!;
  await frame.evaluate(() => (document.title = 'suite'));
  await expect(heading).toHaveText('Suite');
  expect(await frame.evaluate('window.consentGiven')).toEqual(['C0002']);

  await BACK["the phone's key"](page);
  await expect(home(page)).toBeVisible();
});

test('the legal notice opens its page in the app, and that page its links outside', async ({
  page,
}) => {
  await openScene(page, {});
  await page.evaluate(() => app.modals.navigate('LegalMentionsModal'));
  await page.getByRole('dialog').getByRole('link').last().click();

  await page.frameLocator('iframe').getByRole('link').first().click();

  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await openedOutside(page)).toHaveLength(1);
});

for (const [number, tabs] of [
  ['RETURN', 2],
  ['ONEWAY', 0],
] as const)
  test(`the tickets of ${number} are shown in ${tabs} tabs, and suppress the wallet`, async ({
    page,
  }) => {
    await presetPhone(page, { platform: 'ios' });
    await openScene(page, {
      booking: booking(number),
      open: ['AfterSales', { screen: 'Tickets', params: { isAfterSale: true } }],
    });

    await expect(page.getByText(`N°${number}`).first()).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(tabs);
    await BACK["the phone's key"](page);

    await expect
      .poll(() =>
        page.evaluate(() =>
          window.phone.calls.map(({ call }) => call).filter(call => call.includes('NFC')),
        ),
      )
      .toEqual(['suppressNFCAutomaticPassPresentation', 'enableNFCAutomaticPassPresentation']);
  });
