import { button, expect, openApp, tab, test } from './fixtures';
import { pickStation } from './steps/search';

test('a traveller looks up trains by station and by itinerary, and books one', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Info trafic').click();

  await test.step("today's trains of a station, then tomorrow's", async () => {
    await button(page, /^Par gare/).click();
    await pickStation(page, /^Gare(?! d)/, 'Paris Est');
    await button(page, 'Rechercher').click();
    await expect(page.getByText('N°7903')).toBeVisible();
    await expect(page.getByText(/12 min.*départ/).first()).toBeVisible();

    await page.getByText('Voir les trains de demain').click();
    await button(page, /Paris Est.*Demain/).click();
  });

  await test.step('another kind of search keeps the chosen day', async () => {
    await page.getByRole('radio', { name: /Demain/ }).click();
    await button(page, /^Par itinéraire/).click();
    await pickStation(page, /^Gare de départ/, 'Paris Ouest');
    await pickStation(page, /^Gare d'arrivée/, 'Rennes');
    await pickStation(page, /^Gare de départ/, 'Paris Est');
    await expect(page.getByText('Rennes')).toBeHidden();
    await pickStation(page, /^Gare d'arrivée/, 'Dijon');
    await button(page, 'Rechercher').click();
    await expect(button(page, /Paris Est.*Dijon.*Demain/)).toBeVisible();
    await expect(page.getByText('Voir les trains de demain')).toBeHidden();
  });

  await button(page, 'Réserver mon billet').first().click();
  await expect(page.getByTestId(/^JourneyItem-7903/)).toBeVisible();
});
