import { en } from './en';
import { fr } from './fr';
import type { Values } from './keys';
import { searchedLanguages } from './locale';

const tables = { fr, en };
const PLACEHOLDER = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

const isGroup = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const member = (group: unknown, name = '') =>
  isGroup(group) && Object.hasOwn(group, name) ? group[name] : undefined;

/** An empty text is found; an unset one is looked for in the next language. */
const lookUp = (key: string) =>
  searchedLanguages()
    .map(language => key.split('.').reduce(member, member(tables, language)))
    .find(value => value !== undefined);

/** Only amounts have decimals, and both languages write them with a comma. */
const shown = (value: Values[string]) =>
  typeof value === 'number' ? String(value).replace('.', ',') : String(value ?? '');

const fill = (text: unknown, values: Values) =>
  typeof text === 'string'
    ? text.replace(PLACEHOLDER, (_, braced, percent) => shown(values[braced ?? percent]))
    : text;

function pluralForm({ zero, one, other }: Record<string, unknown>, count: number) {
  if (count === 0) return zero ?? other;
  return count === 1 ? one : other;
}

export function translate(...parts: (string | Values | undefined)[]): unknown {
  const last = parts.at(-1);
  const values = isGroup(last) ? last : {};
  const found = lookUp((typeof last === 'string' ? parts : parts.slice(0, -1)).join('.'));

  if (Array.isArray(found)) return found.map(text => fill(text, values));
  if (isGroup(found) && values.count !== undefined)
    return fill(pluralForm(found, Number(values.count)), values);
  return fill(found, values);
}
