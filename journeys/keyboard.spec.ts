import type { Locator, Page } from '@playwright/test';
import { expect, openApp, openScene, test } from './fixtures';
import { freeSeats } from './steps/checkout';
import { ada } from './steps/funnel';
import { dayName } from './steps/search';

const MOST_STOPS = 120;
const DOCUMENT_POSITION_FOLLOWING = 4;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).first();

/** What is wrong with the place of the focus, if anything. Runs in the page. */
function focusFault() {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return 'the focus is lost';

  const name = focused.ariaLabel ?? focused.textContent;
  if (focused.closest('[aria-hidden=true]')) return `"${name}" is on a covered screen`;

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

test('a ticket with a seat is bought by keyboard alone', async ({ page }) => {
  test.slow();
  await openApp(page);
  await page.keyboard.press('Tab');

  await test.step('search', async () => {
    for (const [end, station] of [
      [/^Départ ,/, 'Paris Sud'],
      [/^Arrivée ,/, 'Marseille'],
    ] as const) {
      await press(button(page, end));
      await type(page.getByTestId('search-input'), station);
      await press(page.getByRole('dialog').getByRole('button', { name: station }).first());
      await expect(button(page, end)).toBeFocused();
    }
    await press(button(page, /^Date de l'aller/));
    await tabTo(page.getByRole('dialog').getByRole('button', { pressed: true }).first());
    for (const key of ['ArrowDown', 'ArrowRight', 'Space']) await page.keyboard.press(key);
    await expect(button(page, dayName(8))).toHaveAttribute('aria-pressed', 'true');
    await press(button(page, 'Valider'));
    await press(button(page, /^Rechercher$/));
  });

  await test.step('train, package and options', async () => {
    await press(page.getByTestId(/^JourneyItem-/).first());
    await press(button(page, /^Choisir , Basique/));
    await press(button(page, 'Valider mon panier'));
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
    await press(button(page, /^Valider$/));
  });

  await press(button(page, /^Voiture 5/));
  const seat = Number.parseInt((await freeSeats(page).first().getAttribute('aria-label')) ?? '');
  await press(freeSeats(page).first(), 'Space');
  await press(button(page, /^Valider/));

  await test.step('cart and payment', async () => {
    await press(button(page, 'Non merci'));
    await press(page.getByRole('checkbox', { name: /^J'ai lu/ }), 'Space');
    await press(button(page, 'Payer par carte'));
    await type(field(page, 'Numéro de carte'), '4999990000001112');
    await type(field(page, "Date d'expiration"), '1239');
    await type(field(page, 'Cryptogramme'), '737');
    await press(button(page, /^Payer$/));
  });

  await press(button(page, 'Accéder à vos billets'));
  await expect(page.getByRole('img', { name: /Code du billet/ })).toBeVisible();
  await expect(page.getByText(`Voiture 5 - En bas - Place ${seat}`, { exact: true })).toBeVisible();
});

test('a busy button keeps the focus', async ({ page, standIn }) => {
  await openScene(page, { sale: { until: 'CartSummary', family: 'PLUS' } });
  await field(page, /^Bon d'achat/).fill('AVOIR10');
  await standIn('faults', { match: { path: '*' }, play: 'silence', times: 0 });
  const confirm = button(page, 'Utiliser');

  await confirm.press('Enter');

  await expect(confirm).toHaveAttribute('aria-busy', 'true');
  await expect(confirm).toBeDisabled();
  await expect(confirm).toBeFocused();
});
