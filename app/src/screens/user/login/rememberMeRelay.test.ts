import { rememberMeRelay } from './rememberMeRelay';

const PATH = '/api/accounts/42/rememberMe';
const BODY = '{"rememberMe":true}';

function openPage() {
  const sent = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const { onMessage, scriptAfterLoad } = rememberMeRelay('https://connect.example/login?email=a');
  const postMessage = (data: string) => onMessage({ nativeEvent: { data } });
  return { sent, scriptAfterLoad, postMessage };
}

afterEach(() => jest.restoreAllMocks());

it("sends the page's failed request again, once", () => {
  const { sent, scriptAfterLoad, postMessage } = openPage();
  class PageRequest extends EventTarget {
    open(_method: string, _address: string) {}
    send(_body: string) {}
  }
  new Function('XMLHttpRequest', 'window', scriptAfterLoad)(PageRequest, {
    ReactNativeWebView: { postMessage },
  });

  const request = new PageRequest();
  request.open('POST', PATH);
  request.send(BODY);
  ['not JSON', 'null', '{"title":"Log in"}'].forEach(postMessage);
  request.dispatchEvent(new Event('error'));
  request.dispatchEvent(new Event('error'));

  expect(sent.mock.calls).toEqual([
    [`https://connect.example${PATH}`, expect.objectContaining({ method: 'POST', body: BODY })],
  ]);
});

it.each([
  `.evil.example${PATH}`,
  `@evil.example${PATH}`,
  `//evil.example${PATH}`,
  `/\\evil.example${PATH}`,
  '/api/transfer',
  `/api/transfer?${PATH}`,
  `${PATH}/../../../transfer`,
])('sends nothing to %s', payload => {
  const { sent, postMessage } = openPage();

  postMessage(JSON.stringify({ type: 'rememberMePayload', payload: BODY }));
  postMessage(JSON.stringify({ type: 'rememberMeFailed', payload }));

  expect(sent).not.toHaveBeenCalled();
});
