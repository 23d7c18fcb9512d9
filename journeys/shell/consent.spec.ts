import type { Page } from '@playwright/test';
import { expect, presetPhone, tab, test } from '../fixtures';

test.use({ hasAnsweredConsent: false });

const banner = (page: Page) => page.getByRole('dialog', { name: 'Vos données, votre choix' });
const press = (page: Page, name: string) => banner(page).getByRole('button', { name }).click();

const callsOf = (page: Page, service: string, call: string) =>
  page.evaluate(
    wanted =>
      window.phone.calls
        .filter(made => made.service === wanted.service && made.call === wanted.call)
        .map(({ args }) => args),
    { service, call },
  );

/** How each service was started. Asking for the notification permission comes last. */
async function startedServices(page: Page) {
  await expect
    .poll(() => callsOf(page, 'notificationPermission', 'checkNotificationStatus'))
    .not.toEqual([]);
  const properties = await callsOf(page, 'firebaseAnalytics', 'setUserProperty');

  return {
    collection: (await callsOf(page, 'firebaseAnalytics', 'setCollection')).flat(),
    summary: properties.find(([name]) => name === 'user_cmp')?.[1],
    privacyMode: (await callsOf(page, 'pianoAnalytics', 'setPrivacyMode')).flat(),
    attribution: (await callsOf(page, 'attribution', 'create')).flat(),
  };
}

const attribution = (isRestricted: boolean) => [
  expect.objectContaining({ coppaCompliant: isRestricted, playStoreKidsApp: isRestricted }),
];
const allowed = (summary: string, isRestricted: boolean) => ({
  collection: [true],
  summary,
  privacyMode: ['optin'],
  attribution: attribution(isRestricted),
});
const refused = { collection: [false], privacyMode: ['exempt'], attribution: attribution(true) };

test.beforeEach(({ page }) => presetPhone(page, { reducedMotion: true }));

const choices: [string, (page: Page) => Promise<void>, object][] = [
  ['accepts all', page => press(page, 'Tout accepter'), allowed('accept_all', false)],
  ['refuses all', page => press(page, 'Tout refuser'), refused],
  [
    'accepts some',
    async page => {
      await banner(page).getByText('Choisir en détail').click();
      await banner(page).getByText('Personnalisation').click();
      await banner(page).getByText('Publicité', { exact: true }).click();
      await press(page, 'Enregistrer mon choix');
    },
    allowed(',C0003,C0004,', true),
  ],
];

for (const [choice, choose, services] of choices)
  test(`a traveller who ${choice} is asked once, and the services start accordingly`, async ({
    page,
  }) => {
    await page.goto('/');
    await expect(banner(page)).toBeVisible();
    expect(await callsOf(page, 'attribution', 'create')).toEqual([]);
    expect(await callsOf(page, 'firebaseAnalytics', 'setCollection')).toEqual([]);

    await choose(page);
    expect(await startedServices(page)).toEqual(services);

    await page.reload();
    expect(await startedServices(page)).toEqual(services);
    await expect(banner(page)).toBeHidden();
  });

test('a consent service that fails counts as a refusal, and the app goes on', async ({ page }) => {
  await presetPhone(page, { consentStart: 'failing', consentGiven: ['C0002'] });
  await page.goto('/');

  expect(await startedServices(page)).toEqual(refused);
  expect(await callsOf(page, 'crashReports', 'captureException')).toHaveLength(1);
  await tab(page, 'Plus').click();
  await expect(tab(page, 'Plus')).toHaveAttribute('aria-selected', 'true');
});

test('a screen opened by a link is tracked after the choice, and without the link', async ({
  page,
}) => {
  await page.goto('/fr-FR/sale/vedereviro/match?matching_id=match-ok&token=t');
  await expect(banner(page)).toBeVisible();
  expect(await callsOf(page, 'pianoAnalytics', 'sendEvents')).toEqual([]);

  await press(page, 'Tout accepter');
  await startedServices(page);

  const screen = '/after-sales/ticket-available-after-check';
  expect((await callsOf(page, 'pianoAnalytics', 'sendEvents'))[0]).toMatchObject([
    [{ name: 'page.display' }],
    { page_url: screen, country: 'FR', device_screen_width: 390, user_status: 'not logged in' },
  ]);
  expect(await callsOf(page, 'crashReports', 'setTag')).toContainEqual([
    'view',
    'VedereviroProposal',
  ]);
  expect(await page.evaluate(() => JSON.stringify(window.phone.calls))).not.toContain('match-ok');
});
