import { Validators } from '@zenta/core';
import { NEW_CARD, type PaymentCardChoice } from '../cardChoices';
import type { NewCard } from '../tokenisation';

export type CardValues = Omit<NewCard, 'shouldSaveCreditCard'> & { cardKey: string };

export type CardSubmission =
  | { savedCreditCard: PaymentCardChoice & { cryptogram: string } }
  | { newCreditCard: NewCard };

/** Which card pays: a saved one, a new one, or a new one that is to be saved. */
export type CardUse = 'saved' | 'new' | 'newToSave';

export const cardValuesOf = (choice: PaymentCardChoice): CardValues => ({
  cardKey: choice.key,
  name: '',
  cardNumber: choice.formattedObfuscatedCardNumber ?? '',
  expirationDate: choice.formattedExpiryDate ?? '',
  cryptogram: '',
  cardBrand: choice.cardBrand ?? '',
});

export function cardUseOf(choice: PaymentCardChoice, isLoggedIn: boolean, shouldSave: boolean) {
  if (!isLoggedIn) return 'new';
  if (choice.key !== NEW_CARD) return 'saved';
  return shouldSave ? 'newToSave' : 'new';
}

export const CARD_VALIDATORS = {
  saved: Validators.user.savedCreditCard,
  new: Validators.creditCard,
  newToSave: Validators.user.userFavouriteCreditCard,
} satisfies Record<CardUse, unknown>;

export function submissionOf(
  use: CardUse,
  choice: PaymentCardChoice,
  { name, cardNumber, expirationDate, cryptogram, cardBrand }: CardValues,
): CardSubmission {
  const card = { name, cardNumber, expirationDate, cryptogram, cardBrand };
  return use === 'saved'
    ? { savedCreditCard: { ...choice, cryptogram } }
    : { newCreditCard: { ...card, shouldSaveCreditCard: use === 'newToSave' } };
}
