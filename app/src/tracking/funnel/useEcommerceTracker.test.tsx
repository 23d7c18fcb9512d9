import { act, renderHook } from '@testing-library/react-native';
import { type APITypes, settings, Store } from '@zenta/core';
import { createStandIn, inProcess, SEED_CONTACT } from '@zenta/stand-in';
import { Provider } from 'react-redux';
import { callsOf, resetPhone } from '#app/phone/testing';
import { remoteOf } from '#app/steering/remote';
import { prepareScene, type Scene } from '#app/steering/scene';
import { useEcommerceTracker } from './useEcommerceTracker';

async function trackerAt(scene: Scene) {
  globalThis.fetch = inProcess(createStandIn({ latencyMs: 0 }));
  const main = { username: settings.API_USER_NAME, password: settings.API_PASSWORD };
  const baseURLs = {
    data: '/data/api',
    search: '/search/api',
    sales: '/sales/api',
    card: '/card/api',
  };
  const { store, stop } = Store.initStore({
    APIConfig: { baseURLs, credentials: { main, card: main } },
  });
  const remote = remoteOf(store);
  await prepareScene(remote, scene).finally(stop);
  resetPhone();

  const { result } = renderHook(useEcommerceTracker, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { ...remote, track: result.current };
}

const sent = () => callsOf('firebaseAnalytics', 'logEvent');

it('reports what a paid sale has cost, with its tickets and options in order', async () => {
  const options = [{ id: 'luggage', quantity: 2 }];
  const { track, select } = await trackerAt({
    sale: { until: 'BookingConfirmation', inboundInDays: 20, options },
  });
  track('saleConfirmation', 'purchase');

  const items = ['outbound', 'inbound'].flatMap(item_variant => [
    { item_variant, item_category: 'ticket', item_brand: 'basique', quantity: 1 },
    { item_variant, item_category: 'option', quantity: 2 },
  ]);
  const value = select(Store.Sale.selectors.bookingPriceSelector);
  expect(value).toBeGreaterThan(0);
  expect(sent()).toMatchObject([['purchase', { value, items }]]);
});

it('lists the ticket and the fee of a booking that is being changed', async () => {
  const { track } = await trackerAt({ booking: { bookingNumber: 'ONEWAY', email: SEED_CONTACT } });
  track('afterSalePayment', 'add');

  const items = [
    { item_category: 'ticket' },
    { item_category: 'update', item_name: expect.stringMatching(/\|update$/) },
  ];
  expect(sent()).toMatchObject([['add_payment_info', { items }]]);
});

it('breaks no page when its data cannot be read', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const { track, dispatch, select } = await trackerAt({ sale: { until: 'CartSummary' } });
  const held = select(Store.Sale.selectors.bookingSelector)!;
  const broken = { ...held, outbound: { segments: null } } as unknown as APITypes.BookingRecord;
  act(() => dispatch(Store.Sale.actions.updatedBookingSeats(broken)));

  expect(() => track('saleCartSummary', 'view')).not.toThrow();
  expect(complaint).toHaveBeenCalled();
  complaint.mockRestore();
});
