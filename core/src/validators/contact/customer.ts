import { getTodayFormatted } from '../../utils/time/date';
import { birthdateSchema } from '../birthdate';
import { postCodeSchema } from '../codes';
import { standardEmailValidator } from '../email';
import { ErrorKeys } from '../errorKeys';
import { personSchema } from '../names';
import { phoneNumberSchema } from '../phoneNumber';
import { required } from '../presence';
import type { Fields, Validator } from '../rule';
import { validateWithSchema } from '../validate';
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
