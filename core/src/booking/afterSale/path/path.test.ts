import { buildPath } from './buildPath';
import { UNTOUCHED } from './fixedPaths';
import { sanitizePath, type Dues } from './sanitizePath';
import {
  lastRequestOf,
  type JourneyFacts,
  type Journeys,
  type PathStep,
  type TicketPathRules,
  type TunnelName,
} from './steps';
import { checkpointBefore, confirmsAssistance, stepAfter, stepAfterSeatMaps } from './walkPath';

const plain: JourneyFacts = {
  seatMaps: { firstSegment: true, secondSegment: false },
  canChangeSeat: true,
  holdsSeatOption: false,
  hasPlusPackage: false,
  hasOptionsOnOffer: true,
};
const twoTrains = { seatMaps: { firstSegment: true, secondSegment: true } };
const noSeatMap = { seatMaps: { firstSegment: false, secondSegment: false } };

type Facts = Partial<Record<keyof Journeys, Partial<JourneyFacts>>>;

/** The steps after the booking's page, with "out" for "outbound", and "pay" for the last three. */
const written = (path: PathStep[]) =>
  path
    .slice(2)
    .map(({ key }) => key.replace('bound', '').replace('seat-map', 'seats'))
    .join(' ')
    .replace('recap payment confirmation', 'pay');

function walk(
  requests: TicketPathRules[],
  facts: Facts = {},
  dues: Dues = { isPaymentRequired: true },
) {
  const journeys = {
    outbound: { ...plain, ...facts.outbound },
    inbound: { ...plain, ...facts.inbound },
  };
  let navigation = UNTOUCHED;
  let followed = sanitizePath(navigation, lastRequestOf({}), journeys, dues);
  for (const rules of requests) {
    navigation = buildPath(rules, followed, journeys);
    followed = sanitizePath(navigation, lastRequestOf(rules), journeys, dues);
  }
  return { ...navigation, followed };
}

const exchangeBoth = { requiresOutboundExchange: true, requiresInboundExchange: true };
const movedOutbound = { isOutboundStationsUpdated: true };

/** The last column is the path that screens follow, where it is not the stored one. */
type Row = [string, TicketPathRules[], Facts, stored: string, followed?: string];

const TUNNELS: [TunnelName, Row[]][] = [
  [
    'exchange',
    [
      [
        'the outbound',
        [{ requiresOutboundExchange: true }],
        {},
        'rebook-out options-out contact seats-out-0 pay',
      ],
      [
        'both, with seats and options on the way out only',
        [exchangeBoth],
        { inbound: { ...noSeatMap, hasOptionsOnOffer: false } },
        'rebook-out options-out rebook-in contact seats-out-0 pay',
      ],
      [
        'an inbound of two trains, before assistance',
        [{ requiresInboundExchange: true, requiresAssistance: true }],
        { inbound: twoTrains },
        'rebook-in options-in contact seats-in-0 seats-in-1 pay',
      ],
    ],
  ],
  [
    'update-contact',
    [
      ['names', [{ requiresContactUpdate: true }], {}, 'contact pay'],
      [
        'names and a new child',
        [{ requiresContactUpdate: true, isChildAdded: true }],
        {},
        'contact pay',
      ],
    ],
  ],
  [
    'modification',
    [
      [
        'options out, then back as well',
        [{ requiresOutboundModification: true }, { requiresInboundModification: true }],
        {},
        'options-out options-in pay',
      ],
      [
        'an upgrade of the inbound',
        [{ requiresInboundModification: true, requiresInboundUpgradePackage: true }],
        {},
        'options-in seats-in-0 pay',
      ],
      [
        'an upgrade out and seats back',
        [
          { requiresOutboundModification: true, requiresOutboundUpgradePackage: true },
          { requiresInboundSeatsChange: true },
        ],
        {},
        'options-out seats-out-0 seats-in-0 pay',
      ],
      [
        'a child with a pram, where the way back has paid seats',
        [
          { requiresAddingPassengers: true },
          { requiresOutboundModification: true, isChildAdded: true },
        ],
        { inbound: { holdsSeatOption: true } },
        'add-passengers options-out contact pay',
        'add-passengers options-out contact seats-in-0 pay',
      ],
    ],
  ],
  [
    'update-seat',
    [
      [
        'seats on all trains',
        [{ requiresSeatsChange: true }],
        { outbound: twoTrains },
        'seats-out-0 seats-out-1 seats-in-0 pay',
      ],
      [
        'seats of each journey, asked apart',
        [{ requiresOutboundSeatsChange: true, requiresInboundSeatsChange: true }],
        {},
        'seats-out-0 seats-in-0 pay',
      ],
      [
        'seats where there is no map',
        [{ requiresInboundSeatsChange: true }],
        { inbound: noSeatMap },
        '',
      ],
    ],
  ],
  [
    'add-passenger',
    [
      [
        'a child',
        [{ requiresAddingPassengers: true }, { isChildAdded: true }],
        { outbound: { holdsSeatOption: true } },
        'add-passengers contact pay',
        'add-passengers contact seats-out-0 pay',
      ],
    ],
  ],
  [
    'upgrade-package',
    [
      ['an upgrade alone', [{ requiresInboundUpgradePackage: true }], {}, 'seats-in-0 pay'],
      [
        'an exchange, of which one journey is upgraded',
        [{ ...exchangeBoth, requiresOutboundUpgradePackage: true }],
        {},
        'rebook-out options-out rebook-in options-in contact seats-out-0 seats-in-0 pay',
        'rebook-out options-out rebook-in options-in contact seats-out-0 pay',
      ],
    ],
  ],
  [
    'update-station',
    [
      ['ordinary seats', [{ ...movedOutbound, segmentIndex: 0 }], {}, 'change-stations pay'],
      [
        'paid seats on the second train',
        [{ ...movedOutbound, segmentIndex: 1 }],
        { outbound: { ...twoTrains, holdsSeatOption: true } },
        'change-stations seats-out-1 pay',
      ],
      [
        'no train named, and comfort on the way back',
        [movedOutbound],
        { outbound: twoTrains, inbound: { hasPlusPackage: true } },
        'change-stations seats-out-0 seats-out-1 pay',
      ],
      [
        'the inbound',
        [{ isInboundStationsUpdated: true, segmentIndex: 0 }],
        { inbound: { hasPlusPackage: true } },
        'change-stations seats-in-0 pay',
      ],
    ],
  ],
  [
    'initial',
    [
      [
        'passengers, before they are chosen',
        [{ requiresAddingPassengers: true }],
        {},
        'add-passengers pay',
      ],
      ['assistance', [{ requiresAssistance: true }], {}, 'assistance-selection confirmation'],
      ['no rule', [{}], {}, ''],
    ],
  ],
];

describe.each(TUNNELS)('the tunnel "%s"', (name, rows) => {
  it.each(rows)(
    'leads through the steps for %s',
    (...[, requests, facts, stored, followed = stored]) => {
      const { tunnel, path, followed: sanitized } = walk(requests, facts);
      expect([tunnel, written(path), written(sanitized)]).toEqual([name, stored, followed]);
    },
  );
});

it.each<[string, TicketPathRules[], Dues, string]>([
  [
    'a free change',
    [{ requiresContactUpdate: true }],
    { isPaymentRequired: false },
    'contact recap confirmation',
  ],
  ['a fee of customer care', [], { isPaymentRequired: true, isCRCPending: true }, 'pay'],
  ['a pending payment', [], { isPaymentRequired: false, isPaymentPending: true }, 'confirmation'],
  ['a fee, once a path was applied', [{}], { isPaymentRequired: true, isCRCPending: true }, ''],
])('fits the payment to %s', (_, requests, dues, followed) => {
  expect(written(walk(requests, {}, dues).followed)).toBe(followed);
});

it('finds the next and the previous step', () => {
  const { followed: exchange } = walk([exchangeBoth]);
  const { followed: assistance } = walk([{ requiresAssistance: true }]);

  expect(
    [
      stepAfter(exchange, 'contact'),
      stepAfter(exchange, 'confirmation'),
      stepAfter(exchange, 'seat-map-inbound-1'),
      stepAfterSeatMaps(exchange),
      stepAfterSeatMaps(assistance),
      checkpointBefore(exchange, 'recap'),
      checkpointBefore(exchange, 'details'),
      checkpointBefore(assistance, 'recap'),
    ].map(step => step?.key),
  ).toEqual([
    'seat-map-outbound-0',
    undefined,
    'connection',
    'recap',
    'confirmation',
    'details',
    undefined,
    undefined,
  ]);
  expect([assistance, exchange].map(path => confirmsAssistance(path, 'confirmation'))).toEqual([
    true,
    false,
  ]);
});
