import type { Store } from '@zenta/core';

export type SavedCard = ReturnType<typeof Store.User.selectors.userFavouriteCardsSelector>[number];

export type PaymentCardChoice = Partial<SavedCard> & {
  key: string;
  value: string;
  accessibilityLabel: string;
  /** Locks the card's fields. The entry itself can be chosen. */
  disabled?: boolean;
};

export const NEW_CARD = 'new-card';

export const newCardChoice = (label: string): PaymentCardChoice => ({
  key: NEW_CARD,
  value: label,
  accessibilityLabel: label,
});

/** The last two groups of a formatted number: "•••• 1112". */
export const endOfCardNumber = (formatted: string) => formatted.slice(-9);

/** Cards are shown by name, and two cards can have the same name. */
export function savedCardChoices(cards: readonly SavedCard[]): PaymentCardChoice[] {
  return cards.map(card => {
    const { name } = card;
    const isAmbiguous =
      !name || name === NEW_CARD || cards.some(other => other !== card && other.name === name);
    const label = isAmbiguous
      ? `${name ?? ''} ${endOfCardNumber(card.formattedObfuscatedCardNumber)}`.trim()
      : name;
    return { ...card, key: label, value: label, accessibilityLabel: label, disabled: true };
  });
}
