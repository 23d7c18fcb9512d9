import type { Fault } from '@zenta/stand-in';
import { Store } from '#core/index';
import { failureIn } from '#core/store/sale/testing/startBuyer';
import { fetchedBooking } from './booking/state';
import { offerOf } from './testing/offerOf';
import { startTraveller } from './testing/startTraveller';

const { actions, selectors } = Store.AfterSale;
const SELL = { path: '*/vedereviro/sell' };

async function startSeller() {
  const seller = await startTraveller('SELLME');
  return { ...seller, offer: { bookingNumber: 'SELLME', data: [offerOf(seller.opened.outbound)] } };
}

it('offers the seats once for a double tap', async () => {
  const { dispatch, offer, request, sent, settle } = await startSeller();
  const secondTap = jest.fn();
  const firstTap = request(actions.sellerSignUp, offer);
  dispatch(actions.sellerSignUp(offer, secondTap));
  await settle();

  expect((await firstTap).data).toEqual({ registered: true });
  expect([sent('/sell').length, secondTap.mock.calls]).toEqual([1, []]);
});

it.each<[string, Omit<Fault, 'match'>, string | undefined, string | undefined]>([
  [
    'a refusal for the traveller',
    { play: 'status', status: 409, body: { messageFront: 'Too late' } },
    undefined,
    'Too late',
  ],
  [
    'any other refusal',
    { play: 'status', status: 409, body: { code: 1 } },
    'CLIENT_ERROR',
    undefined,
  ],
  ['a text', { play: 'status', status: 503, body: 'Closed' }, 'SERVER_ERROR', 'Closed'],
  ['no response', { play: 'cutBefore' }, 'NETWORK_ERROR', undefined],
  ['a success without a body', { play: 'empty' }, undefined, undefined],
])('ends an offer that meets %s', async (_, fault, failure, message) => {
  const { offer, request, select, standIn } = await startSeller();
  standIn.play({ match: SELL, ...fault });
  const result = await request(actions.sellerSignUp, offer);

  expect([result.data, failureIn(result)]).toEqual([undefined, failure]);
  expect(select(selectors.vedereviroErrorMessageSelector)).toBe(message);
  expect(select(selectors.vedereviroIsLoadingSelector)).toBe(false);
});

it('reports and shows an offer that went through although the response was lost', async () => {
  const { booking, offer, request, standIn } = await startSeller();
  standIn.play({ match: SELL, play: 'cutAfter' });
  const { data } = await request(actions.sellerSignUp, offer);

  expect(data).toEqual({ registered: true });
  expect(booking().outbound.vedereviro.waitingSlot).toBe(1);
});

describe('a withdrawal', () => {
  const withdrawal = { bookingNumber: 'ONSALE', data: { outbound: true, inbound: false } };
  const match = { path: '*/vedereviro/delete' };

  it('is reported as done when it went through although the response was lost', async () => {
    const { request, standIn } = await startTraveller('ONSALE');
    standIn.play({ match, play: 'cutAfter' });
    const { data } = await request(actions.sellerCancelRegistration, withdrawal);

    expect(data).toEqual({ registered: false });
  });

  it('fails, and shows the sale, when a buyer was quicker', async () => {
    const { booking, dispatch, opened, request, standIn } = await startTraveller('SOLDIT');
    const outbound = {
      ...opened.outbound,
      state: null,
      vedereviro: { canVedereviro: true, waitingSlot: 1 },
    };
    dispatch(fetchedBooking({ ...opened, outbound }));
    standIn.play({ match, play: 'status', status: 409 });
    const result = await request(actions.sellerCancelRegistration, {
      ...withdrawal,
      bookingNumber: 'SOLDIT',
    });

    expect([failureIn(result), booking().outbound.state]).toEqual(['CLIENT_ERROR', 'Cancelled']);
  });
});
