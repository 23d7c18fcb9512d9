import { CHECKOUT, steps, type Navigation, type PathStep, type TicketPathRules } from './steps';

const NO_BASIC_RULE = {
  requiresAssistance: false,
  requiresContactUpdate: false,
  requiresInboundExchange: false,
  requiresInboundModification: false,
  requiresOutboundExchange: false,
  requiresOutboundModification: false,
  requiresSeatsChange: false,
  requiresOutboundSeatsChange: false,
  requiresInboundSeatsChange: false,
};

export const NO_RULE: TicketPathRules = {
  ...NO_BASIC_RULE,
  requiresAddingPassengers: false,
  requiresOutboundUpgradePackage: false,
  requiresInboundUpgradePackage: false,
  isChildAdded: false,
  isOutboundStationsUpdated: false,
  isInboundStationsUpdated: false,
};

export const openingOf = (rules: TicketPathRules): PathStep[] => [
  ...steps('connection'),
  { key: 'details', isCheckpoint: true, payload: rules },
];

/** The initial path, before any request. It never equals a path that is applied later. */
export const UNTOUCHED: Navigation = {
  tunnel: 'initial',
  path: [...steps('connection'), { key: 'details', payload: NO_BASIC_RULE }],
};

export const NO_CHANGE: Navigation = { tunnel: 'initial', path: openingOf({}) };

export const PENDING_PAYMENT: Navigation = {
  tunnel: 'pending-payment',
  path: steps('connection', 'pending-payment', 'connection'),
};

/** For a payment that customer care has asked for. */
export const RC_PAYMENT: Navigation = {
  tunnel: 'rc-payment',
  path: [...steps('connection'), { key: 'details', payload: {} }, ...CHECKOUT],
};
