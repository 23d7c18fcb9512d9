import { load as loadPhoneNumbers } from './phone';
import { autoformat, formatToInternationalPhone, normalize } from './text';

beforeAll(loadPhoneNumbers);

it.each([
  ['capitalize', '  jean', '  Jean'],
  ['capitalize', '1er étage', '1er étage'],
  ['capitalize', '« émile', '« Émile'],
  ['capitalize', '𐐨x', '𐐀x'],
  ['number', '12 / ab05', '12/05'],
  ['phone', '06.12+34', '06 12 34'],
  ['phone', '+44 20.7946 0958', '+44 20 7946 0958'],
  ['code', ' on4e ay', 'ON4EAY'],
  ['toString', ' As Typed', ' As Typed'],
])('formats as "%s": "%s" becomes "%s"', (kind, typed, shown) => {
  expect(autoformat(typed, kind)).toBe(shown);
});

it.each([
  ['06 12 34 56 78', '+336 12 34 56 78'],
  ['06.12-34 56.78', '+336.12-34 56.78'],
  ['0033 6 12 34 56 78', '+33 6 12 34 56 78'],
  ['+330 6 12 34 56 78', '+33 6 12 34 56 78'],
  ['+0 6 12 34 56 78', '+33 6 12 34 56 78'],
  ['0044 20 71 00', '+44 20 71 00'],
  ['6 12 34 56 78', '6 12 34 56 78'],
  ['06 12', '06 12'],
  ['', ''],
])('writes the phone number "%s" as "%s"', (typed, international) => {
  expect(formatToInternationalPhone(typed)).toBe(international);
});

it.each([
  ['Saint-Étienne Châteaucreux', 'saint etienne chateaucreux'],
  ['Paris 13e', 'paris e'],
  [" L'Œuf_dur", ' luf dur'],
])('compares "%s" as "%s"', (name, comparable) => {
  expect(normalize(name)).toBe(comparable);
});
