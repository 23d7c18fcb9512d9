import type { Page } from '@playwright/test';
import { exactButton, expect, openApp, test } from './fixtures';
import { fillSearchForm, isoDay } from './steps/search';

const searchButton = (page: Page) => page.getByRole('button', { name: 'Rechercher', exact: true });

const trains = (page: Page) => page.getByTestId(/^JourneyItem-/);

const nextSearch = async (page: Page) =>
  (await page.waitForRequest(/Sale\/journeysearch/i)).postDataJSON();

const parisToLyonLink = (target: string) =>
  `/fr-FR/orientation/deep-link/?target=${target}&origin=87990102&destination=87990201` +
  `&outboundDate=${isoDay(10)}&passengers[0][type]=A&passengers[1][type]=C`;

test('the pickers lead to a search, which the next start still shows', async ({ page }) => {
  await openApp(page);
  await fillSearchForm(page, {
    from: 'Paris Sud',
    to: 'Lyon Centre',
    inDays: 10,
    backInDays: 14,
    more: { children: 2, pets: 1 },
  });

  const [search] = await Promise.all([nextSearch(page), searchButton(page).click()]);

  expect(search).toMatchObject({
    outbound_date: isoDay(10),
    inbound_date: isoDay(14),
    passengers: [{ type: 'A' }, { type: 'C' }, { type: 'C' }],
    nb_animal: 1,
  });
  await expect(trains(page).first()).toBeVisible();

  await page.waitForTimeout(500);
  await openApp(page);
  await expect(page.getByRole('button', { name: /^Arrivée , Lyon Centre/ })).toBeVisible();
  await expect(
    page.getByRole('button', { name: /1 adulte , 2 enfants , 1 animal/i }),
  ).toBeVisible();
});

test('a search link searches at once', async ({ page }) => {
  await openApp(page);
  await page.getByRole('button', { name: /^Départ ,/ }).click();
  await expect(page.getByRole('button', { name: 'Paris Sud' })).toBeVisible();

  const [search] = await Promise.all([
    nextSearch(page),
    page.evaluate(
      link => window.phone.fire('link', `https://next.zenta.example${link}`),
      parisToLyonLink('routes'),
    ),
  ]);

  expect(search).toMatchObject({
    outbound_date: isoDay(10),
    passengers: [{ type: 'A' }, { type: 'C' }],
  });
  await expect(trains(page).first()).toBeVisible();
});

test('a link that opens the app for the first time searches, and fills the form', async ({
  page,
}) => {
  await page.goto(parisToLyonLink('routes'));
  await expect(trains(page).first()).toBeVisible({ timeout: 20_000 });

  await page.goBack();
  await expect(page.getByRole('button', { name: /^Arrivée , Lyon Centre/ })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a military card and a wheelchair user reach the search', async ({ page }) => {
  await openApp(page);
  await fillSearchForm(page, { from: 'Paris Sud', to: 'Marseille', inDays: 10 });
  await exactButton(page, /Modifier les voyageurs/).click();

  await page.getByRole('switch', { name: 'Carte militaire' }).click();
  await page.getByText('Ajouter une carte').click();
  await page.getByRole('textbox').fill('2060000001');
  await exactButton(page, 'Ajouter la carte').click();

  await page.getByRole('switch', { name: 'Voyageur à mobilité réduite' }).click();
  await page.getByRole('combobox').click();
  await exactButton(page, /^Oui/).click();
  await page.getByRole('combobox', { name: /^Qui/ }).click();
  await exactButton(page, 'Un adulte').click();
  await exactButton(page, 'Ajouter').click();
  await expect(page.getByText('Assistance en gare')).toBeVisible();
  await exactButton(page, 'Ajouter').click();
  await exactButton(page, 'Valider').click();

  const [search] = await Promise.all([nextSearch(page), searchButton(page).click()]);
  expect(search.passengers).toMatchObject([
    { type: 'A', disability_type: 'WH', discount_cards: [{ serial_number: '2060000001' }] },
  ]);
});
