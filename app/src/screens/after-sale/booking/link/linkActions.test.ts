import { getTicketPathFromDeepLinkAction } from './linkActions';

type Side = 'Outbound' | 'Inbound';

function outcomeOf(action: string, allowed: Side[]) {
  const [outbound, inbound] = [allowed.includes('Outbound'), allowed.includes('Inbound')];
  return getTicketPathFromDeepLinkAction({
    action,
    bookingRules: {
      canRebookOutbound: outbound,
      canUpgradeOutbound: outbound,
      canModifyOutbound: outbound,
      canRebookInbound: inbound,
      canUpgradeInbound: inbound,
      canModifyInbound: inbound,
    },
    canChangeOutboundSeat: { firstSegment: outbound, secondSegment: false },
    canChangeInboundSeat: { firstSegment: false, secondSegment: inbound },
  });
}

it.each<[string, Side[], string]>([
  ['exchangeRoundTrip', ['Inbound'], 'requiresInboundExchange'],
  ['upgradeInbound', ['Outbound', 'Inbound'], 'requiresInboundUpgradePackage'],
  ['upgradeInbound', ['Outbound'], 'requiresOutboundUpgradePackage'],
  ['addoptionsRoundTrip', ['Outbound'], 'requiresOutboundModification'],
  ['seatmap', ['Inbound'], 'requiresSeatsChange'],
])('%s, where %j may change, sets %s and clears the other eight', (action, allowed, flag) => {
  const { goTo, ...flags } = outcomeOf(action, allowed);

  expect(goTo).toBe('next-path');
  expect(flags).toHaveProperty(flag, true);
  expect(Object.values(flags).filter(value => value === false)).toHaveLength(8);
});

it.each<[string, Side[], string | null]>([
  ['voucher', [], 'Vouchers'],
  ['upgradeOutbound', ['Inbound'], null],
  ['exchangeInbound', ['Outbound'], null],
  ['addoptionsInbound', ['Outbound'], null],
  ['seatmap', [], null],
  ['ExchangeOutbound', ['Outbound'], null],
  ['constructor', ['Outbound'], null],
])('%s, where %j may change, leads to %s', (action, allowed, goTo) => {
  expect(outcomeOf(action, allowed)).toEqual({ goTo });
});
