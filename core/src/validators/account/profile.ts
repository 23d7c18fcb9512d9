import dayjs from 'dayjs';
import { now } from '#core/utils/time/clock';
import { birthdateSchema } from '#core/validators/birthdate';
import { ErrorKeys } from '#core/validators/errorKeys';
import { nameStringSchema } from '#core/validators/names';
import { phoneValidator } from '#core/validators/phoneNumber';
import { orEmpty } from '#core/validators/presence';
import type { Fields } from '#core/validators/rule';
import { validatorOf } from '#core/validators/validate';

const MIN_ACCOUNT_AGE = 15;

/** Accounts allow fewer genders than bookings do. */
export const identity: Fields = {
  firstName: nameStringSchema('firstName'),
  lastName: nameStringSchema('lastName'),
  gender: {
    type: 'text',
    nullIsMissing: true,
    required: ErrorKeys.REQUIRED,
    only: [['F', 'M'], ErrorKeys.INVALID_FORMAT],
    typeKey: ErrorKeys.INVALID_FORMAT,
    empty: ErrorKeys.EMPTY,
  },
};

export const optins: Fields = {
  mailOptinPartn: { type: 'boolean', typeKey: ErrorKeys.INVALID_FORMAT },
  mailOptoutZenta: { type: 'boolean', typeKey: ErrorKeys.INVALID_FORMAT },
};

export const updateUserInformationSchemaKeys: Fields = {
  ...identity,
  dateOfBirth: orEmpty(
    birthdateSchema({
      max: dayjs(now()).subtract(MIN_ACCOUNT_AGE, 'year').toDate(),
      maxKey: ErrorKeys.AGE_MATCH_USER,
    }),
  ),
  postalCode: orEmpty({ type: 'text' }),
  phoneNumber: orEmpty({
    type: 'text',
    typeKey: ErrorKeys.INVALID_PHONE_NUMBER_FORMAT,
    checks: [[phoneValidator, ErrorKeys.INVALID_PHONE_NUMBER_FORMAT]],
  }),
  ...optins,
};

export const updateUserInformation = validatorOf(updateUserInformationSchemaKeys);
