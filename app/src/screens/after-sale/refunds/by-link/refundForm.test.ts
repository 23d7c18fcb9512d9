import { callbackBaseOf, watchRefundForm } from './refundForm';

const BASE = callbackBaseOf('fr-FR');
const SUCCESS = `${BASE}/after-sale/refund-success`;

function openForm() {
  const ends: string[] = [];
  const page = watchRefundForm(BASE, route => ends.push(route));

  return {
    ends,
    load: (url: string) => page.onShouldStartLoadWithRequest({ url }),
    fail: (url: string) => page.onError({ nativeEvent: { url } }),
  };
}

it.each([
  [`${SUCCESS}?id=1`, ['RefundSuccess']],
  [`${BASE}/after-sale/additional-fees-refund-success`, ['AdditionalFeesRefundSuccess']],
  [`${BASE}/after-sale/refund-error?next=${SUCCESS}`, ['RefundFailure']],
  [`https://bank.example/step?return=${SUCCESS}`, []],
  ['https://elsewhere.example/fr-FR/after-sale/refund-success', []],
  [SUCCESS.replace('/fr-FR', '.elsewhere.example/fr-FR'), []],
  [`${BASE}/help?from=/after-sale/refund-error`, []],
])('%s ends the form on %j', (url, routes) => {
  const { load, ends } = openForm();

  expect(load(url)).toBe(routes.length === 0);
  expect(ends).toEqual(routes);
});

it('fails when a page of the form cannot be loaded, but not for one of our own', () => {
  const { fail, ends } = openForm();

  fail(SUCCESS);
  expect(ends).toEqual([]);
  fail('https://bank.example/step');
  expect(ends).toEqual(['RefundFailure']);
});

it('does not turn a success into a failure when the refused load is reported', () => {
  const { load, fail, ends } = openForm();

  load(SUCCESS);
  fail('https://bank.example/step');
  expect(ends).toEqual(['RefundSuccess']);
});
