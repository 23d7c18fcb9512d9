import type { AfterSaleTypes } from '@zenta/core';

/** What a link to a booking can ask for, in its query field `action`. */
export const DeepLinkAction = {
  VOUCHER: 'voucher',
  EXCHANGE_OUTBOUND: 'exchangeOutbound',
  EXCHANGE_INBOUND: 'exchangeInbound',
  EXCHANGE_ROUND_TRIP: 'exchangeRoundTrip',
  UPGRADE_OUTBOUND: 'upgradeOutbound',
  UPGRADE_INBOUND: 'upgradeInbound',
  UPGRADE_ROUND_TRIP: 'upgradeRoundTrip',
  ADD_OPTIONS_OUTBOUND: 'addoptionsOutbound',
  ADD_OPTIONS_INBOUND: 'addoptionsInbound',
  ADD_OPTIONS_ROUND_TRIP: 'addoptionsRoundTrip',
  CHANGE_SEATS: 'seatmap',
} as const;

const NO_CHANGE = {
  requiresContactUpdate: false,
  requiresInboundExchange: false,
  requiresAddingPassengers: false,
  requiresInboundModification: false,
  requiresOutboundExchange: false,
  requiresOutboundModification: false,
  requiresSeatsChange: false,
  requiresInboundUpgradePackage: false,
  requiresOutboundUpgradePackage: false,
};

type LinkRules = typeof NO_CHANGE;

type SeatChange = { firstSegment: boolean; secondSegment: boolean };

type LinkRequest = {
  action: string;
  bookingRules: Pick<
    AfterSaleTypes.BookingRules,
    `can${'Rebook' | 'Upgrade' | 'Modify'}${'Outbound' | 'Inbound'}`
  >;
  canChangeOutboundSeat: SeatChange;
  canChangeInboundSeat: SeatChange;
};

type LinkOutcome = ({ goTo: 'next-path' } & LinkRules) | { goTo: 'Vouchers' } | { goTo: null };

/** Where a link's action leads on this booking: nowhere when the booking does not allow it. */
export function getTicketPathFromDeepLinkAction(request: LinkRequest): LinkOutcome {
  if (request.action === DeepLinkAction.VOUCHER) return { goTo: 'Vouchers' };

  const change = allowedChange(request);
  return Object.values(change).some(Boolean)
    ? { goTo: 'next-path', ...NO_CHANGE, ...change }
    : { goTo: null };
}

function allowedChange({ action, bookingRules: rules, ...seats }: LinkRequest): Partial<LinkRules> {
  const exchangeOutbound = { requiresOutboundExchange: rules.canRebookOutbound };
  const exchangeInbound = { requiresInboundExchange: rules.canRebookInbound };
  const upgradeOutbound = { requiresOutboundUpgradePackage: rules.canUpgradeOutbound };
  const upgradeInbound = { requiresInboundUpgradePackage: rules.canUpgradeInbound };
  const modifyOutbound = { requiresOutboundModification: rules.canModifyOutbound };
  const modifyInbound = { requiresInboundModification: rules.canModifyInbound };
  const requiresSeatsChange = Object.values(seats).some(
    ({ firstSegment, secondSegment }) => firstSegment || secondSegment,
  );

  const changes = new Map<string, Partial<LinkRules>>([
    [DeepLinkAction.EXCHANGE_OUTBOUND, exchangeOutbound],
    [DeepLinkAction.EXCHANGE_INBOUND, exchangeInbound],
    [DeepLinkAction.EXCHANGE_ROUND_TRIP, { ...exchangeOutbound, ...exchangeInbound }],
    [DeepLinkAction.UPGRADE_OUTBOUND, upgradeOutbound],
    [DeepLinkAction.UPGRADE_INBOUND, rules.canUpgradeInbound ? upgradeInbound : upgradeOutbound],
    [DeepLinkAction.UPGRADE_ROUND_TRIP, { ...upgradeOutbound, ...upgradeInbound }],
    [DeepLinkAction.ADD_OPTIONS_OUTBOUND, modifyOutbound],
    [DeepLinkAction.ADD_OPTIONS_INBOUND, modifyInbound],
    [DeepLinkAction.ADD_OPTIONS_ROUND_TRIP, { ...modifyOutbound, ...modifyInbound }],
    [DeepLinkAction.CHANGE_SEATS, { requiresSeatsChange }],
  ]);
  return changes.get(action) ?? {};
}

/** An upgrade is sold on the options screen of its journey. */
export const withOptionsForUpgrades = (rules: LinkRules): LinkRules => ({
  ...rules,
  requiresOutboundModification:
    rules.requiresOutboundModification || rules.requiresOutboundUpgradePackage,
  requiresInboundModification:
    rules.requiresInboundModification || rules.requiresInboundUpgradePackage,
});
