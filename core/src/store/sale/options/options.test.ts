import type { Direction } from '#core/api/records';
import { Sale } from '..';
import { fillInContacts } from '../testing/pricedSteps';
import { failureIn, startBuyer, type Buyer } from '../testing/startBuyer';

const { actions, selectors } = Sale;
const bag = [{ id: 'luggage', quantity: 1 }];

const bagsOf = ({ select }: Buyer, direction: Direction) =>
  select(selectors.bookingOptionsSelector)[direction].find(
    ({ optionName }) => optionName === 'luggage',
  )?.quantity;

it('searches the inbound again after the outbound options, even if none is chosen', async () => {
  const buyer = await startBuyer();
  await buyer.reachCart({ inboundDate: '2026-05-20' });
  await buyer.request(actions.submitOptions, 'outbound', [{ id: 'luggage', quantity: 0 }]);
  await buyer.settle();

  expect(buyer.sent('/addOptions')).toEqual([]);
  expect(buyer.sent('/journeysearch').map(({ body }) => body.outboundArrivalTimestamp)).toEqual([
    undefined,
    buyer.booking()?.outbound.arrivalStation.arrivalTimestamp,
  ]);

  await buyer.book('inbound');
  await buyer.request(actions.submitOptions, 'inbound', []);
  await buyer.settle();
  expect(buyer.sent('/journeysearch')).toHaveLength(2);
});

it('adds a bag once for a double tap, and calls back the second tap', async () => {
  const buyer = await startBuyer();
  await buyer.reachCart();
  const firstTap = jest.fn();
  buyer.dispatch(actions.submitOptions('outbound', bag, firstTap));
  await buyer.request(actions.submitOptions, 'outbound', [...bag]);
  expect([bagsOf(buyer, 'outbound'), firstTap.mock.calls]).toEqual([1, []]);

  await buyer.request(actions.submitOptions, 'outbound', bag);
  expect(bagsOf(buyer, 'outbound')).toBe(2);
});

it('serves both directions at once, and stops at the first that fails', async () => {
  const buyer = await startBuyer();
  await buyer.reachCart({ inboundDate: '2026-05-22' });
  await buyer.book('inbound');
  buyer.dispatch(actions.fetchOptions('outbound'));
  buyer.dispatch(actions.fetchOptions('inbound'));
  await buyer.settle();
  const submit = () => buyer.request(actions.submitBothDirectionOptions, bag, bag);

  buyer.standIn.play({ match: { path: '*/addOptions' }, play: 'cutBefore' });
  expect(failureIn(await submit())).toBe('NETWORK_ERROR');
  expect(buyer.sent('/addOptions')).toHaveLength(1);

  await submit();
  expect([bagsOf(buyer, 'outbound'), bagsOf(buyer, 'inbound')]).toEqual([1, 1]);
});

it('shows a bag whose response was lost at the next step, before anything is paid', async () => {
  const buyer = await startBuyer();
  await buyer.reachCart();
  buyer.standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });
  expect(failureIn(await buyer.request(actions.submitOptions, 'outbound', bag))).toBe(
    'NETWORK_ERROR',
  );

  await fillInContacts(buyer);
  expect(bagsOf(buyer, 'outbound')).toBe(1);
});
