import { DEFAULT_PHONE_COUNTRY } from '#core/constants/general';
import { library } from './phone';

const FRENCH_NUMBER = /^(?:\+33|0033|0)\s*[1-9](?:[\s.-]*\d{2}){4}$/;

export function formatToInternationalPhone(typed: string) {
  const number = typed.replace(/^\+0/, '0');
  const dialled = typed.startsWith('00') ? `+${typed.slice(2)}` : number;
  const isNational = FRENCH_NUMBER.test(number) && dialled.startsWith('0');
  // A 0 at the end stays: with another one it will stand for the plus.
  return (isNational ? `+33${typed.slice(1)}` : dialled).replace(/^\+330(?=.)/, '+33');
}

export const capitalize = (text: string) =>
  text.replace(/[\p{L}0-9]/u, first => first.toUpperCase());

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

function formatPhoneAsTyped(typed: string) {
  const { AsYouType } = library();
  return new AsYouType(DEFAULT_PHONE_COUNTRY).input(typed.replace(/(?!^\+)\D/g, ''));
}

export function autoformat(value: string, kind?: string) {
  switch (kind) {
    case 'lowercase':
      return value.toLowerCase();
    case 'uppercase':
      return value.toUpperCase();
    case 'code':
      return withoutBlanks(value).toUpperCase();
    case 'trim':
      return value.trim();
    case 'capitalize':
      return capitalize(value);
    case 'phone':
      return formatPhoneAsTyped(value);
    case 'number':
      return value.replace(/[^\d/]/g, '');
    case 'international':
      return formatToInternationalPhone(value);
    default:
      return value;
  }
}

export const withoutAccents = (text: string) =>
  text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** Lower-case letters without accents, and spaces, to compare typed text with a name. */
export const normalize = (text: string) =>
  withoutAccents(text)
    .replace(/[-_]/g, ' ')
    .toLowerCase()
    .replace(/[^a-z ]/g, '');

export const text = { autoformat, normalize, withoutAccents, formatToInternationalPhone };
