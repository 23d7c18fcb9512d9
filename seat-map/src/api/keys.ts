// The package writes its keys in camelCase, the back end in snake_case.
const EXCEPTIONS = [
  ['UICStationCode', '_u_i_c_station_code'],
  ['crcPending', 'CRC_pending'],
] as const;

const WORD = /\d+|\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+/gu;

const wordsOf = (key: string) => (key.match(WORD) ?? []).map(word => word.toLowerCase());
const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

function converter(names: Map<string, string>, join: (words: string[]) => string) {
  // A response repeats the same few keys for every seat.
  const nameOf = (key: string) => names.get(key) ?? names.set(key, join(wordsOf(key))).get(key);

  return function convert(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(convert);
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).map(([key, child]) => [nameOf(key), convert(child)]),
    );
  };
}

export const toWire = converter(new Map(EXCEPTIONS), words => words.join('_'));

export const fromWire = converter(
  new Map(EXCEPTIONS.map(([ours, theirs]) => [theirs, ours])),
  ([first = '', ...rest]) => first + rest.map(capitalised).join(''),
);
