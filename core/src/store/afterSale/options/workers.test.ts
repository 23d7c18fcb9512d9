import { Store } from '#core/index';
import { failureIn } from '#core/store/sale/testing/startBuyer';
import { startTraveller } from '../testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

type Sent = { options: Record<string, number>; upgrade?: boolean };

// The outbound of this booking holds one bag.
it.each<[string, boolean, Record<string, number>, boolean, Sent?]>([
  [
    'a bag',
    false,
    { luggage: 1, pram: 0 },
    false,
    { options: { luggage: 1, pram: 0 }, upgrade: false },
  ],
  ['nothing', false, { luggage: 0 }, false],
  ['a seat alone', false, { Seatmap: 1 }, false],
  ['an upgrade alone', false, { luggage: 0 }, true, { options: { luggage: 0 }, upgrade: true }],
  ['the bag held, in an exchange', true, { luggage: 1, pram: 0 }, false],
  ['a second bag, in an exchange', true, { luggage: 2 }, false, { options: { luggage: 1 } }],
  ['an option not on offer, in an exchange', true, { canoe: 1 }, false],
])(
  'sends what is new for %s',
  async (_, isExchange, quantities, upgradeOptionSelected, ...expected) => {
    const { begin, exchange, request, select, sent } = await startTraveller('RETURN');
    await begin(
      isExchange ? { requiresOutboundExchange: true } : { requiresOutboundModification: true },
    );
    if (isExchange) await exchange('outbound');
    const options = Object.entries(quantities).map(([id, quantity]) => ({ id, quantity }));

    const result = await request(actions.submitOptions, {
      direction: 'outbound',
      options,
      upgradeOptionSelected,
    });

    expect([failureIn(result), select(selectors.bookingStatusSelector)]).toEqual([
      undefined,
      'success',
    ]);
    expect(sent('/addOptions').map(({ body }) => body)).toMatchObject(
      expected.map(body => ({
        ...body,
        options: Object.entries(body!.options).map(([optionName, quantity]) => ({
          optionName,
          quantity,
        })),
      })),
    );
  },
);

it('adds nothing when the totals of an exchange are sent again', async () => {
  const { begin, exchange, request, sent } = await startTraveller('RETURN');
  await begin({ requiresOutboundExchange: true });
  await exchange('outbound');
  const options = [{ id: 'luggage', quantity: 3 }];

  await request(actions.submitOptions, { direction: 'outbound', options });
  await request(actions.submitOptions, { direction: 'outbound', options });
  expect(sent('/addOptions')).toHaveLength(1);
});

it('does not send an upgrade again that a lost response has hidden', async () => {
  const { begin, request, sent, standIn } = await startTraveller('ONEWAY');
  await begin({ requiresOutboundModification: true });
  standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });
  const upgrade = { direction: 'outbound' as const, options: [], upgradeOptionSelected: true };

  await request(actions.submitOptions, upgrade);
  const retry = await request(actions.submitOptions, upgrade);

  expect(failureIn(retry)).toBeUndefined();
  expect(sent('/addOptions')).toHaveLength(1);
});

it('fails for a journey that the booking does not have', async () => {
  const { request, select } = await startTraveller('ONEWAY');
  const result = await request(actions.submitOptions, { direction: 'inbound', options: [] });

  expect([failureIn(result), select(selectors.bookingStatusSelector)]).toEqual([
    'AfterSaleBooking must be created before dispatching submitOptions action',
    'error',
  ]);
});

it('forgets the choices that a change has left waiting', async () => {
  const { dispatch, select } = await startTraveller('RETURN');
  const selectedOptions = [{ id: 'luggage', quantity: 1 }];
  dispatch(actions.setSelectedOptions({ direction: 'outbound', selectedOptions }));

  dispatch(actions.resetNavigation());

  expect(select(selectors.selectedOptionsSelector).outbound).toEqual([]);
});
