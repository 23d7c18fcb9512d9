import { ALLOWED_WHEELCHAIR_USERS } from '../../booking/travelers';
import { asBoolean } from '../conversions';
import { ErrorKeys } from '../errorKeys';
import { ANYTHING } from '../rule';
import { validatorOf } from '../validate';

export const validate = validatorOf({
  hasWheelchair: { type: 'boolean', required: ErrorKeys.EMPTY },
  passengerType: ({ parent }) =>
    asBoolean(parent.hasWheelchair) === false
      ? ANYTHING
      : { type: 'text', required: ErrorKeys.EMPTY, only: [ALLOWED_WHEELCHAIR_USERS] },
  hasDisabilityCard: { type: 'boolean' },
});
