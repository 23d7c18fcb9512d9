import { bookingNumberRule } from './codes';
import { standardEmailValidator } from './email';
import { ErrorKeys } from './errorKeys';
import { required } from './presence';
import { destinationRule, stationRule } from './stations';
import { validatorOf } from './validate';

export const bookingCredentialsByEmail = validatorOf(
  {
    email: required(standardEmailValidator),
    bookingNumber: bookingNumberRule(ErrorKeys.INVALID_RESERVATION_FORMAT),
  },
  { allowUnknown: false },
);

export const resendTicket = validatorOf({
  origin: stationRule,
  destination: destinationRule(ErrorKeys.REQUIRED),
  departureDate: required({ type: 'date', typeKey: ErrorKeys.INVALID_FORMAT }),
  email: required(standardEmailValidator),
});

export const changeStations = validatorOf(
  { origin: stationRule, destination: stationRule },
  { allowUnknown: false },
);
