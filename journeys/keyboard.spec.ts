import type { Locator, Page } from '@playwright/test';
import { expect, firstButton, home, openApp, openScene, tab, test } from './fixtures';
import { confirmedNumber, freeSeats } from './steps/checkout';
import { ada, basile } from './steps/funnel';
import { dayName } from './steps/search';

/** A longer way would tire a typist. */
const MOST_STOPS = 18;
const DOCUMENT_POSITION_FOLLOWING = 4;

const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).first();

/** What is wrong with the place of the focus, if anything. Runs in the page. */
function focusFault() {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return 'the focus is lost';

  const name = (focused.ariaLabel ?? focused.textContent)?.slice(0, 80);
  if (focused.closest('[aria-hidden=true]')) return `"${name}" is on a covered screen`;
  if (!focused.role && focused.querySelector('button')) return `"${name}" holds other stops`;

  const { x, y, width, height } = focused.getBoundingClientRect();
  // What lets the pointer through is never found at a point, but what it lies over is.
  const area = getComputedStyle(focused).pointerEvents === 'none' ? focused.parentElement : focused;
  const isSeen = [0.1, 0.5, 0.9].some(share =>
    area?.contains(document.elementFromPoint(x + width / 2, y + height * share)),
  );
  if (!isSeen) return `"${name}" is out of sight`;

  // A text field shows its caret.
  const hasRing = getComputedStyle(focused).outlineStyle !== 'none';
  return hasRing || focused instanceof HTMLInputElement ? undefined : `"${name}" has no ring`;
}

/** Presses the tab key until `target` has the focus, which must be in sight at each stop. */
async function tabTo(target: Locator) {
  const page = target.page();
  await expect(target).toBeEnabled();
  await expect(page.locator(':focus'), 'the focus is on the page').toHaveCount(1);

  for (let stop = 0; stop < MOST_STOPS; stop++) {
    const place = await target.evaluate(element =>
      element.compareDocumentPosition(document.activeElement!),
    );
    if (place === 0) return;
    await page.keyboard.press(place & DOCUMENT_POSITION_FOLLOWING ? 'Shift+Tab' : 'Tab');
    await expect.poll(() => page.evaluate(focusFault)).toBeUndefined();
  }
  throw new Error(`The tab key does not reach ${target}`);
}

async function press(target: Locator, key: 'Enter' | 'Space' = 'Enter') {
  await tabTo(target);
  await target.page().keyboard.press(key);
}

async function type(target: Locator, text: string) {
  await tabTo(target);
  await target.page().keyboard.type(text);
}

async function payByKeyboard(page: Page) {
  await press(page.getByRole('checkbox', { name: /^J'ai lu/ }), 'Space');
  await press(firstButton(page, 'Payer par carte'));
  await type(field(page, 'Numéro de carte'), '4999990000001112');
  await type(field(page, "Date d'expiration"), '1239');
  await type(field(page, 'Cryptogramme'), '737');
  await press(firstButton(page, /^Payer$/));
}

test('a return ticket for two is bought, found and exchanged by keyboard alone', async ({
  page,
}) => {
  test.setTimeout(240_000);
  await openApp(page);
  await page.keyboard.press('Tab');

  await test.step('search', async () => {
    for (const [end, station] of [
      [/^Départ ,/, 'Paris Sud'],
      [/^Arrivée ,/, 'Marseille'],
    ] as const) {
      await press(firstButton(page, end));
      await type(page.getByTestId('search-input'), station);
      await press(page.getByRole('dialog').getByRole('button', { name: station }).first());
      await expect(firstButton(page, end)).toBeFocused();
    }
    for (const [date, inDays] of [
      [/^Date de l'aller/, 8],
      [/^Date du retour/, 16],
    ] as const) {
      await press(firstButton(page, date));
      await tabTo(page.getByRole('dialog').getByRole('button', { pressed: true }).first());
      for (const key of ['ArrowDown', 'ArrowRight', 'Space']) await page.keyboard.press(key);
      await expect(firstButton(page, dayName(inDays))).toHaveAttribute('aria-pressed', 'true');
      await press(firstButton(page, /^Valider$/));
      await expect(firstButton(page, date)).toBeFocused();
    }
    await press(firstButton(page, /Modifier les voyageurs/));
    await tabTo(page.getByRole('spinbutton', { name: /Adulte/ }));
    await page.keyboard.press('ArrowUp');
    await press(firstButton(page, 'Valider'));
    await press(firstButton(page, /^Rechercher$/));
  });

  for (const direction of ['aller', 'retour'])
    await test.step(`train, package and options, ${direction}`, async () => {
      await expect(page.getByRole('heading', { name: `Trajet ${direction}` })).toBeFocused();
      await press(firstButton(page, /^élément 1 sur/));
      await press(firstButton(page, /^Choisir , Basique/));
      await press(firstButton(page, 'Valider mon panier'));
    });

  await test.step('contact', async () => {
    await tabTo(page.getByRole('radio').first());
    await page.keyboard.press('ArrowRight');
    await type(field(page, /^Prénom/), ada.firstName);
    for (const text of [ada.lastName, ada.birthdate, ada.postCode, ada.email, '0639980892']) {
      await page.keyboard.press('Enter');
      await page.keyboard.type(text);
    }
    await press(page.getByRole('checkbox', { name: /^Je suis ce passager/ }), 'Space');
    await press(firstButton(page, /^Adulte n°2/));
    await tabTo(page.getByRole('radio').nth(2));
    await page.keyboard.press('ArrowRight');
    await type(page.getByRole('textbox', { name: /^Prénom/ }).last(), basile.firstName);
    for (const text of [basile.lastName, basile.birthdate]) {
      await page.keyboard.press('Enter');
      await page.keyboard.type(text);
    }
    await press(firstButton(page, /^Valider$/));
  });

  await test.step('seats', async () => {
    const floor = page.getByRole('switch');
    await press(floor, 'Space');
    await expect(floor).toHaveAccessibleName(/haute/);
    await press(firstButton(page, /^Voiture 5/));
    await press(freeSeats(page).first(), 'Space');
    for (const key of ['ArrowRight', 'Space']) await page.keyboard.press(key);
    await expect(page.getByRole('heading', { name: '2 sur 2' })).toBeVisible();
    await press(firstButton(page, /^Valider/));
    await press(firstButton(page, 'Continuer sans choisir'));
    await press(firstButton(page, 'Non merci'));
  });

  await payByKeyboard(page);
  await expect(page.getByRole('heading', { name: /^Total payé/ })).toBeVisible();
  const number = await confirmedNumber(page);
  await press(firstButton(page, 'Réserver un autre voyage'));
  await expect(home(page)).toBeFocused();

  await press(tab(page, 'Mes billets'));
  await press(firstButton(page, number));
  await press(firstButton(page, /^Changer de date/));
  await press(page.getByRole('checkbox').first(), 'Space');
  await press(firstButton(page, 'Continuer'));
  await press(firstButton(page, /^élément 3 sur/));
  await press(firstButton(page, /^Choisir , Basique/));
  await press(firstButton(page, 'Valider mon panier'));
  await press(firstButton(page, /^Valider$/));
  await press(firstButton(page, 'Continuer sans choisir'));
  await payByKeyboard(page);

  await press(firstButton(page, 'Accéder à vos billets'));
  await expect(page.getByRole('img', { name: /Code du billet/ }).first()).toBeVisible();
  await expect(page.getByRole('img', { name: /^départ à 10h18/ })).toBeVisible();
});

test('a busy button keeps the focus', async ({ page, standIn }) => {
  await openScene(page, { sale: { until: 'CartSummary', family: 'PLUS' } });
  await field(page, /^Bon d'achat/).fill('AVOIR10');
  await standIn('faults', { match: { path: '*' }, play: 'silence', times: 0 });
  const confirm = firstButton(page, 'Utiliser');

  await confirm.press('Enter');

  await expect(confirm).toHaveAttribute('aria-busy', 'true');
  await expect(confirm).toBeDisabled();
  await expect(confirm).toBeFocused();
});
