import { fieldsOf, isText } from './conversions';
import { ErrorKeys } from './errorKeys';
import { isInRefusedRange } from './refusedCardRanges';
import { type Fields, matches, NO_KEY, type Scope, type TextRule, type Validator } from './rule';
import { validateWithSchema } from './validate';

const LAST_EXPIRY_YEAR = 2040;

const filledIn: TextRule = { type: 'text', required: NO_KEY, empty: ErrorKeys.EMPTY };

export const cryptogram: TextRule = {
  ...filledIn,
  typeKey: ErrorKeys.INVALID_FORMAT,
  checks: [[matches(/^\d{3}$/), ErrorKeys.INVALID_FORMAT]],
};

const cardNumber: TextRule = {
  ...filledIn,
  checks: [
    [hasLuhnChecksum, ErrorKeys.INVALID_CREDIT_CARD_FORMAT],
    [digits => digits.length >= 16, ErrorKeys.INVALID_CREDIT_CARD_FORMAT],
    [digits => digits.length <= 19, ErrorKeys.INVALID_CREDIT_CARD_FORMAT],
    [digits => !isInRefusedRange(digits), ErrorKeys.INVALID_CREDIT_CARD_TYPE],
  ],
};

export const schema: Fields = {
  cardNumber,
  expirationDate: { ...filledIn, checks: [[isValidExpiry, ErrorKeys.INVALID_EXPIRATION_DATE]] },
  cryptogram,
  cardBrand: filledIn,
};

export const creditCard: Validator = values => validateWithSchema(schema, withBareNumber(values));

export function withBareNumber(values: unknown) {
  const card = fieldsOf(values);
  const typed = card.cardNumber ?? '';
  return { ...card, cardNumber: isText(typed) ? typed.replace(/\D/g, '') : typed };
}

function hasLuhnChecksum(digits: string) {
  const sum = Array.from(digits, Number)
    .reverse()
    .map((digit, position) => (position % 2 ? digit * 2 : digit))
    .reduce((total, term) => total + (term > 9 ? term - 9 : term), 0);
  return sum % 10 === 0;
}

/** A card is valid until the end of its month, by the device's calendar. */
function isValidExpiry(text: string, { now }: Scope) {
  const [, month, shortYear] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(text) ?? [];
  if (!month) return false;

  const year = 2000 + Number(shortYear);
  const startOfNextMonth = new Date(year, Number(month));
  return year <= LAST_EXPIRY_YEAR && now < startOfNextMonth;
}
