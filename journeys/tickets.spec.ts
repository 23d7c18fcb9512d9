import { expect, openScene, test } from './fixtures';
import { scan } from './scan';

test("shows each traveller's own code, and leads back to the booking", async ({ page }) => {
  await openScene(page, {
    sale: { until: 'BookingConfirmation', passengers: [{ type: 'A' }, { type: 'A' }] },
    open: ['Sales', { screen: 'Tickets', params: { isAfterSale: false }, pop: true }],
  });
  const codes = page.getByRole('img', { name: /Code du billet/ });
  const brightness = () => page.evaluate(() => window.phone.settings.brightness);

  const first = await scan(codes.first());
  await page.getByRole('button', { name: /Basile Morel/ }).click();
  await expect(codes.last()).toBeInViewport({ ratio: 1 });
  const second = await scan(codes.last());

  const issued = await page.evaluate(() => {
    const { Sale, SavedBookings } = app.Store;
    const { bookingNumber = '' } = app.select(Sale.selectors.bookingSelector) ?? {};
    const trip = app.select(SavedBookings.selectors.savedTripSelector(bookingNumber));
    return trip?.tickets?.outbound?.segments[0]?.passengers?.map(({ ticket }) => ticket.billetText);
  });
  expect([first, second]).toEqual(issued);
  expect(await brightness()).toBe(1);

  await page.getByRole('button', { name: 'Revenir à ma réservation' }).click();
  await expect(page.getByRole('heading', { name: /^Booking$|réservation/i }).first()).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expect.poll(brightness).toBe(0.5);
});
