import { renderHook } from '@testing-library/react-native';
import { settings } from '@zenta/core';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { setInitializationFlag } from '#app/tracking/piano';

// The device's locale is read when the texts load.
phone.set({ locale: 'en-US' });
const { useRouteTracking }: typeof import('./useRouteTracking') = require('./useRouteTracking');

type Route = { name: string; params?: object };

function visit(...routes: Route[]) {
  resetPhone();
  (['sdk', 'userAgent', 'visitorId', 'userProperties'] as const).forEach(setInitializationFlag);

  let current: Route = { name: 'SearchEngine' };
  const { result } = renderHook(() => useRouteTracking({ getCurrentRoute: () => current }));
  result.current.onReady();
  for (current of routes) result.current.onStateChange();

  return {
    views: callsOf('firebaseAnalytics', 'logEvent').map(([, view]) => view),
    pages: callsOf('pianoAnalytics', 'sendEvents').map(([, page]) => page),
    crumbs: callsOf('crashReports', 'addBreadcrumb').flat(),
  };
}

const results = (trackingSubKey: unknown) => ({
  name: 'SearchResults',
  params: { trackingSubKey },
});

it('sends a view for each new tracked route, and a breadcrumb for each new route', () => {
  const { views, pages, crumbs } = visit(
    { name: 'SearchEngine' },
    results('outbound'),
    results('inbound'),
    { name: 'ErrorModal' },
    { name: 'Payment', params: { funnelType: 'afterSales' } },
  );

  expect(views).toMatchObject([
    { screen_class: '/outbound-results', funnel_type: 'sales', country: 'GB', language: 'en' },
    { screen_class: '/payment_method', funnel_type: 'afterSales' },
  ]);
  expect(pages).toMatchObject([{ previous_url: '' }, { previous_url: '/outbound-results' }]);
  expect(crumbs).toMatchObject([
    { data: { from: 'SearchEngine', to: 'SearchResults' } },
    { data: { from: 'SearchResults', to: 'ErrorModal' } },
    { data: { from: 'ErrorModal', to: 'Payment' } },
  ]);
});

it.each([
  ['faq', [{ token: settings.ADJUST_TOKEN_CONSULT_FAQ }]],
  ['cgv', []],
  [undefined, []],
])('reports the web page %s to attribution only', (titleKey, events) => {
  const { views, crumbs } = visit({ name: 'WebViewModal', params: { titleKey } });

  expect(callsOf('attribution', 'trackEvent').flat()).toMatchObject(events);
  expect([views.length, crumbs.length]).toEqual([0, 1]);
});

it('sends no other parameter of a link', () => {
  const params = { token: 'secret', funnelType: ['secret'] };
  const { views } = visit({ name: 'VedereviroProposal', params }, results({ a: 'secret' }));

  expect(views).toMatchObject([{ funnel_type: 'resaleStandard' }]);
  expect(JSON.stringify(phone.calls)).not.toContain('secret');
});
