import type { StepParams } from '#app/routes';
import { getNavigationFromPathKey } from './pathNavigation';

const inbound = { direction: 'inbound', trackingSubKey: 'inbound' };

it.each<[string | undefined, StepParams, string, object]>([
  [
    'rebook-inbound',
    { isExchangeTunnel: true },
    'SearchResults',
    { ...inbound, isExchangeTunnel: true },
  ],
  ['seat-map-inbound-1', {}, 'SeatMap', { ...inbound, segmentIndex: 1 }],
  ['seat-map-inbound-1', { segmentIndex: 0 }, 'SeatMap', { ...inbound, segmentIndex: 0 }],
  ['contact', { funnelType: 'sales' }, 'ContactForm', {}],
  ['change-stations', {}, 'Booking', {}],
  ['constructor', {}, 'Booking', {}],
  [undefined, {}, 'Booking', {}],
])('the step %s with %j opens %s', (key, params, name, options) => {
  expect(getNavigationFromPathKey(key, params)).toEqual({
    name,
    options: { ...options, funnelType: 'afterSales' },
  });
});
