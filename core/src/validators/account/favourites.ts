import dayjs from 'dayjs';
import { now } from '../../utils/time/clock';
import { birthdateSchema } from '../birthdate';
import { ErrorKeys } from '../errorKeys';
import { nickNameStringSchema } from '../names';
import { ticked } from '../presence';
import type { TextRule } from '../rule';
import { validatorOf } from '../validate';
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
