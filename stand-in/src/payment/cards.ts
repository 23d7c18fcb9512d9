// The test cards. No number reaches the server: it sees the first eight digits, or the last four.
import { matching, type Check } from '../frame/input';
import { refuse } from '../frame/refusal';

export type Outcome =
  | 'paid'
  | 'paidThenCut'
  | 'challenge'
  | 'longChallenge'
  | 'refused'
  | 'failure';

const OUTCOMES = new Map<string, Outcome>([
  ['2227', 'challenge'],
  ['3332', 'refused'],
  ['4447', 'failure'],
  ['5550', 'paidThenCut'],
  ['6665', 'longChallenge'],
  ['1110', 'refused'],
]);

const BRANDS: [prefix: string, brands: string[] | 'failure'][] = [
  ['49999900', ['CB', 'VISA']],
  ['55559900', ['MASTERCARD', 'CB']],
  ['49999902', []],
  ['49999903', 'failure'],
  ['4', ['VISA']],
  ['5', ['MASTERCARD']],
];

/** Returns the last four digits of the card that a token stands for. */
export const cardToken: Check<string> = (value, name) =>
  matching(/^test-\d{4}/, 'a token of the card tokeniser')(value, name).slice(5, 9);

export const obfuscated = (lastDigits: string) => lastDigits.padStart(16, '#');

export const outcomeOf = (lastDigits: string) => OUTCOMES.get(lastDigits) ?? 'paid';

export function brandsOf(firstDigits: string) {
  const [, brands = []] = BRANDS.find(([prefix]) => firstDigits.startsWith(prefix)) ?? [];
  return brands === 'failure' ? refuse(500, 'The register of cards does not answer') : brands;
}
