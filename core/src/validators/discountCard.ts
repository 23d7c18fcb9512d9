import { ErrorKeys } from './errorKeys';
import { type Check, matches, type TextRule } from './rule';
import { validatorOf } from './validate';

const cardNumberRule = (...furtherChecks: Check<string>[]): TextRule => ({
  type: 'text',
  empty: ErrorKeys.EMPTY,
  checks: [[matches(/^(206|216)\d{7}$/), ErrorKeys.INVALID_CARD], ...furtherChecks],
});

/** The number of a military or a large-family card. */
export const cardNumberSchema = cardNumberRule();

type HeldCard = { serialNumber?: string } | null | undefined;

export const discountCard = (existingCards: readonly HeldCard[] = []) =>
  validatorOf(
    {
      cardType: { type: 'text' },
      cardNumber: cardNumberRule([
        number => !existingCards.some(card => card?.serialNumber === number),
        ErrorKeys.INVALID_CARD,
      ]),
    },
    { allowUnknown: false },
  );
