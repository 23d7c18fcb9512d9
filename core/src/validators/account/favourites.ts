import dayjs from 'dayjs';
import { now } from '#core/utils/time/clock';
import { birthdateSchema } from '#core/validators/birthdate';
import { ErrorKeys } from '#core/validators/errorKeys';
import { nickNameStringSchema } from '#core/validators/names';
import { ticked } from '#core/validators/presence';
import type { TextRule } from '#core/validators/rule';
import { validatorOf } from '#core/validators/validate';
import { identity } from './profile';

const notEmpty: TextRule = { type: 'text', empty: ErrorKeys.EMPTY };

export const userFavouriteJourneys = validatorOf({
  origin: notEmpty,
  destination: notEmpty,
  name: {
    type: 'text',
    empty: ErrorKeys.EMPTY,
    checks: [[name => name.length <= 35, ErrorKeys.NAME_LONG]],
  },
});

export const userFavouriteOrigin = validatorOf({ favouriteOrigin: notEmpty });

export const userFavouritePassengers = validatorOf({
  ...identity,
  // A child that is not born yet can be entered already.
  dateOfBirth: birthdateSchema({ max: dayjs(now()).add(1, 'year').toDate() }),
  nickname: nickNameStringSchema(),
  optin: ticked(ErrorKeys.FAVOURITE_PASSENGER_CONSENT),
});
