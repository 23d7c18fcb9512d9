import { EMAIL_BLACKLISTED_CHARACTERS_VALID_PATTERN } from '#core/constants/general';
import { ErrorKeys } from './errorKeys';
import { type Check, matches, type TextRule } from './rule';

const BLANK_TO_Z = /^[ -z]*$/;
const LOCAL_WORD = /^[\w!#$%&'*+/=?^`{|}~-]+$/;
const DOMAIN_LABEL = /^[a-z\d]([a-z\d-]{0,61}[a-z\d])?$/i;

function isEmailAddress(text: string) {
  const [local = '', domain = '', ...rest] = text.split('@');
  const labels = domain.split('.');

  return (
    rest.length === 0 &&
    text.length <= 254 &&
    local.length <= 64 &&
    local.split('.').every(matches(LOCAL_WORD)) &&
    labels.length >= 2 &&
    labels.every(matches(DOMAIN_LABEL))
  );
}

const emailRule = (...furtherChecks: Check<string>[]): TextRule => ({
  type: 'text',
  empty: ErrorKeys.EMPTY,
  checks: [
    [matches(BLANK_TO_Z), ErrorKeys.INVALID_EMAIL_FORMAT],
    [isEmailAddress, ErrorKeys.INVALID_EMAIL_FORMAT],
    ...furtherChecks,
  ],
});

export const standardEmailValidator = emailRule();

/** Refuses the plus sign as well. */
export const restrictiveEmailValidator = emailRule([
  matches(EMAIL_BLACKLISTED_CHARACTERS_VALID_PATTERN),
  ErrorKeys.INVALID_EMAIL_FORMAT,
]);
