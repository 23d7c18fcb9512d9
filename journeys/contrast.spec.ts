import type { Scene } from '../app/src/steering/scene';
import { findingsOn } from './audit';
import { booking, customer, expect, openScene, presetPhone, test } from './fixtures';

const sale = (until: NonNullable<Scene['sale']>['until']): Scene => ({
  sale: { until, family: 'PLUS' },
});

/** Each with a text that shows once the screen has loaded. */
const SCREENS: [name: string, Scene, RegExp][] = [
  ['the home tab', {}, /^Rechercher$/],
  ['the list of trains', sale('SearchResults'), /^\d\d[:h]\d\d/],
  ['the choice of a package', sale('PackageSelection'), /^Choisir/],
  ['the list of options', sale('OptionsSelection'), /^Bagage supplémentaire/],
  ['the contact form', sale('ContactForm'), /^Qui réserve/],
  ['the seat map', sale('SeatMap'), /sièges réservés$/],
  ['the cart', sale('CartSummary'), /^Payer par carte/],
  ['the card form', sale('Payment'), /^Numéro de carte/],
  ['the confirmation', sale('BookingConfirmation'), /^Total payé/],
  ['the log-in', { open: ['RootTabs', { screen: 'MyAccount' }] }, /connecter/i],
  ['the account', { customer: customer(), open: ['RootTabs', { screen: 'MyAccount' }] }, /Alice/],
  [
    'the list of bookings',
    { customer: customer(), open: ['RootTabs', { screen: 'MyBookings' }] },
    /Paris/,
  ],
  [
    'a booking',
    { booking: booking('RETURN'), open: ['AfterSales', { screen: 'Booking' }] },
    /^Détails/,
  ],
];

for (const [name, scene, text] of SCREENS)
  test(`${name} can be read in the high-contrast theme`, async ({ page }) => {
    await presetPhone(page, { highContrast: true });
    await openScene(page, scene);
    await expect(
      page.getByText(text).and(page.locator(':not([inert] *)')).filter({ visible: true }).first(),
    ).toBeVisible();

    expect(await findingsOn(page)).toEqual([]);
  });

test('the audit finds a button without a name, and pale text', async ({ page }) => {
  await presetPhone(page, { highContrast: true });
  await openScene(page, {});
  const faulty = await page.evaluateHandle(() => {
    const box = document.body.appendChild(document.createElement('div'));
    box.style.cssText = 'position: fixed; top: 0; background: white; color: silver';
    box.innerHTML = '<button></button> Pale';
    return box;
  });

  expect(await findingsOn(page)).toEqual([
    expect.stringContaining('button-name'),
    expect.stringContaining('color-contrast'),
  ]);
  await faulty.evaluate(box => box.remove());
});
