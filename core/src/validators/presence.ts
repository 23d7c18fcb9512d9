import { ErrorKeys } from './errorKeys';
import { ANYTHING, type FieldRule, type Rule } from './rule';

export const required = (rule: Rule): Rule => ({ ...rule, required: ErrorKeys.REQUIRED });

export const orEmpty = (rule: Rule): Rule => ({ ...rule, emptyIsMissing: false, allow: [''] });

/** A box that has to be ticked. */
export const ticked = (key: string): Rule => ({
  type: 'boolean',
  required: key,
  deny: [[false], key],
});

/**
 * Applies a rule according to the sibling `requirement`, in which the back end says if the field is
 * needed.
 */
export const generateDisplayValueValidator =
  (requirement: string, rule: Rule): FieldRule =>
  ({ parent }) => {
    switch (parent[requirement]) {
      case 'optional':
        return { ...orEmpty(rule), required: undefined };
      case 'mandatory':
        return {
          required: ErrorKeys.REQUIRED,
          deny: [[''], ErrorKeys.INVALID_FORMAT],
          empty: ErrorKeys.REQUIRED,
          ...rule,
        };
      default:
        return ANYTHING;
    }
  };
