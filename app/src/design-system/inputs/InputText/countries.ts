import { Utils } from '@zenta/core';
// Phones cannot name a country by themselves: their engine has no `Intl.DisplayNames`.
import names from './countryNames.json';

export type CountryCode = Utils.phone.CountryCode;
export type Country = { code: CountryCode; name: string };

const REGIONAL_LETTER_OFFSET = 0x1f1e6 - 'A'.charCodeAt(0);

export const flagOf = (code: CountryCode) =>
  String.fromCodePoint(...[...code].map(letter => letter.charCodeAt(0) + REGIONAL_LETTER_OFFSET));

export const dialCodeOf = (code: CountryCode) =>
  `+${Utils.phone.library().getCountryCallingCode(code)}`;

export const countryName = (code: CountryCode, locale?: string) =>
  names[code][Utils.lang.languageOf(locale)];

export function countriesIn(locale?: string): Country[] {
  const { compare } = new Intl.Collator(locale);
  return Utils.phone
    .library()
    .getCountries()
    .map(code => ({ code, name: countryName(code, locale) }))
    .sort((one, other) => compare(one.name, other.name));
}
