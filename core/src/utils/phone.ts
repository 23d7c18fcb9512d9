// The number plans of all countries would take a tenth of the startup bundle's budget, and the
// first screen needs none. So they are loaded with the screens that do.
export type { CountryCode } from 'libphonenumber-js/min';

let loaded: typeof import('./phoneLibrary') | undefined;

export async function load() {
  loaded = await import('./phoneLibrary');
}

export function library() {
  if (!loaded) throw new Error('Await Utils.phone.load() before the first phone number is read.');
  return loaded;
}
