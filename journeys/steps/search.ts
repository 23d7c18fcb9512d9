import type { Page } from '@playwright/test';
import { button, expect } from '../fixtures';
import { noon } from '../moment';

type Search = {
  from: string;
  to: string;
  /** Days from today, within the two months that the calendar shows first. */
  inDays?: number;
  backInDays?: number;
  /** How often to press each plus button. The form starts with one adult. */
  more?: Partial<Record<'adults' | 'children' | 'nbBabies' | 'pets', number>>;
};

/** "2026-05-04", as a link names a day. */
export const isoDay = (inDays: number) => noon(inDays).toISOString().slice(0, 10);

/** "lundi 4 mai 2026", as the calendar names a day. */
export const dayName = (inDays: number) =>
  noon(inDays).toLocaleDateString('fr-FR', { dateStyle: 'full', timeZone: 'UTC' });

export async function pickStation(page: Page, field: RegExp, name: string) {
  await button(page, field).click();
  await page.getByTestId('search-input').fill(name);
  await page.getByRole('dialog').getByRole('button', { name }).first().click();
  await expect(button(page, field)).toHaveAccessibleName(new RegExp(name));
}

export async function pickDay(page: Page, field: RegExp, inDays: number) {
  await button(page, field).click();
  await button(page, dayName(inDays)).click();
  await button(page, 'Valider').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

/** Fills the search form through its pickers, in French. */
export async function fillSearchForm(page: Page, { from, to, inDays, backInDays, more }: Search) {
  await pickStation(page, /^Départ ,/, from);
  await pickStation(page, /^Arrivée ,/, to);
  if (inDays) await pickDay(page, /^Date de l'aller/, inDays);
  if (backInDays) await pickDay(page, /^Date du retour/, backInDays);
  if (!more) return;

  await button(page, /Modifier les voyageurs/).click();
  for (const [kind, count] of Object.entries(more))
    await page.getByTestId(`${kind}PlusButton`).click({ clickCount: count });
  await button(page, 'Valider').click();
}

export async function searchTrains(page: Page, search: Search) {
  await fillSearchForm(page, search);
  await button(page, /^Rechercher$/).click();
}
