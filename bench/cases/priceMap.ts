import { network } from '../../core/src/assets/network';
import { getAllEnabledLinesAndStationsFromOrigin } from '../../core/src/store/sale/zentaland/enabledLines';
import { computeGraph } from '../../core/src/store/sale/zentaland/lineGraph';
import { linesIdsOfRegions } from '../../core/src/store/sale/zentaland/testing/linesIds';
import { linesOfAllRoutes } from '../../core/src/store/sale/zentaland/testing/traverseGraph';
import { inTurn, type Case } from '../measure';

const ANY_SPEED = { canClassicSpeed: true, canHighSpeed: true };
const ORIGIN = `0x${network.codes.paris}`;

/** Beyond this, following every route takes too long to wait for. */
const MOST_REGIONS_TO_FOLLOW = 5;

/** One of so many stations is within the budget. */
function walksOver(regions: number, oneOf: number) {
  const ids = linesIdsOfRegions(regions);
  const points = new Set(computeGraph(ids, ANY_SPEED).flatMap(line => [...line.value]));
  const targets = [...points].filter(
    (point, index) => point !== ORIGIN && index % oneOf === oneOf - 1,
  );
  return {
    ours: () => getAllEnabledLinesAndStationsFromOrigin(ORIGIN, targets, ids, ANY_SPEED),
    plain: () => linesOfAllRoutes(computeGraph(ids, ANY_SPEED), ORIGIN, targets),
  };
}

const tenfold = async (budget: string, oneOf: number) => ({
  name: `lines of the price map on ten times the network, ${budget} priced`,
  against: 'the real network',
  aim: 300,
  ...(await inTurn({ ours: walksOver(10, oneOf).ours, plain: walksOver(1, oneOf).ours }, 51)),
});

const measure: Case = async () => [
  await tenfold('every station', 1),
  await tenfold('one station in ten', 10),
  {
    name: `the same on ${MOST_REGIONS_TO_FOLLOW} times the network`,
    against: 'following every route',
    aim: 1,
    ...(await inTurn(walksOver(MOST_REGIONS_TO_FOLLOW, 10), 3)),
  },
];

export default measure;
