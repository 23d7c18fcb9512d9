import { cryptogram, schema as cardSchema, withBareNumber } from '#core/validators/creditCard';
import { ErrorKeys } from '#core/validators/errorKeys';
import { type Fields, NO_KEY, type TextRule, type Validator } from '#core/validators/rule';
import { validateWithSchema, validatorOf } from '#core/validators/validate';

const name: TextRule = {
  type: 'text',
  required: NO_KEY,
  empty: ErrorKeys.EMPTY,
  checks: [[text => text.length <= 30, ErrorKeys.INVALID_FORMAT]],
};

/** To pay with a saved card. */
export const schema: Fields = { cryptogram };

export const savedCreditCard = validatorOf(schema);

export const favouriteHostedField = validatorOf({ name });

export const userFavouriteCreditCard: Validator = values =>
  validateWithSchema({ name, ...cardSchema }, withBareNumber(values));
