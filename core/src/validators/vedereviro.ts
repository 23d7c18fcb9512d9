import { delayedValidators } from './delayedValidator';
import { restrictiveEmailValidator } from './email';
import { ErrorKeys } from './errorKeys';
import { required, ticked } from './presence';
import type { Fields } from './rule';
import { validatorOf } from './validate';

const consent = ticked(ErrorKeys.INVALID_CONSENT);

/** The rules of the buyer's form. */
export const schema: Fields = { email: required(restrictiveEmailValidator), consent };

export const vedereviro = {
  sellerSignUp: validatorOf({ consent }, { allowUnknown: false }),
  buyerSignUp: delayedValidators(schema),
};
