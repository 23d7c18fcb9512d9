import type { Page } from '@playwright/test';
import { button, customer, expect, openApp, openScene, tab, test } from './fixtures';
import { pickStation } from './steps/search';

const field = (page: Page, label: string) =>
  page.getByRole('textbox', { name: new RegExp(`^${label}`) });
const greeting = (page: Page, name: string) =>
  page.getByRole('heading', { name: new RegExp(`^Bon(jour|soir) ${name},`) });

async function giveEmail(page: Page, name: string) {
  await tab(page, 'Mon compte').click();
  await button(page, 'Me connecter').click();
  await field(page, 'Adresse e-mail').fill(customer(name).email);
  await button(page, 'Continuer').click();
}

async function givePassword(page: Page, password = customer().password) {
  await field(page, 'Mot de passe').fill(password);
  await page.keyboard.press('Enter');
}

async function logOut(page: Page) {
  await button(page, 'Me déconnecter').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Me déconnecter' }).click();
  await expect(button(page, 'Me connecter')).toBeVisible();
}

test('one customer logs in and out, and the next sees none of her data', async ({ page }) => {
  await openApp(page);
  await giveEmail(page, 'alice');
  await expect(field(page, 'Mot de passe')).toHaveAttribute('autocomplete', 'current-password');
  await expect(field(page, 'Adresse e-mail')).toHaveAttribute('autocomplete', 'username');
  await givePassword(page, 'Wrong-2026');
  await expect(page.getByRole('alert')).toContainText('mot de passe est incorrecte');
  await givePassword(page);

  await expect(greeting(page, 'Alice')).toBeVisible();
  await button(page, 'Mes réservations').click();
  await expect(button(page, /SELLME/)).toBeVisible();
  await tab(page, 'Mon compte').click();
  for (const [menu, content] of [
    [/^Mes bons d'achat/, 'ALICE001'],
    [/^Mes cartes bancaires/, 'Carte perso'],
  ] as const) {
    await button(page, menu).click();
    await expect(page.getByText(content)).toBeVisible();
    await button(page, /^retour/).click();
  }
  await logOut(page);

  await giveEmail(page, 'bruno');
  await givePassword(page);
  await expect(greeting(page, 'Bruno')).toBeVisible();
  await button(page, 'Mes réservations').click();
  await expect(field(page, 'Numéro de réservation')).toBeVisible();

  // Hidden pages count too, and so does all that went to the outside services.
  expect(await page.content()).not.toMatch(/alice|SELLME|1112|Carte perso/i);
  expect(await page.evaluate(() => JSON.stringify(window.phone.calls))).not.toMatch(
    /Voyage-2026|Wrong-2026/,
  );
  await expect(page).toHaveURL('/');
});

test('a first login by the single sign-on asks for its terms', async ({ page }) => {
  const signOnPage = page.frameLocator('iframe');
  await openApp(page);
  await giveEmail(page, 'dario');
  await signOnPage.getByRole('button', { name: 'Se connecter', exact: true }).click();

  await button(page, 'Accepter et continuer').click();
  await expect(page.getByText(/^Veuillez accepter les conditions/)).toBeVisible();
  await page.getByRole('checkbox', { name: /partenaires/ }).click();
  await page.getByRole('checkbox', { name: /^J'ai lu et j'accepte/ }).press('Space');
  await button(page, 'Accepter et continuer').click();

  await expect(greeting(page, 'Dario')).toBeVisible();
  await button(page, /^Mes informations/).click();
  await expect(page.getByRole('checkbox', { name: /partenaires/ })).toBeChecked();
  await button(page, /^retour/).click();

  // Without its logout page, the single sign-on would log the next person in automatically.
  await logOut(page);
  await giveEmail(page, 'dario');
  await expect(signOnPage.getByRole('button', { name: 'Abandonner' })).toBeVisible();
});

test('a new account logs in, and is remembered after a restart', async ({ page }) => {
  const webPage = page.frameLocator('iframe');
  await openApp(page);
  await tab(page, 'Mon compte').click();
  await button(page, 'Me connecter').click();
  await button(page, 'Créer mon compte').click();
  await webPage.getByRole('button', { name: 'Créer mon compte' }).click();
  await expect(webPage.getByText('Fermez cette page')).toBeVisible();
  await page.getByTestId('close-button').click();

  // The form that the web page sent must not use up a press of the back button.
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.evaluate(() => history.back());
  await expect(button(page, 'Me connecter')).toBeVisible();

  await giveEmail(page, 'ines');
  await webPage.getByRole('checkbox', { name: 'Rester connecté' }).check();
  await webPage.getByRole('button', { name: 'Se connecter', exact: true }).click();
  await expect(greeting(page, 'Inès')).toBeVisible();

  await openApp(page);
  await tab(page, 'Mon compte').click();
  await expect(greeting(page, 'Inès')).toBeVisible();
});

test('a login in the middle of a purchase returns to the contact form', async ({ page }) => {
  await openScene(page, { sale: { until: 'ContactForm' } });
  const heldBooking = () =>
    page.evaluate(() => app.select(app.Store.Sale.selectors.bookingSelector)?.bookingNumber);
  const bookingNumber = await heldBooking();

  await field(page, 'Prénom').first().fill('Camille');
  await button(page, 'Me connecter').click();
  await field(page, 'Adresse e-mail').fill(customer('emma').email);
  await button(page, 'Continuer').click();
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: 'Se connecter', exact: true })
    .click();

  await expect
    .poll(() => page.evaluate(() => app.select(app.Store.User.selectors.isLoggedInSelector)))
    .toBe(true);
  await expect(field(page, 'Prénom').first()).toHaveValue('Camille');
  await expect(button(page, 'Me connecter')).toBeHidden();
  expect(await heldBooking()).toBe(bookingNumber);
});

test('a forgotten password is replaced through the link in the mail', async ({ page, standIn }) => {
  await openApp(page);
  await giveEmail(page, 'alice');
  await button(page, 'Mot de passe oublié ?').click();
  await button(page, 'Recevoir un mot de passe provisoire').click();
  await page.getByRole('dialog', { name: 'Consultez vos e-mails' }).getByRole('button').click();

  await expect.poll(() => standIn('mails')).toHaveLength(1);
  const [mail] = (await standIn('mails')) as [{ link: string }];
  const { pathname, search } = new URL(mail.link);
  await openApp(page, pathname + search);
  await expect(page).toHaveURL('/');

  await field(page, 'Mot de passe provisoire').fill('Tempo-2025');
  await field(page, 'Nouveau mot de passe').fill('Nouveau-2027');
  await field(page, 'Confirmation').fill('Nouveau-2027');
  await button(page, 'Enregistrer mon mot de passe').click();
  await expect(page.getByText('Mot de passe provisoire incorrect').first()).toBeVisible();
  await field(page, 'Mot de passe provisoire').fill('Tempo-2026');
  await button(page, 'Enregistrer mon mot de passe').click();
  await page
    .getByRole('dialog', { name: /a été modifié/ })
    .getByRole('button')
    .click();

  await logOut(page);
  await giveEmail(page, 'alice');
  await givePassword(page, 'Nouveau-2027');
  await expect(greeting(page, 'Alice')).toBeVisible();
});

test('an imported booking joins the list that it belongs to', async ({ page }) => {
  await openScene(page, { customer: customer('bruno') });
  await tab(page, 'Mes billets').click();
  const add = async (bookingNumber: string) => {
    await field(page, 'Adresse e-mail').click();
    await field(page, 'Adresse e-mail').fill('guest@example.test');
    await field(page, 'Numéro de réservation').fill(bookingNumber);
    await button(page, 'Retrouver ma réservation').click();
  };

  await add('oneway');
  await expect(button(page, /ONEWAY/)).toBeVisible();
  await expect(field(page, 'Numéro de réservation')).toBeHidden();

  await add('passed');
  await expect(tab(page, 'Passés')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /PASSED/)).toBeInViewport();
});

test('a favourite trip is added, and then fills the search form', async ({ page }) => {
  await openScene(page, { customer: customer('bruno') });
  await tab(page, 'Mon compte').click();
  await button(page, /^Mes favoris/).click();
  await tab(page, 'Voyageurs').click();
  await expect(field(page, 'Date de naissance')).toBeVisible();
  await tab(page, 'Trajets').click();
  await pickStation(page, /^Départ ,/, 'Lyon Centre');
  await pickStation(page, /^Arrivée ,/, 'Paris Sud');
  await field(page, 'Nom du trajet').fill('Chez Mamie');
  await button(page, /^Ajouter aux favoris$/).click();
  await expect(page.getByText('2/3 trajets enregistrés')).toBeVisible();

  await button(page, 'Rechercher Chez Mamie').click();
  await expect(button(page, /^Départ ,/)).toHaveAccessibleName(/Lyon Centre/);
  await expect(button(page, /^Arrivée ,/)).toHaveAccessibleName(/Paris Sud/);
  await button(page, /^Rechercher$/).click();
  await expect(page.getByRole('heading', { name: /aller/i }).first()).toBeVisible();
});
