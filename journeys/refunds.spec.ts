import type { Page } from '@playwright/test';
import { booking, button, customer, expect, home, openApp, openScene, tab, test } from './fixtures';
import { pickDay, pickStation } from './steps/search';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const ok = (page: Page) => button(page, /^OK/i).click();

const linkOf = (token: string) => `/fr-FR/after-sale/deep-link/refund/details?token=${token}`;
const receive = (page: Page, link: string) =>
  page.evaluate(url => window.phone.fire('link', url), link);
const receiveToken = (page: Page, token: string) =>
  receive(page, `https://next.zenta.example${linkOf(token)}`);

async function answerForm(page: Page, choice: 'Rembourser' | 'Échouer') {
  await button(page, 'Continuer').click();
  await page.frameLocator('iframe').getByRole('button', { name: choice }).click();
}

test('a disrupted journey becomes a voucher of the price shown, which is then paid back', async ({
  page,
  standIn,
}) => {
  await openScene(page, { open: ['RootTabs', { screen: 'MyBookings' }] });
  await page.getByRole('textbox', { name: /^Adresse e-mail/ }).fill(booking('REFUND').email);
  await page.getByRole('textbox', { name: /^Numéro de réservation/ }).fill('REFUND');
  await button(page, 'Retrouver ma réservation').click();
  await button(page, /REFUND/).click();
  await button(page, 'Demander une assistance').click();
  await expect(heading(page, 'Assistance en gare')).toBeVisible();
  await button(page, 'Fermer').click();
  await button(page, /^Annuler et me faire rembourser/).click();

  const trains = page.getByRole('checkbox');
  await expect(trains.last()).toBeDisabled();
  await expect(button(page, 'Continuer')).toBeDisabled();
  await trains.first().click();
  await trains.last().click();
  const announced = await page.getByText(/^Prix des trajets choisis/).textContent();
  const euros = Number(/[\d,]+/.exec(announced ?? '')?.[0].replace(',', '.'));
  await button(page, 'Continuer').click();

  const amount = euros.toFixed(2).replace('.00', '');
  await expect(page.getByText(`Crédit Initial : ${amount}€`)).toBeVisible();
  await button(page, /^Me faire rembourser/).click();
  await expect(heading(page, 'Remboursement en cours')).toBeVisible();
  await ok(page);
  await expect(page.getByText('Remboursé', { exact: true })).toBeVisible();

  // The mail's link to the same voucher pays nothing a second time.
  const [mail] = (await standIn('mails')) as [{ link: string }];
  await receive(page, mail.link);
  await expect(heading(page, 'Remboursement impossible')).toBeVisible();
  await ok(page);
  await tab(page, 'Mes billets').click();
  await expect(button(page, /REFUND.*annulé/i)).toBeVisible();
});

test("each of a customer's vouchers ends as the back end says", async ({ page }) => {
  await openScene(page, { customer: customer(), open: ['RootTabs', { screen: 'MyAccount' }] });
  await button(page, "Mes bons d'achat").click();
  const refunds = button(page, /^Me faire rembourser/);

  for (const [title, left] of [
    ['Remboursement en cours', 3],
    ['Un e-mail vous attend', 2],
    ['Remboursement impossible', 2],
  ] as const) {
    await refunds.first().click();
    await expect(heading(page, title)).toBeVisible();
    await ok(page);
    await expect(refunds).toHaveCount(left);
  }

  await refunds.last().click();
  await page.getByTestId('refresh-button').click();
  await expect(refunds.last()).toBeEnabled();
});

test('a link pays a voucher back once, and the next one pays fees after a failure', async ({
  page,
}) => {
  await openApp(page, linkOf('voucher'));
  await expect(page.getByText('20€')).toBeVisible();
  await expect(page.getByText('AVOIR20')).toBeVisible();
  await answerForm(page, 'Rembourser');
  await expect(page.getByText(/^Votre bon d'achat vous sera remboursé/)).toBeVisible();

  await page.evaluate(() => window.phone.fire('back'));
  await expect(page.getByText(/^Votre bon d'achat vous sera remboursé/)).toBeHidden();
  await expect(home(page)).toBeVisible();

  await receiveToken(page, 'voucher');
  await expect(heading(page, 'Remboursement impossible')).toBeVisible();

  for (const [choice, outcome] of [
    ['Échouer', /^Nous vous invitons à renouveler/],
    ['Rembourser', /^Vos frais vous seront remboursés/],
  ] as const) {
    await receiveToken(page, 'fees');
    await expect(page.getByText('12,50€')).toBeVisible();
    await answerForm(page, choice);
    await expect(page.getByText(outcome)).toBeVisible();
    await ok(page);
    await expect(home(page)).toBeVisible();
  }
});

for (const [token, title] of Object.entries({
  mail: 'Un e-mail vous attend',
  late: 'Remboursement impossible',
  broken: 'Ce lien ne fonctionne pas',
}))
  test(`the link "${token}" gives its message at the start and later`, async ({ page }) => {
    for (const follow of [() => openApp(page, linkOf(token)), () => receiveToken(page, token)]) {
      await follow();
      await expect(heading(page, title)).toBeVisible();
      await ok(page);
      await expect(home(page)).toBeVisible();
    }
  });

test('a link that cannot be read never shows the amount of the one before', async ({
  page,
  standIn,
}) => {
  await openApp(page, linkOf('voucher'));
  await expect(page.getByText('20€')).toBeVisible();

  await standIn('offline', { on: true });
  await receiveToken(page, 'fees');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByText('20€')).toHaveCount(0);
  await button(page, 'Fermer').click();
  await expect(home(page)).toBeVisible();

  // The page has no back button, so a link that was cut short needs a way out too.
  await standIn('offline', { on: false });
  await openApp(page, linkOf(''));
  await button(page, 'Fermer').click();
  await expect(home(page)).toBeVisible();
});

test('a forgotten booking number comes by mail', async ({ page, standIn }) => {
  const { email } = booking('ONEWAY');
  const emailField = page.getByRole('textbox', { name: /^Adresse e-mail/ });
  await openScene(page, { open: ['RootTabs', { screen: 'MyBookings' }] });
  await button(page, /oublié/).click();
  await button(page, /^Arrivée/).click();
  await expect(page.getByText('Champ obligatoire')).toBeVisible();
  await pickStation(page, /^Départ/, 'Paris Sud');
  await pickStation(page, /^Arrivée/, 'Marseille');
  await pickDay(page, /^Date de l'aller/, 10);

  await emailField.fill('nobody@example.test');
  await button(page, 'Valider').click();
  await expect(page.getByText(/^Aucune réservation ne correspond/)).toBeVisible();

  await emailField.fill(email);
  await button(page, 'Valider').click();
  await ok(page);
  await expect(button(page, 'Retrouver ma réservation')).toBeVisible();
  await expect(emailField).toHaveValue(email);
  expect(JSON.stringify(await standIn('mails'))).toContain('ONEWAY');
});
