import { Utils } from '@zenta/core';
import { type CountryCode, dialCodeOf } from './countries';

function read(number: string, country: CountryCode) {
  const { AsYouType } = Utils.phone.library();
  const reader = new AsYouType(country);
  return { shown: reader.input(number), reader };
}

const international = (number: string) => Utils.text.autoformat(number, 'international');

/** What the field shows of a stored number. */
export const shownNumber = (stored: string, country: CountryCode) =>
  read(international(stored), country).shown;

/** The stored form of a typed text: no spaces, and with its dial code as soon as it is complete. */
export function storedNumber(typed: string, country: CountryCode) {
  // A number that is typed or pasted with its own dial code replaces the previous dial code. It may
  // begin with "00" for the plus.
  const number = typed
    .slice(Math.max(typed.lastIndexOf('+'), 0))
    .replace(/[^+\d]/g, '')
    .replace(`${dialCodeOf(country)}00`, '+');
  const { reader } = read(number, country);
  const whole = reader.isValid() ? reader.getNumberValue() : undefined;
  return whole ?? international(number);
}

/** The country of a number's dial code; of several that share one, the chosen country first. */
export function countryOf(stored: string, chosen: CountryCode): CountryCode {
  const { reader } = read(international(stored), chosen);
  const callingCode = reader.getCallingCode();
  if (!callingCode || dialCodeOf(chosen) === `+${callingCode}`) return chosen;
  return reader.getCountry() ?? MAIN_COUNTRIES[callingCode] ?? chosen;
}

// When a dial code is shared, the number must be nearly complete before its country is known.
const MAIN_COUNTRIES: Record<string, CountryCode> = {
  1: 'US',
  7: 'RU',
  39: 'IT',
  44: 'GB',
  47: 'NO',
  61: 'AU',
  212: 'MA',
  262: 'RE',
  290: 'SH',
  358: 'FI',
  590: 'GP',
  599: 'CW',
};
