const firstIn = (text: string, candidates: Iterable<string>) =>
  [...candidates].find(candidate => text.includes(candidate));

/** A map that can be read both ways. */
export class BidirectionalMap {
  readonly map = new Map<string, string>();
  readonly reverse = new Map<string, string>();

  constructor(pairs: readonly (readonly [key: string, value: string])[] = []) {
    for (const [key, value] of pairs) this.setRecord(key, value);
  }

  setRecord(key: string, value: string) {
    this.map.set(key, value);
    this.reverse.set(value, key);
  }

  getKey(value: string) {
    return this.reverse.get(value);
  }

  getValue(key: string) {
    return this.map.get(key);
  }

  /** The first key that occurs in the text. */
  matchKey(text: string) {
    return firstIn(text, this.map.keys());
  }

  /** The first value that occurs in the text. */
  matchValue(text: string) {
    return firstIn(text, this.reverse.keys());
  }
}

/** The app is written in French and English, and takes English for every other language. */
export const languageOf = (locale = '') => (locale.startsWith('fr') ? 'fr' : 'en');

/** A regular expression source that matches this text, with its accents composed (NFC). */
export const formatRegexStr = (text: string) =>
  text.normalize('NFC').replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
