import { ErrorKeys } from './errorKeys';
import type { Fields, TextRule } from './rule';

const ACCENTED_LETTERS =
  'ÄäÀàÁáÂâÃãÅåǍǎĄąĂăÆæĀāÇçĆćĈĉČčĎđĐďðÈèÉéÊêËëĚěĘęĖėĒēĜĝĢģĞğĤĥÌìÍíÎîÏïıĪīĮįĴĵĶķĹĺĻļŁłĽ' +
  'ľĿŀÑñŃńŇňŅņÖöÒòÓóÔôÕõŐőØøŒœŔŕŘřẞßŚśŜŝŞşŠšȘșŤťŢţÞþȚțÜüÙùÚúÛûŰűŨũŲųŮůŪūŴŵÝýŸÿŶŷŹźŽžŻż';

const NAME_ALPHABET = new RegExp(`^[A-Za-z${ACCENTED_LETTERS} '‘’-]*$`);

export const noOnlySpaces = (text: string) => text.trim() !== '';

const nameRule = (format: string, limit: string): TextRule => ({
  type: 'text',
  required: ErrorKeys.REQUIRED,
  typeKey: format,
  empty: ErrorKeys.EMPTY,
  checks: [
    [text => text.length >= 2, limit],
    [text => text.length <= 50, limit],
    // An accent may be a character of its own.
    [text => NAME_ALPHABET.test(text.normalize()), format],
    [noOnlySpaces, format],
  ],
});

export const nameStringSchema = (field: string) =>
  field === 'firstName'
    ? nameRule(ErrorKeys.INVALID_FIRST_NAME_FORMAT, ErrorKeys.INVALID_FIRST_NAME_LIMIT)
    : nameRule(ErrorKeys.INVALID_LAST_NAME_FORMAT, ErrorKeys.INVALID_LAST_NAME_LIMIT);

export const nickNameStringSchema = (): TextRule => ({
  type: 'text',
  allow: [''],
  typeKey: ErrorKeys.INVALID_NICK_NAME_FORMAT,
  checks: [[text => text.length <= 30, ErrorKeys.INVALID_NICK_NAME_LIMIT]],
});

export const personSchema = {
  gender: {
    type: 'any',
    nullIsMissing: true,
    required: ErrorKeys.REQUIRED,
    only: [['F', 'M', 'B', 'G'], ErrorKeys.GENDER_VALID],
  },
  firstName: nameStringSchema('firstName'),
  lastName: nameStringSchema('lastName'),
} satisfies Fields;
