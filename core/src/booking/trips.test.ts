import { hasSelectedTripPendingResale, hasSelectedTripPendingResaleBothWay } from './trips';

it.each([
  ['the outbound, while the inbound is on offer', null, false, [false, false]],
  ['both, while the inbound is on offer', null, true, [true, false]],
  ['the outbound, while both are on offer', 1, false, [true, false]],
  ['both, while both are on offer', 1, true, [true, true]],
])(
  'finds what an exchange of %s removes from the resale market',
  (_, waitingSlot, inboundExchange, told) => {
    const resale = { outbound: { waitingSlot }, inbound: { waitingSlot: 2 } };
    const exchange = { outboundExchange: true, inboundExchange };

    expect([
      hasSelectedTripPendingResale(resale, exchange),
      hasSelectedTripPendingResaleBothWay(resale, exchange),
    ]).toEqual(told);
  },
);
