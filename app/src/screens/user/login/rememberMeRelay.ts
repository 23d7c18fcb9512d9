// On iOS the login page's "remember me" request can be cut off when the app closes the page. A
// script in the page reports that request, and the app sends it again.
import { crashReports } from '#app/phone/crashes/crashReports';
import { cookies } from '#app/phone/storage/cookies';
import type { WebViewModalParams } from '#app/routes';

const WATCHED_PATH = /api\/accounts\/.*\/rememberMe/;

const PAGE_SCRIPT = `(function () {
  var request = XMLHttpRequest.prototype, open = request.open, send = request.send;
  function post(type, payload) {
    try {
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, payload: payload }));
    } catch (error) {}
  }
  request.open = function (method, address) {
    try {
      if (${WATCHED_PATH}.test(address))
        this.addEventListener('error', function () { post('rememberMeFailed', String(address)); });
    } catch (error) {}
    return open.apply(this, arguments);
  };
  request.send = function (body) {
    if (typeof body === 'string' && body.indexOf('rememberMe') >= 0) post('rememberMePayload', body);
    return send.apply(this, arguments);
  };
})(); true;`;

export function rememberMeRelay(
  pageUrl: string,
): Required<Pick<WebViewModalParams, 'scriptAfterLoad' | 'onMessage'>> {
  let body: string | undefined;

  return {
    scriptAfterLoad: PAGE_SCRIPT,
    onMessage({ nativeEvent }) {
      const { type, payload } = parsed(nativeEvent.data);
      if (typeof payload !== 'string') return;
      if (type === 'rememberMePayload') body = payload;

      const address = type === 'rememberMeFailed' && addressOnHostOf(pageUrl, payload);
      if (!address || body === undefined) return;
      send(address, body);
      body = undefined;
    },
  };
}

function parsed(message: string): { type?: unknown; payload?: unknown } {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

/** The page names the path. It must not be able to name another host, or another request. */
function addressOnHostOf(pageUrl: string, path: string) {
  if (!/^\/(?![/\\])/.test(path)) return;
  try {
    const { host } = new URL(pageUrl);
    const address = new URL(`https://${host}${path}`);
    return address.host === host && WATCHED_PATH.test(address.pathname) ? address.href : undefined;
  } catch {
    return;
  }
}

function send(address: string, body: string) {
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  cookies.fetchAsPage(address, { method: 'POST', headers, body }).catch((error: Error) => {
    console.warn('The "remember me" request could not be sent again');
    crashReports.captureException(error);
  });
}
