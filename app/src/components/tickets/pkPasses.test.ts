import { anonymisePkPassesResponse, checkedPasses } from './pkPasses';

const PASS = 'p'.repeat(100);
const CUT = `${'p'.repeat(30)} ...`;

it.each([
  ['two passes', [PASS, PASS], { type: 'Array', size: 2, content: JSON.stringify([CUT, CUT]) }],
  ['a lone pass', PASS, { type: 'string', size: -1, content: CUT }],
  ['a pass behind a gap', [null, PASS], { type: 'object', size: -1, content: [null, CUT] }],
  ['nothing', undefined, { type: 'undefined', size: -1, content: undefined }],
])('a crash report holds no whole pass of %s', (_, response, summary) => {
  expect(anonymisePkPassesResponse(response)).toEqual(summary);
});

it.each([
  [undefined, 'Unexpected pkPasses format from MDW'],
  [['a', 1], 'Unexpected pkPasses format from MDW'],
  [[], 'Unexpected empty pkPasses array from MDW'],
])('%j is not handed to the wallet', (response, message) => {
  expect(() => checkedPasses(response)).toThrow(message);
});
