import { isText } from '#core/validators/conversions';
import { ErrorKeys } from '#core/validators/errorKeys';
import { required } from '#core/validators/presence';
import type { Fields, Scope } from '#core/validators/rule';
import { validatorOf } from '#core/validators/validate';

const SPECIAL_CHARACTER = /[!'_{}[\]()@$£?;:éèêçàîïù-]/;
const PASSWORD_ALPHABET = new RegExp(`^([A-Za-z\\d]|${SPECIAL_CHARACTER.source})*$`);

interface Passwords {
  password: string;
  currentPassword?: unknown;
  email?: unknown;
}

export const getPasswordStrengthRules = ({ password, currentPassword, email }: Passwords) => [
  { key: ErrorKeys.PASSWORD_MIN_LENGTH, isValid: password.length >= 8 },
  { key: ErrorKeys.PASSWORD_WITH_LOWER_LETTER, isValid: /[a-z]/.test(password) },
  { key: ErrorKeys.PASSWORD_WITH_UPPER_LETTER, isValid: /[A-Z]/.test(password) },
  { key: ErrorKeys.PASSWORD_WITH_DIGIT, isValid: /\d/.test(password) },
  {
    key: ErrorKeys.PASSWORD_WITH_SPECIAL_CHAR,
    isValid: PASSWORD_ALPHABET.test(password) && SPECIAL_CHARACTER.test(password),
  },
  {
    key: ErrorKeys.PASSWORD_MUST_NOT_INCLUDE_EMAIL,
    isValid: !isText(email) || email === '' || !password.includes(email),
  },
  {
    key: ErrorKeys.PASSWORD_MUST_DIFFER_FROM_PREVIOUS_PASSWORD,
    isValid: password !== currentPassword,
  },
];

const isStrong = (password: string, { context: { email } }: Scope) =>
  getPasswordStrengthRules({ password, email }).every(rule => rule.isValid);

export const setPasswordSchemaKeys: Fields = {
  currentPassword: required({ type: 'text', empty: ErrorKeys.EMPTY }),
  password: required({
    type: 'text',
    empty: ErrorKeys.EMPTY,
    checks: [
      [isStrong, ErrorKeys.PASSWORD_UNSECURE],
      [
        (password, { parent }) => password !== parent.currentPassword,
        ErrorKeys.PASSWORD_MUST_DIFFER_FROM_PREVIOUS_PASSWORD,
      ],
    ],
  }),
  confirmPassword: {
    type: 'any',
    emptyIsMissing: true,
    required: ErrorKeys.EMPTY,
    checks: [[(again, { parent }) => again === parent.password, ErrorKeys.PASSWORD_MISMATCH]],
  },
};

export const setPassword = {
  validateForm: (email?: string) => validatorOf(setPasswordSchemaKeys, { context: { email } }),
  getPasswordStrengthRules,
};
