import { Utils } from '@zenta/core';
import { applyMask, InputMasks, type MaskName } from './masks';
import { countryOf, shownNumber, storedNumber } from './phoneNumber';
import { type CountryCode, dialCodeOf } from './countries';

beforeAll(Utils.phone.load);

it.each<[string, MaskName, string, string, string?]>([
  ['eight digits', 'date', '14071989', '14/07/1989'],
  ['a slash typed in its place', 'date', '14/', '14/'],
  ['that slash deleted again', 'date', '14', '14'],
  ['a slash typed too early', 'date', '1/', '1'],
  ['a pasted date with dots and too much', 'date', ' 14.07.1989 10h', '14/07/1989'],
  ['nothing', 'date', '', ''],
  ['four digits', 'expiration-date', '0931', '09/31'],
  ['a full group', 'cardNumber', '4970 ', '4970'],
  [
    '20 digits',
    'cardNumber',
    '49701234567890123456',
    '4970 1234 5678 9012 345',
    '4970123456789012345',
  ],
  ['letters', 'cardCryptogram', 'a1b2c34', '123'],
])('%s under the mask %s', (_, name, typed, formatted, extracted = formatted) => {
  expect(applyMask(InputMasks[name].mask, typed)).toEqual({ formatted, extracted });
});

it.each<[string, CountryCode, string, string, CountryCode]>([
  ['with blanks', 'FR', '+33 6 12 34 56 78', '+33612345678', 'FR'],
  ['national', 'FR', '06.12.34.56.78', '+33612345678', 'FR'],
  ['national, after the dial code', 'FR', '+3306 12', '+33612', 'FR'],
  ['national, of the chosen country', 'GB', '07400 123456', '+447400123456', 'GB'],
  ['with a dial code of its own', 'FR', '+33+32 470', '+32470', 'BE'],
  ['with 00 for the plus', 'FR', '0034 6', '+346', 'ES'],
  ['with a shared dial code', 'FR', '+44', '+44', 'GB'],
  ['with the shared code of the chosen country', 'CA', '+1 5', '+15', 'CA'],
])('a phone number %s', (_, chosen, typed, stored, country) => {
  expect(storedNumber(typed, chosen)).toBe(stored);
  expect(countryOf(stored, chosen)).toBe(country);
});

it.each<[string, string, CountryCode]>([
  ['0044 7400 123456', '+447400123456', 'GB'],
  ['06 12 34 56 78', '+33612345678', 'FR'],
])('"%s", typed after the dial code that the field starts with', (typed, stored, country) => {
  let [number, chosen]: [string, CountryCode] = ['', 'FR'];
  for (const key of typed) {
    const shown = number ? shownNumber(number, chosen) : dialCodeOf(chosen);
    number = storedNumber(shown + key, chosen);
    chosen = countryOf(number, chosen);
  }
  expect([number, chosen]).toEqual([stored, country]);
});

it('shows a stored French number with its dial code', () => {
  expect(shownNumber('0612345678', 'FR')).toBe('+33 6 12 34 56 78');
});
