import { getTodayFormatted } from '#core/utils/time/date';
import { birthdateSchema } from '#core/validators/birthdate';
import { postCodeSchema } from '#core/validators/codes';
import { standardEmailValidator } from '#core/validators/email';
import { ErrorKeys } from '#core/validators/errorKeys';
import { personSchema } from '#core/validators/names';
import { phoneNumberSchema } from '#core/validators/phoneNumber';
import { required } from '#core/validators/presence';
import type { Fields, Validator } from '#core/validators/rule';
import { validateWithSchema } from '#core/validators/validate';
import { birthDateBounds } from './ages';

export const schema: Fields = {
  ...personSchema,
  birthdate: birthdateSchema({ max: 'minCustomerBirthDate', maxKey: ErrorKeys.AGE_MIN_CUSTOMER }),
  postCode: postCodeSchema,
  phoneNumber: phoneNumberSchema,
  email: required(standardEmailValidator),
};

/** Without a journey, the age is that of today. */
export const customer: Validator = values =>
  validateWithSchema(schema, values, { context: birthDateBounds(getTodayFormatted()) });
