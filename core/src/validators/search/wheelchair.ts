import { ALLOWED_WHEELCHAIR_USERS } from '#core/booking/travelers';
import { asBoolean } from '#core/validators/conversions';
import { ErrorKeys } from '#core/validators/errorKeys';
import { ANYTHING } from '#core/validators/rule';
import { validatorOf } from '#core/validators/validate';

export const validate = validatorOf({
  hasWheelchair: { type: 'boolean', required: ErrorKeys.EMPTY },
  passengerType: ({ parent }) =>
    asBoolean(parent.hasWheelchair) === false
      ? ANYTHING
      : { type: 'text', required: ErrorKeys.EMPTY, only: [ALLOWED_WHEELCHAIR_USERS] },
  hasDisabilityCard: { type: 'boolean' },
});
