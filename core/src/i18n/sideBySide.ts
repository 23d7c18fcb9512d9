import { en } from './en';
import { fr } from './fr';

type Entry = [key: string, value: unknown];

const entriesOf = (group: object, prefix = ''): Entry[] =>
  Object.entries(group).flatMap(([name, value]): Entry[] =>
    typeof value === 'object' && !Array.isArray(value)
      ? entriesOf(value, `${prefix}${name}.`)
      : [[prefix + name, value]],
  );

function linesOf(value: unknown): string[] {
  if (value === undefined) return [];
  return typeof value === 'object' && value
    ? Object.values(value).flatMap(linesOf)
    : [String(value)];
}

/** Every key with its wording in both languages, for proofreading. A list gives several lines. */
export function textsSideBySide() {
  const english = new Map(entriesOf(en));

  return entriesOf(fr).map(([key, french]) => ({
    key,
    fr: linesOf(french),
    en: linesOf(english.get(key)),
  }));
}
