import { button, customer, expect, home, openApp, openScene, tab, test } from './fixtures';
import { settleChange, startExchange, takeCheapestTrain } from './steps/change';
import { confirmedNumber, skipSeats } from './steps/checkout';
import { confirmContacts } from './steps/funnel';
import { buyTicket } from './steps/purchase';
import { pickStation } from './steps/search';

for (const optionalFields of ['null', 'absent']) {
  test.describe(`with a back end whose optional fields are ${optionalFields}`, () => {
    test.beforeEach(({ standIn }) => standIn('settings', { optionalFields }));

    test('a ticket is bought and exchanged', async ({ page }) => {
      test.slow();
      await openApp(page);
      await buyTicket(page, 12);
      const bookingNumber = await confirmedNumber(page);
      await button(page, 'Accéder à vos billets').click();
      await expect(page.getByRole('img', { name: /Code du billet/ })).toBeVisible();

      await openApp(page);
      await expect(home(page)).toBeVisible();
      await tab(page, 'Mes billets').click();
      await button(page, bookingNumber).click();
      await startExchange(page, 'outbound');
      await takeCheapestTrain(page);
      await confirmContacts(page);
      await skipSeats(page);
      await settleChange(page);
    });

    test('a customer finds her account, and the traffic', async ({ page }) => {
      test.slow();
      await openScene(page, { customer: customer() });
      await expect(home(page)).toBeVisible();
      await tab(page, 'Mes billets').click();
      await expect(button(page, /SELLME/)).toBeVisible();
      await tab(page, 'Mon compte').click();
      for (const menu of [
        /^Mes informations/,
        /^Mes bons d'achat/,
        /^Mes cartes bancaires/,
        /^Mes favoris/,
      ]) {
        await button(page, menu).click();
        await button(page, /^retour/).click();
      }

      await tab(page, 'Info trafic').click();
      await button(page, /^Par itinéraire/).click();
      await pickStation(page, /^Gare de départ/, 'Paris Est');
      await pickStation(page, /^Gare d'arrivée/, 'Dijon');
      await button(page, 'Rechercher').click();
      await expect(page.getByText('N°7903')).toBeVisible();
    });
  });
}
