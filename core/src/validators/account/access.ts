import { bookingNumberRule } from '#core/validators/codes';
import { standardEmailValidator } from '#core/validators/email';
import { ErrorKeys } from '#core/validators/errorKeys';
import { required, ticked } from '#core/validators/presence';
import { validatorOf } from '#core/validators/validate';
import { optins } from './profile';

const email = required(standardEmailValidator);
const emailAlone = validatorOf({ email });

export const authentication = validatorOf({
  email,
  password: { type: 'text', empty: ErrorKeys.EMPTY },
  rememberMe: required({ type: 'boolean' }),
});

export const forgottenPassword = emailAlone;

export const importBooking = validatorOf(
  { email, booking: bookingNumberRule(ErrorKeys.INVALID_FORMAT) },
  { allowUnknown: false },
);

/** While the single sign-on is down, every address is refused. */
export const mailVarnConnect = (blocked?: boolean) => (values: unknown) =>
  blocked ? { error: true } : emailAlone(values);

export const varnConnectCguApprovals = validatorOf({
  ...optins,
  acceptationCGU: ticked(ErrorKeys.CGU),
});
