export type Query = Record<string, string | number | boolean | null | undefined>;

// A truncated text can end in half of a surrogate pair, which makes the encoder throw.
const encode = (text: string) => encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, '\ufffd'));

export const encodeSegment = (text: string) =>
  encode(text).replace(/%40/g, '@').replace(/%2B/g, '+');

/** A path in which each inserted value stays one segment. */
export const path = (texts: TemplateStringsArray, ...values: string[]) =>
  String.raw(texts, ...values.map(value => encodeSegment(String(value))));

/** URL encoding does not stop "." or ".." from resolving to another path. */
export const hasDotSegment = (address: string) => /\/\.\.?(\/|$)/.test(address);

export function withQuery(address: string, query: Query = {}) {
  const fields = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encode(name)}=${encode(String(value))}`);
  return fields.length ? `${address}?${fields.join('&')}` : address;
}
