// The steps between the trains and the seats, in French, for any journey that goes that way.
import { expect, type Locator, type Page } from '@playwright/test';

export type Person = {
  civility: 'Madame' | 'Monsieur' | 'Fille' | 'Garçon';
  firstName: string;
  lastName: string;
  birthdate: string;
};

export type Buyer = Person & { postCode: string; email: string; phone: string };

export const ada: Buyer = {
  civility: 'Madame',
  firstName: 'Ada',
  lastName: 'Morel',
  birthdate: '12/03/1990',
  postCode: '69001',
  email: 'ada@example.org',
  phone: '+33639980892',
};
export const basile: Person = {
  civility: 'Monsieur',
  firstName: 'Basile',
  lastName: 'Morel',
  birthdate: '12/03/1988',
};
export const clara: Person = {
  civility: 'Fille',
  firstName: 'Clara',
  lastName: 'Morel',
  birthdate: '12/03/2020',
};

export const goBack = (page: Page) =>
  page.getByRole('button', { name: /^retour à la page/ }).click();

export const choosePackage = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^Choisir , ${name}`) }).click();

export const option = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

export const addOption = (page: Page, name: string) =>
  option(page, name).getByRole('button', { name: 'Ajouter' }).click();

export const confirmOptions = (page: Page) =>
  page.getByRole('button', { name: 'Valider mon panier' }).click();

const cartSheet = (page: Page) => page.getByRole('button', { name: /Voir le billet/ });

/** The total on the closed cart sheet, in euros. */
export async function shownTotal(page: Page) {
  const text = await cartSheet(page).innerText();
  return Number(/([\d,]+)\s*€/.exec(text)?.[1]?.replace(',', '.'));
}

/** A folding block of the contact form: its header, and the fields below it. */
export const contactBlock = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) }).locator('..');

/** Types one text after the other, moving on with the return key. */
async function fillIn(block: Locator, person: Person, ...more: string[]) {
  const { keyboard } = block.page();
  await block.getByRole('radio', { name: person.civility }).click();
  await block.getByRole('textbox', { name: /^Prénom/ }).click();
  for (const text of [person.firstName, person.lastName, person.birthdate, ...more]) {
    await keyboard.press('ControlOrMeta+a');
    await keyboard.insertText(text);
    await keyboard.press('Enter');
  }
}

export async function fillInBuyer(page: Page, buyer = ada) {
  const block = contactBlock(page, 'Qui réserve');
  // It unfolds when the page opens, and would slip away under an earlier press.
  await expect(block.getByRole('radio').first()).toBeInViewport({ ratio: 1 });
  await fillIn(block, buyer, buyer.postCode, buyer.email, buyer.phone);
}

export async function buyerTravels(page: Page) {
  await page.getByRole('checkbox', { name: /^Je suis ce passager/ }).click();
  // It comes back as the keyboard closes, and would slip between the next button and its press.
  await expect(cartSheet(page)).toBeInViewport({ ratio: 1 });
}

/** `row` is the title of an empty row, such as "Adulte n°2". */
export async function fillInPassenger(page: Page, row: string, person: Person) {
  const header = page.getByRole('button', { name: new RegExp(`^${row}`) });
  if ((await header.getAttribute('aria-expanded')) !== 'true') await header.click();
  await fillIn(contactBlock(page, row), person);
}

export const confirmContacts = (page: Page) =>
  page.getByRole('button', { name: 'Valider', exact: true }).click();
