import { network } from '#core/assets/network';
import { getAllEnabledLinesAndStationsFromOrigin } from './enabledLines';
import { computeGraph } from './lineGraph';
import { linesIdsOfRegions } from './testing/linesIds';
import { linesOfAllRoutes } from './testing/traverseGraph';

const ANY_SPEED = { canClassicSpeed: true, canHighSpeed: true };

/** "OA AB" are the lines from O to A and from A to B. */
const idsOf = (lines: string) =>
  lines.match(/\w+/g)?.map(line => `line-gv-${[...line].join('-')}`) ?? [];

it.each([
  ['lead to a target, and no further', 'OA AB BC OD', 'B', 'OA AB', 'A'],
  ['are two ways to one target', 'OA AT OB BT', 'T', 'OA AT OB BT', 'AB'],
  ['lead back over the origin', 'OA AB BOT', 'T', 'BOT', 'B'],
  ['need one junction twice', 'OJ JA AB BJ JT', 'T', 'OJ JT', 'J'],
  ['only carry a target that was passed before', 'OTU TU', 'TU', 'OTU', ''],
  ['do not reach the target', 'OA BT', 'T', '', ''],
])('lines that %s', (_, lines, targets, enabled, grayed) => {
  expect(
    getAllEnabledLinesAndStationsFromOrigin('O', [...targets], idsOf(lines), ANY_SPEED),
  ).toEqual({
    enabledLinesIds: new Set(idsOf(enabled)),
    enabledStationsUics: new Set([...targets, 'O']),
    grayedStationsUics: new Set(grayed),
  });
});

it('enables the same lines as a brute-force search, on 3,000 tangled networks', () => {
  let seed = 1;
  const below = (limit: number) => (seed = (seed * 48_271) % 2_147_483_647) % limit;

  for (let round = 0; round < 3000; round++) {
    const size = 4 + below(14);
    const points = (count: number) => Array.from({ length: count }, () => `P${below(size)}`);
    const lines = Array.from({ length: 2 + below(9) }, () => points(2 + below(3)).join('-'));
    const ids = [...new Set(lines)].map(line => `line-gv-${line}`);
    const targets = points(below(5));

    const found = getAllEnabledLinesAndStationsFromOrigin('P0', targets, ids, ANY_SPEED);
    expect([ids, targets, found.enabledLinesIds]).toEqual([
      ids,
      targets,
      linesOfAllRoutes(computeGraph(ids, ANY_SPEED), 'P0', targets),
    ]);
  }
});

it('handles ten regions, which are too many for a brute-force search', () => {
  const { paris, tarragona } = network.codes;
  const { grayedStationsUics } = getAllEnabledLinesAndStationsFromOrigin(
    `0x${paris}`,
    [`9x${tarragona}`],
    linesIdsOfRegions(10),
    ANY_SPEED,
  );
  expect(grayedStationsUics).toContain(`5x${paris}`);
});
