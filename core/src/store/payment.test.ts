import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';

const { getAppCardBrands, initAppPayment, initWebPayment } = Store.Payment.actions;

it('finds the brands of a card, and none when the response names none', async () => {
  const { request, standIn } = startCore();
  const findBrands = () => request(getAppCardBrands, 'ONEWAY', '4999990000001112');
  expect((await findBrands()).data).toEqual(['CB', 'VISA']);

  standIn.play({ match: { path: '*/HupCardBrands' }, play: 'empty' });
  expect((await findBrands()).data).toEqual([]);
});

it('answers only the newest of two requests', async () => {
  const { dispatch, settle } = startCore();
  const [first, second] = [jest.fn(), jest.fn()];

  dispatch(initAppPayment('ONEWAY', first));
  dispatch(initAppPayment('ONEWAY', second));
  await settle();

  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toMatchObject([[{ data: { merchantId: expect.any(String) } }]]);
});

it('reports a failure to get a token, and works on retry', async () => {
  const { request, standIn } = startCore();
  standIn.play({ match: { path: '*/Token/login' }, play: 'cutBefore' });

  expect((await request(initWebPayment, 'ONEWAY')).error?.content.message).toBe('CANCEL_ERROR');
  expect((await request(initWebPayment, 'ONEWAY')).error).toBeUndefined();
});
