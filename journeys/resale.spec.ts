import type { Page } from '@playwright/test';
import { auditScreens } from './audit';
import {
  booking,
  button,
  expect,
  openApp,
  openScene,
  presetPhone,
  takeClockOfStandIn,
  test,
} from './fixtures';
import { acceptTermsAndGoOn, declineLuggage, payByCard } from './steps/checkout';
import { buyerTravels, confirmContacts, confirmOptions, fillInBuyer } from './steps/funnel';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const tick = (page: Page, name: RegExp) =>
  page.getByRole('checkbox', { name }).click({ position: { x: 12, y: 12 } });

const openSellersBooking = (page: Page) =>
  openScene(page, { booking: booking('SELLME'), open: ['AfterSales', { screen: 'Booking' }] });

const vouchersOf = (page: Page) =>
  page.evaluate(() => app.select(app.Store.AfterSale.selectors.vouchersDataSelector));

test('a seat goes from its seller to the first on the waiting list, for a voucher', async ({
  page: seller,
  browser,
  standIn,
}) => {
  test.slow();
  const buyer = await browser.newPage();
  await takeClockOfStandIn(buyer);
  await presetPhone(buyer, { consentGiven: [] });
  const buyersFindings = await auditScreens(buyer);

  await test.step('the buyer joins the waiting list of the full train', async () => {
    await openScene(buyer, {
      sale: { until: 'SearchResults', from: 'parisOuest', to: 'rennes', outboundInDays: 6 },
    });
    await button(buyer, "M'inscrire en liste d'attente").first().click();
    await buyer.getByRole('textbox', { name: /e-mail/ }).fill('Ada@example.org');
    await tick(buyer, /^J'accepte/);
    await button(buyer, 'Valider').click();
    await expect(heading(buyer, /^Vous êtes 1er/)).toBeVisible();
  });

  await test.step('the seller offers the seat', async () => {
    await openSellersBooking(seller);
    await button(seller, /^Revendre ma place/).click();
    await tick(seller, /aller/);
    await button(seller, 'Mettre en vente').click();
    await button(seller, 'Revenir à ma réservation').click();
    await expect(seller.getByText('Votre place est en vente')).toBeVisible();
  });

  await test.step('the buyer follows the mail, and pays', async () => {
    const [mail] = (await standIn('mails')) as [{ to: string; link: string }];
    expect(mail.to).toBe('ada@example.org');
    const { pathname, search } = new URL(mail.link);
    // Nothing is stored from the search, so the link has to wait for the stations.
    await buyer.evaluate(() => localStorage.clear());
    await openApp(buyer, pathname + search);

    await button(buyer, 'Je la prends').click();
    await confirmOptions(buyer);
    await fillInBuyer(buyer);
    await buyerTravels(buyer);
    await confirmContacts(buyer);
    await declineLuggage(buyer);
    await acceptTermsAndGoOn(buyer);
    await payByCard(buyer);
    await expect(heading(buyer, 'Votre réservation est confirmée !')).toBeVisible();
    expect(await buyersFindings()).toEqual([]);
    await buyer.close();
  });

  await openSellersBooking(seller);
  await expect(heading(seller, 'Votre billet a été revendu')).toBeVisible();
  await button(seller, /^Mes bons d'achat/).click();
  await expect.poll(() => vouchersOf(seller)).toMatchObject([{ status: 'Available' }]);
  const [voucher] = (await vouchersOf(seller)) ?? [];
  await expect(seller.getByText(voucher!.code)).toBeVisible();
});
