import { library } from '#core/utils/phone';
import { isText } from './conversions';
import { ErrorKeys } from './errorKeys';
import type { TextRule } from './rule';

/** No country is assumed: the number has to carry its code. */
export const phoneValidator = (value: unknown) =>
  isText(value) && library().isValidPhoneNumber(value);

export const phoneNumberSchema: TextRule = {
  type: 'text',
  required: ErrorKeys.REQUIRED,
  empty: ErrorKeys.EMPTY,
  checks: [[phoneValidator, ErrorKeys.INVALID_PHONE_NUMBER_FORMAT]],
};
