import { textsSideBySide } from './sideBySide';

// The types already ensure that both languages have the same keys and list lengths.
const texts = textsSideBySide();

const keysWhere = (holds: (text: (typeof texts)[number]) => boolean) =>
  texts.filter(holds).map(({ key }) => key);

/** The keys in whose two wordings the pattern does not capture the same things. */
function differing(pattern: RegExp) {
  const captured = (lines: string[]) =>
    lines.flatMap((line, index) =>
      [...line.matchAll(pattern)].map(([, part]) => `${index} ${part}`),
    );
  return keysWhere(({ fr, en }) => captured(fr).sort().join() !== captured(en).sort().join());
}

it('has the same placeholders in both languages, but for two English texts', () => {
  // Their callers append the time.
  expect(differing(/[{%]\{(\w+)\}/g).sort()).toEqual([
    'common.accessibility.arrivalAt',
    'common.accessibility.departureAt',
  ]);
});

it('has no placeholder that would stay unfilled', () => {
  const isBroken = (line: string) => /[{}]/.test(line.replace(/\{\{\w+\}\}|%\{\w+\}|\{\}/g, ''));
  expect(keysWhere(({ fr, en }) => [...fr, ...en].some(isBroken))).toEqual([]);
});

it('has the same tags and links in both languages', () => {
  expect(differing(/<([^>]+)>/g)).toEqual([]);
});

it('leaves no text empty in one language only, but for a description of a web page', () => {
  expect(keysWhere(({ fr, en }) => fr.includes('') !== en.includes(''))).toEqual([
    'user.accountInfo.metaDescription',
  ]);
});
