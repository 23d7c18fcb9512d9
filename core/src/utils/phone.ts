// The number plans of all countries would take a tenth of the startup bundle's budget, and the
// first screen needs none. So they are loaded with the screens that do.
import type { CountryCode } from 'libphonenumber-js/min';

export type { CountryCode };

type Library = typeof import('./phoneLibrary');

function tooEarly(): never {
  throw new Error('Await Utils.phone.load() before the first phone number is read.');
}

export let AsYouType = tooEarly as unknown as Library['AsYouType'];
export let getCountries: Library['getCountries'] = tooEarly;
export let getCountryCallingCode: Library['getCountryCallingCode'] = tooEarly;
export let isValidPhoneNumber: Library['isValidPhoneNumber'] = tooEarly;

export async function load() {
  ({ AsYouType, getCountries, getCountryCallingCode, isValidPhoneNumber } =
    await import('./phoneLibrary'));
}
